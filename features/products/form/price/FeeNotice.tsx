import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { useNav } from '../../../../core/navigation/navigation';
import { makeStyles } from '../../../../foundation/theme';

/** Says that the seller's fee has changed, and leads to the fees. */
export function FeeNotice({ children }: { children: ReactNode }) {
  const nav = useNav();
  const styles = useStyles();
  return (
    <Text style={styles.notice}>
      {children}
      <Text role="link" style={styles.link} onPress={() => nav.navigate('managementFee')}>
        {' Lihat Selengkapnya'}
      </Text>
    </Text>
  );
}

const useStyles = makeStyles((c, text) => ({
  notice: {
    ...text.regular12,
    padding: 12,
    borderRadius: 8,
    lineHeight: 18,
    backgroundColor: c.warningAccent,
  },
  link: { ...text.bold12, color: c.secondary },
}));
