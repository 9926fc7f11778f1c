/*
 * Holds what the practice run remembers: a history of steps, whose last entry is the active one,
 * and a form for each way of sending. Because the forms live here and not in the steps, going back
 * and forth keeps what was typed.
 */
import { useState } from 'react';
import { initialForm } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';

/** "Other": any courier that isn't in the list. */
export const OTHER = 'Lainnya';
/**
 * Buttons appear in this order. A name is both the button's key and the value stored in the form,
 * so it must be unique.
 */
export const courierList = [
  'J&T',
  'TIKI',
  'Anteraja',
  'PosAja!',
  'SiCepat',
  'Grab',
  'Gojek',
  OTHER,
];

export type StepKey = 'sent-method' | 'self-shipment' | 'third-party';

/**
 * The spread comes first so that the label and placeholder replace the initial ones. Both forms
 * start from this description but keep their own values.
 */
const receipt_number = {
  ...initialForm,
  label: 'Input No. Resi',
  placeholder: 'Masukkan No. Resi',
};

/** The example's fields and the way through its steps. Each opening starts with a new one. */
export function useModalSelfShipment() {
  // Jumping to 'third-party' gives ['sent-method', 'third-party'], and going back cuts the last
  // entry off. The history can't become empty, as there is no `onBack` while it has one entry.
  const [stepperHistory, setHistory] = useState<StepKey[]>(['sent-method']);
  const formSelf = useForm({ receipt_number });
  const formThirdParty = useForm({
    courier_name: {
      ...initialForm,
      label: 'Nama Kurir',
      placeholder: 'Masukkan Nama Kurir',
    },
    courier_name_other: {
      ...initialForm,
      label: 'Nama Kurir Lainnya',
      placeholder: 'Masukkan Nama Kurir Lainnya',
    },
    receipt_number,
    receipt_image: {
      ...initialForm,
      label: 'Upload Bukti Nomor Resi',
      placeholder: 'fileresiJNE.jpeg',
    },
  });
  return {
    formSelf,
    formThirdParty,
    stepperActive: stepperHistory.at(-1) ?? 'sent-method',
    jumpTo: (key: StepKey) => setHistory([...stepperHistory, key]),
    /** Missing on the first step. */
    onBack: stepperHistory.length > 1 ? () => setHistory(stepperHistory.slice(0, -1)) : undefined,
  };
}

export type SelfShipmentState = ReturnType<typeof useModalSelfShipment>;
