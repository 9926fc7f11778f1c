import { StyleSheet, View } from 'react-native';
import { colors, icon, VornaIcon, VornaText } from '../../../kit';
import { E_FAKTUR_BENEFIT } from '../benefits';
import { Link } from './Link';

type BenefitsProps = {
  /** Bullets in place of the signs for what e-Faktur does and can't do. */
  isPlain?: boolean;
};

export function Benefits({ isPlain = false }: BenefitsProps) {
  return (
    <View style={styles.list}>
      {E_FAKTUR_BENEFIT.map(({ checklist, text }, at) => (
        <View key={at} style={styles.row}>
          {isPlain ? (
            <VornaText variant="BodySmallRegular">•</VornaText>
          ) : (
            <VornaIcon
              icon={checklist ? icon.CheckmarkCircle : icon.CloseCircle}
              size={20}
              color={checklist ? colors.information300 : colors.error500}
            />
          )}
          <VornaText variant="BodySmallRegular" style={styles.text}>
            {text.map(({ value, onPress }) =>
              onPress ? <Link key={value} text={value} onPress={onPress} /> : value,
            )}
            .
          </VornaText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  row: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
});
