import { View } from 'react-native';
import { IconPlus } from '../../../foundation/icons';
import { ImageEFaktur, ImageLogoVorna } from '../../../foundation/images';
import { makeStyles, row } from '../../../foundation/theme';
import { VornaText } from '../../../kit';

export function Logos() {
  const styles = useStyles();
  return (
    <View style={styles.logos}>
      <ImageLogoVorna />
      <IconPlus width={20} height={20} />
      <ImageEFaktur />
    </View>
  );
}

export function Title({ title, subtitle }: { title: string; subtitle?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.title}>
      <VornaText role="heading" variant="Heading6" style={styles.centred}>
        {title}
      </VornaText>
      {subtitle !== undefined && (
        <VornaText variant="BodySmallRegular" style={styles.centred}>
          {subtitle}
        </VornaText>
      )}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  logos: { ...row, justifyContent: 'center', gap: 16 },
  title: { gap: 8 },
  centred: { textAlign: 'center' },
}));
