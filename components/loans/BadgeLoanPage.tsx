/*
 * Draws a fixed card that explains the two kinds of financing and ends in a text button. It takes
 * no props: the colours come from the theme and the button's handler from useFinancePage.
 */
import { Text, View } from 'react-native';
import { IconHelp } from '../../foundation/icons';
import { makeStyles, row, useColors } from '../../foundation/theme';
import { ButtonText } from '../buttons/ButtonText';
import { useFinancePage } from './useFinancePage';

/** What the marketplace's loans are about. */
export function BadgeLoanPage() {
  const styles = useStyles();
  const { information } = useColors();
  const openFinancePage = useFinancePage();
  return (
    <View style={styles.box}>
      <View style={styles.heading}>
        <IconHelp color={information} />
        <Text style={styles.title}>Pinjaman</Text>
      </View>
      <Text style={styles.text}>
        Solusi pembiayaan usaha bagi Seller Vorna UMKM dengan menggunakan Purchase Order (PO
        Financing) dan Invoice (Invoice Financing) sebagai jaminan untuk pengajuan pinjaman.
      </Text>
      <ButtonText title="Lihat Selengkapnya" onPress={openFinancePage} style={styles.link} />
    </View>
  );
}

/**
 * The card's shared look is spread first, so the border colour, background and padding named after
 * it replace its own. alignItems keeps the button as wide as its title, at the left edge, rather
 * than stretched.
 */
const useStyles = makeStyles((c, text, card) => ({
  box: {
    ...card,
    alignItems: 'flex-start',
    gap: 4,
    margin: 16,
    padding: 12,
    borderColor: c.infoBorder,
    backgroundColor: c.containerInfo,
  },
  heading: { ...row, gap: 8 },
  title: text.bold14,
  text: { ...text.regular12, lineHeight: 18 },
  link: { fontSize: 12, lineHeight: 18, textDecorationLine: 'underline' },
}));
