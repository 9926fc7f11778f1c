import { StyleSheet, Text, View } from 'react-native';
import { Spinner } from '../../components/base/Spinner';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { Page } from '../../components/page/Page';
import type { ScreenProps } from '../../core/navigation/navigation';
import { ImageMarker } from '../../foundation/images';
import { centred, makeStyles } from '../../foundation/theme';
import { useKeyboardShown } from '../../platform/input/keyboard';
import { MapView } from '../../platform/maps/MapView';
import { PlaceSearch } from './PlaceSearch';
import { useAddressCoordinate } from './useAddressCoordinate';

/** The seller pins a place on the map; the screen below finds it in the store. */
export function AddressCoordinate({ route }: ScreenProps<'address-coordinate'>) {
  const styles = useStyles();
  const isTyping = useKeyboardShown();
  const { isBusy, address, map, ...picker } = useAddressCoordinate(route);
  const action = isBusy ? (
    <View style={styles.busy}>
      <Spinner size={60} />
    </View>
  ) : (
    <View style={styles.action}>
      {Boolean(address) && <Text style={styles.address}>{address}</Text>}
      <ButtonMain title="Kirim" onPress={picker.send} />
    </View>
  );
  return (
    <Page title="Geolokasi" scrolls={false} footer={!isTyping && action}>
      <MapView
        ref={map}
        start={picker.start}
        marker={picker.marker}
        picture={ImageMarker}
        onPress={picker.handleMapPress}
        style={StyleSheet.absoluteFill}
      />
      <PlaceSearch onChoose={(id) => void picker.choosePlace(id)} />
    </Page>
  );
}

const useStyles = makeStyles((_, text) => ({
  busy: { ...centred, flex: 1, height: 100 },
  action: { flex: 1, gap: 12 },
  address: { ...text.medium14, lineHeight: 21 },
}));
