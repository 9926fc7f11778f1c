/*
 * Draws a lender's logo as a rounded pill for places where the lender's kind must show at a
 * glance. The lender's type is turned into one flag, and that flag picks the tints, the frame of
 * the logo and whether the small moon badge is drawn on top.
 */
import { StyleSheet, View } from 'react-native';
import { IconMoon } from '../../foundation/icons';
import { disc } from '../../foundation/theme';
import { colors } from '../../kit';
import type { Financer } from '../../services/types/loan';
import { LenderLogo } from './LenderLogo';
import { isShariaLender, lenderTints } from './lenderTints';

/** A lender's logo in a pill; a sharia lender's wears a moon. */
export function LenderChip({ lender }: { lender: Financer }) {
  // A lender without a type counts as conventional here and gets no moon.
  const isSharia = isShariaLender(lender);
  const { light, border, strong } = lenderTints(isSharia);
  return (
    <View>
      <LenderLogo
        icon={lender.icon}
        name={lender.name}
        isSharia={isSharia}
        style={[styles.pill, !isSharia && styles.conventional]}
      />
      {isSharia && (
        <View style={[styles.moon, { backgroundColor: light, borderColor: border }]}>
          <IconMoon width={10} height={10} color={strong} />
        </View>
      )}
    </View>
  );
}

/**
 * LenderLogo applies the passed style after its own tints, so "conventional" replaces them with
 * white and a paler border, while a sharia pill keeps its green. The moon is positioned absolutely
 * and sticks out 6 above and 4 to the left, so a parent that clips its overflow would cut it.
 */
const styles = StyleSheet.create({
  pill: { minWidth: 58, paddingHorizontal: 8, borderRadius: 13 },
  conventional: { borderColor: colors.secondary50, backgroundColor: colors.white },
  moon: { ...disc(18), position: 'absolute', top: -6, left: -4, borderWidth: 1 },
});
