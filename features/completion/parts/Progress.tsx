/*
 * Draws the wizard's progress as two pictures with labels and a line between them. `isSecond`
 * alone drives the look: it swaps the second picture and colours both the line and the second
 * label. The first step is active on either page.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import {
  IlustrationCompany,
  IlustrationCompanyActive,
  IlustrationDoc,
} from '../../../foundation/illustrations';
import { makeStyles, row } from '../../../foundation/theme';

/**
 * Shared by all three pictures, so that swapping the second one doesn't shift the row.
 */
const SIZE = { width: 36, height: 36 };

/** The two steps of the wizard, up to the one that shows. */
export function Progress({ isSecond }: { isSecond: boolean }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Step picture={<IlustrationDoc {...SIZE} />} label="Dokumen Legalitas" isActive />
      <View style={[styles.connector, isSecond && styles.reached]} />
      <Step
        picture={
          isSecond ? <IlustrationCompanyActive {...SIZE} /> : <IlustrationCompany {...SIZE} />
        }
        label="Profil"
        isActive={isSecond}
      />
    </View>
  );
}

type StepProps = { picture: ReactNode; label: string; isActive: boolean };

/**
 * The second word stands on a line of its own: "Profil" is shown above "Perusahaan".
 */
function Step({ picture, label, isActive }: StepProps) {
  const styles = useStyles();
  return (
    <View style={styles.step}>
      {picture}
      <Text style={[styles.label, isActive && styles.active]}>{`${label}\nPerusahaan`}</Text>
    </View>
  );
}

/**
 * `active` and `reached` come last in their style arrays and so override the base colour; a false
 * entry is ignored. The connector takes the spare width and keeps at least 16, while the steps may
 * shrink.
 */
const useStyles = makeStyles((c, text) => ({
  row: { ...row, gap: 8 },
  step: { ...row, flexShrink: 1, gap: 8 },
  label: { ...text.semiBold12, flexShrink: 1, lineHeight: 16 },
  active: { color: c.secondary },
  connector: { flex: 1, minWidth: 16, height: 2, backgroundColor: c.border },
  reached: { backgroundColor: c.secondary },
}));
