import { View } from 'react-native';
import { useNav } from '../../core/navigation/navigation';
import { ImageLogoVorna } from '../../foundation/images/logo';
import { ImageLogoBumn } from '../../foundation/images/partner';
import { makeStyles, row } from '../../foundation/theme';
import { Press } from '../base/Press';
import { BackButton } from '../headers/BackButton';

type HeaderAuthProps = {
  /** Gives the back button, where there is a screen to go back to. */
  navigation?: { canGoBack: () => boolean; goBack: () => void };
};

/** The bar with the product's and the partner's logo, above the sign-up screens. */
export function HeaderAuth({ navigation }: HeaderAuthProps) {
  const styles = useStyles();
  const { replace } = useNav();
  return (
    <View style={styles.bar}>
      {navigation?.canGoBack() && <BackButton onPress={navigation.goBack} />}
      <View style={styles.logos}>
        <Press onPress={() => replace('login')} aria-label="Vorna UMKM">
          <ImageLogoVorna height={44} />
        </Press>
        <ImageLogoBumn height={36} />
      </View>
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  bar: {
    paddingHorizontal: 4,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: c.border,
    backgroundColor: c.container,
  },
  logos: { ...row, justifyContent: 'space-between', marginHorizontal: 12 },
}));
