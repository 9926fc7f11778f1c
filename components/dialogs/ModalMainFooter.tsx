/*
 * Draws the buttons under a dialog's text in one of two forms. `fixedTitles` decides first: if it
 * gives a pair of titles, two buttons with exactly these texts are drawn, and the caller's own
 * titles, test IDs and footer style are left aside. Otherwise the props shape the footer, with one
 * button or two, in a row or a column. In both forms the inverse button calls `onClose` and the
 * main one `onAct`.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonMain } from '../buttons/ButtonMain';
import type { ModalMainProps } from './ModalMain';

type ModalMainFooterProps = ModalMainProps & { onClose: () => void; onAct: () => void };

/**
 * The order of the checks is the priority: "shipment-error" together with `isModalPajak` gives
 * "Batal" and "Simpan", not "Tutup".
 */
function fixedTitles({ type, isModalPajak }: ModalMainProps) {
  if (type === 'geolocation-error') return ['Nanti Saja', 'Ke Profil'] as const;
  if (isModalPajak) return ['Batal', 'Simpan'] as const;
  return type === 'shipment-error' ? (['Tutup', 'Ke Halaman Profil'] as const) : undefined;
}

export function ModalMainFooter(props: ModalMainFooterProps) {
  const { type, isCancelable = false, onClose, onAct } = props;
  const titles = fixedTitles(props);
  if (titles) {
    return (
      <View style={styles.row}>
        <ButtonMain inverse title={titles[0]} onPress={onClose} />
        <ButtonMain title={titles[1]} disabled={props.disableButton} onPress={onAct} />
      </View>
    );
  }
  // Reached only without fixed titles, so a "vertical-action" with `isModalPajak` still gets the
  // plain row.
  const isVertical = type === 'vertical-action';
  const ownWidth = isVertical && styles.ownWidth;
  return (
    <View style={[isVertical ? styles.column : styles.row, props.styleFooter]}>
      {isCancelable && (
        <ButtonMain
          inverse
          title={props.buttonCancelTitle || 'Batal'}
          onPress={onClose}
          testID={props.buttonCancelTestID}
          customStylesTouchable={ownWidth}
        />
      )}
      <ButtonMain
        title={props.buttonTitle || (isCancelable ? 'Yakin' : 'Mengerti')}
        isLoad={props.isLoading}
        onPress={onAct}
        testID={props.buttonSubmitTestID}
        customStylesTouchable={ownWidth}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', gap: 12 },
  // The main button is above the other.
  column: { flex: 1, flexDirection: 'column-reverse', alignItems: 'center', gap: 12 },
  ownWidth: { flexGrow: 0, flexBasis: 'auto', minWidth: 160 },
});
