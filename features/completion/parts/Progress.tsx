import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import {
  IlustrationCompany,
  IlustrationCompanyActive,
  IlustrationDoc,
} from '../../../foundation/illustrations';
import { makeStyles } from '../../../foundation/theme';

/** The two steps of the wizard, up to the one that shows. */
export function Progress({ isSecond }: { isSecond: boolean }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Step picture={<IlustrationDoc />} label="Dokumen Legalitas" isActive />
      <View style={[styles.connector, isSecond && styles.reached]} />
      <Step
        picture={isSecond ? <IlustrationCompanyActive /> : <IlustrationCompany />}
        label="Profil"
        isActive={isSecond}
      />
    </View>
  );
}

type StepProps = { picture: ReactNode; label: string; isActive: boolean };

function Step({ picture, label, isActive }: StepProps) {
  const styles = useStyles();
  return (
    <View style={styles.step}>
      {picture}
      <Text style={[styles.label, isActive && styles.active]}>{`${label}\nPerusahaan`}</Text>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-start' },
  step: { alignItems: 'center', gap: 8, width: 120 },
  label: { ...text.semiBold12, textAlign: 'center' },
  active: { color: c.secondary },
  // At half the height of the pictures.
  connector: { flex: 1, maxWidth: 80, height: 2, marginTop: 23, backgroundColor: c.border },
  reached: { backgroundColor: c.secondary },
}));
