/*
 * Draws a tinted box with an icon, a question as its title and a sentence with a link in its
 * middle. The financing type decides the title alone; the link's handler comes from
 * useFinancePage, which is called without the type, so both titles lead through the same handler.
 */
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { IconLoan } from '../../foundation/icons';
import { edged, makeStyles, openSans, useColors } from '../../foundation/theme';
import { TextLink } from '../base/TextLink';
import { useFinancePage } from './useFinancePage';

/**
 * Exactly 'po_financing' gives the PO title; an absent type or any other string gives the invoice
 * one. styleContainer stands last in the box's style array, so it wins over the box's own values.
 */
type BadgeFinanceProps = { type?: string; styleContainer?: StyleProp<ViewStyle> };

/** Leads to what one kind of financing is about. */
export function BadgeFinance({ type, styleContainer }: BadgeFinanceProps) {
  const styles = useStyles();
  const { information } = useColors();
  const openFinancePage = useFinancePage();
  return (
    <View style={[styles.box, styleContainer]}>
      <IconLoan color={information} />
      <View style={styles.texts}>
        <Text style={styles.title}>
          {type === 'po_financing' ? 'Apa itu PO Financing?' : 'Apa itu Invoice Financing'}
        </Text>
        <Text style={styles.text}>
          {'Klik '}
          <TextLink style={styles.link} onPress={openFinancePage}>
            di sini
          </TextLink>
          {' untuk lihat informasi lengkapnya'}
        </Text>
      </View>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  box: edged(c.infoBorder, c.containerInfo),
  texts: { flex: 1, gap: 2 },
  title: text.bold14,
  text: { ...text.regular12, lineHeight: 18 },
  link: { fontFamily: openSans.bold, color: c.secondary, textDecorationLine: 'underline' },
}));
