/*
 * Opens one feature modal at a time from a row of buttons. The button title itself is stored in
 * open, and each controlled modal compares that string with its own name.
 */
import { useState } from 'react';
import { ButtonMain } from '../../../components/basic';
import { ModalPriceBreakdown } from '../../../components/dialogs/ModalPriceBreakdown';
import {
  ModalEmoji,
  ModalNPS,
  ModalPreviewForm,
  ModalShare,
} from '../../../components/featureModal';
import { Group } from '../Group';

const PRODUCT = {
  _id: 'p1',
  name: 'Kopi Bubuk 1 Kg',
  price_before_ppn: 85_000,
  seller: { name: 'Toko Sari' },
};
/**
 * These strings are both the labels and the values compared below, so renaming one here without
 * its comparison leaves a button that opens nothing.
 */
const NAMES = ['ModalNPS', 'ModalShare', 'ModalEmoji', 'ModalPriceBreakdown'];

export function FeatureModals() {
  const [open, setOpen] = useState('');
  // Serves closing and submitting alike; ModalPriceBreakdown gets it as setVisible, and whatever
  // argument it passes is ignored.
  const close = () => setOpen('');
  return (
    <Group title="Feature modals">
      {NAMES.map((name) => (
        <ButtonMain key={name} inverse title={name} onPress={() => setOpen(name)} />
      ))}
      <ModalNPS visible={open === 'ModalNPS'} value={7} onClose={close} onSubmit={close} />
      <ModalShare visible={open === 'ModalShare'} data={PRODUCT} onClosePress={close} />
      <ModalEmoji visible={open === 'ModalEmoji'} onBackdropPress={close} />
      <ModalPreviewForm />
      <ModalPriceBreakdown
        visible={open === 'ModalPriceBreakdown'}
        setVisible={close}
        price={1_500_000}
      />
    </Group>
  );
}
