/*
 * Builds the app's message sheet: an optional picture, the texts, an optional tax-invoice form and
 * a footer whose buttons depend on the props. Cancel buttons, a tap beside the sheet and the back
 * key all go through `close`, while the main button runs `act`, or `save` when the form is shown.
 * The caller decides when the sheet is visible; the state kept here is the typed number and
 * whether it was saved. Both outlive hiding, so an unsaved number is still there when the sheet
 * returns, unless it was cancelled.
 */
import { useState, type ReactNode } from 'react';
import {
  Keyboard,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { nav } from '../../core/navigation/navigation';
import { later } from '../base/Late';
import { ButtonMain } from '../buttons/ButtonMain';
import { Sheet } from '../sheets/Sheet';
import { MessageTexts } from './MessageTexts';
import type { TaxInvoiceFormProps } from './TaxInvoiceForm';

type ModalMainProps = Omit<TaxInvoiceFormProps, 'number' | 'onNumberChange'> & {
  visible?: boolean;
  /** "vertical-action", "shipment-error", "geolocation-error"; any other is the plain dialog. */
  type?: string;
  title?: string;
  description?: ReactNode;
  illustration?: ReactNode;
  /** Two buttons instead of one. */
  isCancelable?: boolean;
  buttonTitle?: string;
  buttonCancelTitle?: string;
  onButtonPress?: () => void;
  /** Called by a tap beside the dialog, the back key and every cancel button. */
  onBackdropPress?: () => void;
  isLoading?: boolean;
  /** Concerns the dialogs with two fixed buttons only. */
  disableButton?: boolean;
  /** The bar at the top calls `closeIconModal`. */
  iconCloseModal?: boolean;
  closeIconModal?: () => void;
  customStyleTitle?: StyleProp<TextStyle>;
  customStyleDescTitle?: StyleProp<TextStyle>;
  styleFooter?: StyleProp<ViewStyle>;
  testID?: string;
  buttonSubmitTestID?: string;
  buttonCancelTestID?: string;
  /** Adds the tax-invoice form, whose "Simpan" calls `handlePajak`. */
  isModalPajak?: boolean;
  /**
   * Called at each change of the text; the caller has to keep the number, as `handlePajak` gets
   * none.
   */
  setNumberFakturPajak?: (number: string) => void;
  handlePajak?: () => void;
  /** Parts of a `ModalState` that are spread in and not shown. */
  image?: unknown;
  data?: unknown;
  enableReason?: unknown;
};

// Its calendar and fields would come with the very first start, which shows other dialogs only.
const TaxInvoiceForm = later(async () => (await import('./TaxInvoiceForm')).TaxInvoiceForm);

const LEADS_TO_PROFILE = new Set(['shipment-error', 'geolocation-error']);

/** The app's dialog for results, errors and confirmations. The caller hides it. */
export function ModalMain(props: ModalMainProps) {
  const { visible = false, type = '', onBackdropPress, isModalPajak = false } = props;
  const [number, setNumber] = useState('');
  const [isSaved, setSaved] = useState(false);
  // Clears a saved number only once `visible` is false, so it doesn't vanish from the form of an
  // open sheet. React allows setting state during rendering if a condition ends it: here `isSaved`
  // is false on the next pass.
  if (isSaved && !visible) {
    setSaved(false);
    setNumber('');
  }
  const close = () => {
    onBackdropPress?.();
    setNumber('');
  };
  // The profile page is opened before the caller's own handler runs, so whatever that one does
  // comes second.
  const act = () => {
    Keyboard.dismiss();
    if (LEADS_TO_PROFILE.has(type)) nav.navigate('companyProfile');
    props.onButtonPress?.();
  };
  // Hides nothing itself; the mark takes effect when the caller sets `visible` to false.
  const save = () => {
    setSaved(true);
    props.handlePajak?.();
  };
  const changeNumber = (text: string) => {
    // A text changed after saving counts as unsaved again: save 0123, correct it to 0124, and
    // hiding keeps 0124.
    setSaved(false);
    setNumber(text);
    props.setNumberFakturPajak?.(text);
  };
  return (
    <Sheet
      visible={visible}
      onBackdrop={close}
      onBack={close}
      onHandlePress={props.iconCloseModal ? () => props.closeIconModal?.() : undefined}
      label={props.title}
      testID={props.testID}
      footer={<ModalMainFooter {...props} onClose={close} onAct={isModalPajak ? save : act} />}
    >
      {props.illustration !== undefined && (
        <View style={styles.illustration}>{props.illustration}</View>
      )}
      <MessageTexts
        title={props.title}
        titleStyle={[styles.title, props.customStyleTitle]}
        textStyle={props.customStyleDescTitle}
      >
        {props.description}
      </MessageTexts>
      {isModalPajak && <TaxInvoiceForm {...props} number={number} onNumberChange={changeNumber} />}
    </Sheet>
  );
}

type ModalMainFooterProps = ModalMainProps & { onClose: () => void; onAct: () => void };

/**
 * The order decides when several apply: a location error comes before the tax form, and that
 * before a shipment error. With undefined the footer takes its titles from the props.
 */
function fixedTitles({ type, isModalPajak }: ModalMainProps) {
  if (type === 'geolocation-error') return ['Nanti Saja', 'Ke Profil'] as const;
  if (isModalPajak) return ['Batal', 'Simpan'] as const;
  return type === 'shipment-error' ? (['Tutup', 'Ke Halaman Profil'] as const) : undefined;
}

function ModalMainFooter(props: ModalMainFooterProps) {
  const { type, isCancelable = false, onClose, onAct } = props;
  const titles = fixedTitles(props);
  // With fixed titles the footer heeds `disableButton`, but not `buttonTitle`, `isCancelable`,
  // `isLoading` or `styleFooter`.
  if (titles) {
    return (
      <View style={styles.row}>
        <ButtonMain inverse title={titles[0]} onPress={onClose} />
        <ButtonMain title={titles[1]} disabled={props.disableButton} onPress={onAct} />
      </View>
    );
  }
  const isVertical = type === 'vertical-action';
  // In a column the buttons don't grow and are at least 160 wide; in a row `false` is passed,
  // which adds no style.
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
  illustration: { alignItems: 'center', marginBottom: 16 },
  title: { marginBottom: 8 },
  row: { flex: 1, flexDirection: 'row', gap: 12 },
  // The main button is above the other.
  column: { flex: 1, flexDirection: 'column-reverse', alignItems: 'center', gap: 12 },
  ownWidth: { flexGrow: 0, flexBasis: 'auto', minWidth: 160 },
});
