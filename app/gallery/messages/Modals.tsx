import { useState } from 'react';
import { Image, Text } from 'react-native';
import { ButtonMain } from '../../../components/basic';
import { ModalAlert, ModalNotification, ModalOrderLimit } from '../../../components/featureModal';
import { Modal } from '../../../components/form';
import { IllustrationGeneralWarning } from '../../../foundation/illustrations';
import { SCREEN_WIDTH } from '../../../foundation/theme';
import { Group } from '../Group';

const TEXT =
  'Terdapat pembaruan pada sistem kami, untuk optimasi proses pencairan pendapatan silakan perbarui nomor rekening Anda.';

const NAMES = ['ModalNotification', 'Bertumpuk', 'ModalAlert', 'ModalOrderLimit', 'Modal'];

export function Modals() {
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  const picture = (
    <Image
      source={IllustrationGeneralWarning}
      resizeMode="contain"
      style={{ width: SCREEN_WIDTH, height: 180 }}
    />
  );
  const notice = {
    illustration: picture,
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
