/*
 * Shows a map across the page, with a search box floating over it and the address with the send
 * button in the footer. A press on the map and a chosen suggestion both go to
 * `useAddressCoordinate`, which looks the place up and returns the marker, the address and whether
 * it is busy. The search box keeps its own text and suggestions and hands over only the id of the
 * chosen place.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Press } from '../../components/base/Press';
import { Spinner } from '../../components/base/Spinner';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { Page } from '../../components/page/Page';
import { SearchBox } from '../../components/search/SearchBox';
import { useDelayedReport } from '../../components/search/useDelayedReport';
import type { ScreenProps } from '../../core/navigation/navigation';
import { loadGuard } from '../../core/state/loadGuard';
import { ImageMarker } from '../../foundation/images';
import { centred, makeStyles, outlined } from '../../foundation/theme';
import { useKeyboardShown } from '../../platform/input/keyboard';
import { MapView } from '../../platform/maps/MapView';
import { places } from '../../platform/maps/places';
import { useAddressCoordinate } from './useAddressCoordinate';

/** The seller pins a place on the map; the screen below finds it in the store. */
export function AddressCoordinate({ route }: ScreenProps<'address-coordinate'>) {
  const styles = useStyles();
  // While the keyboard is open the footer is left out, which leaves the room to the suggestions.
  const isTyping = useKeyboardShown();
  const { isBusy, address, map, ...picker } = useAddressCoordinate(route);
  // During a look-up the spinner takes the place of the button, so a point can't be sent with the
  // address of the one before.
  const action = isBusy ? (
    <View style={styles.busy}>
      <Spinner size={60} />
    </View>
  ) : (
    <View style={styles.action}>
      <Text style={styles.address}>
        {picker.canSend ? address : 'Ketuk peta atau cari alamat untuk menentukan titiknya.'}
      </Text>
      <ButtonMain title="Kirim" disabled={!picker.canSend} onPress={picker.send} />
    </View>
  );
  // The search box comes after the map, so it is drawn on top of it. The page itself must not
  // scroll, since the map fills it and takes the gestures.
  return (
    <Page title="Geolokasi" scrolls={false} footer={!isTyping && action}>
      <MapView
        ref={map}
        start={picker.start}
        marker={picker.marker}
        picture={ImageMarker}
        onPress={picker.choosePoint}
        style={StyleSheet.absoluteFill}
      />
      <PlaceSearch onChoose={(id) => void picker.choosePlace(id)} />
    </Page>
  );
}

type Suggestion = { id: string; text: string };

/** Finds places by name. A failed search leaves what was found before. */
function PlaceSearch({ onChoose }: { onChoose: (id: string) => void }) {
  const styles = useStyles();
  const [text, setText] = useState('');
  // The text that the delayed search watches. It equals `text` while the seller types and differs
  // once a suggestion is chosen.
  const [typed, setTyped] = useState('');
  const [found, setFound] = useState<Suggestion[]>([]);
  // `loadGuard` is passed without calling it, so React runs it once and the same guard serves all
  // renders.
  const [searches] = useState(loadGuard);

  async function search(name: string) {
    const isLatest = searches.begin();
    // A blank name gives an empty list without asking the service. A failure gives undefined,
    // which the next line tells apart from an empty result.
    const next = name.trim() ? await places.suggest(name).catch(() => undefined) : [];
    // Answers can arrive out of order: if "Ban" answers after "Bandung" was asked for, its
    // suggestions are dropped.
    if (isLatest() && next) setFound(next);
  }
  useDelayedReport(typed, 350, (name) => void search(name));

  const change = (next: string) => {
    setText(next);
    setTyped(next);
  };
  // The box shows the chosen name and the list closes before the id is handed over, so the map is
  // no longer covered.
  const choose = ({ id, text: name }: Suggestion) => {
    setText(name);
    // The chosen name is no new search.
    setTyped('');
    setFound([]);
    onChoose(id);
  };
  // With `handled`, the first tap on a suggestion chooses it while the keyboard is open. By
  // default that tap would only close the keyboard.
  return (
    <View style={styles.place}>
      <SearchBox bordered placeholder="Contoh : Bandung" value={text} onChangeText={change} />
      {found.length > 0 && (
        <ScrollView style={styles.list} keyboardShouldPersistTaps="handled">
          {found.map((place) => (
            <Press key={place.id} style={styles.row} onPress={() => choose(place)}>
              <Text style={styles.name}>{place.text}</Text>
            </Press>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * With rows of at least 44, the list shows about five within its 240 and scrolls for the rest.
 */
const useStyles = makeStyles((c, text) => ({
  busy: { ...centred, flex: 1, height: 100 },
  action: { flex: 1, gap: 12 },
  address: { ...text.medium14, lineHeight: 21 },
  place: { position: 'absolute', top: 16, left: 16, right: 16 },
  list: {
    ...outlined(c),
    maxHeight: 240,
    marginTop: 4,
    borderRadius: 5,
    backgroundColor: c.container,
  },
  row: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 12, paddingVertical: 8 },
  name: text.regular14,
}));
