import { useState } from 'react';
import { Text } from 'react-native';
import { Illustration } from '../../../components/base/Illustration';
import { ButtonMain } from '../../../components/basic';
import { ModalAlert, ModalNotification, ModalOrderLimit } from '../../../components/featureModal';
import { Modal } from '../../../components/form';
import { IllustrationGeneralWarning } from '../../../foundation/illustrations';
import { Group } from '../Group';

const TEXT =
  'Terdapat pembaruan pada sistem kami, untuk optimasi proses pencairan pendapatan silakan perbarui nomor rekening Anda.';

const NAMES = ['ModalNotification', 'Bertumpuk', 'ModalAlert', 'ModalOrderLimit', 'Modal'];

export function Modals() {
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  const notice = {
    illustration: <Illustration source={IllustrationGeneralWarning} height={180} />,
    mainText: 'Perbarui Informasi Nomor Rekening',
    subText: TEXT,
    btnLeftTitle: 'Tutup',
    btnRightTitle: 'Ubah Rekening',
    onClose: close,
    onLeftPress: close,
    onRightPress: close,
  };
  return (
    <Group title="Modals">
      {NAMES.map((name) => (
        <ButtonMain key={name} inverse title={name} onPress={() => setOpen(name)} />
      ))}
      <ModalNotification {...notice} isVisible={open === 'ModalNotification'} />
      <ModalNotification {...notice} isVisible={open === 'Bertumpuk'} headerOff isBtnVertical />
      <ModalAlert
        isVisible={open === 'ModalAlert'}
        title="Apply PO Financing"
        description={TEXT}
        onSubmitPress={close}
        onCancelPress={close}
        onClose={close}
      />
      <ModalOrderLimit visible={open === 'ModalOrderLimit'} onClose={close} />
      <Modal
        visible={open === 'Modal'}
        title="Detail Pengurus Perusahaan"
        buttonClose
        onClosePress={close}
        onSwipeComplete={close}
        body={<Text>{TEXT.repeat(8)}</Text>}
      />
    </Group>
  );
}
