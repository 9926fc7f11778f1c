import { useState } from 'react';
import { ButtonMain } from '../../../components/basic';
import { BottomSheetConfirmation } from '../../../components/payout/BottomSheetConfirmation';
import { BottomSheetOTP } from '../../../components/payout/BottomSheetOTP';
import { BottomSheetVerification } from '../../../components/payout/BottomSheetVerification';
import { CardBankAccount } from '../../../components/payout/CardBankAccount';
import { ModalAddBankAccount } from '../../../components/payout/ModalAddBankAccount';
import { Group } from '../Group';

const SHEETS = ['Rekening', 'Metode', 'Kode', 'Konfirmasi'] as const;

export function Payout() {
  const [open, setOpen] = useState<(typeof SHEETS)[number]>();
  const close = () => setOpen(undefined);
  return (
    <Group title="CardBankAccount, ModalAddBankAccount, BottomSheetOTP">
      <CardBankAccount
        warning="Rekening ini sedang diperiksa Admin. Dana dikirim setelah rekening disetujui."
        firstLabel="Bank"
        firstValue="Bank Pembangunan Daerah Kepulauan Nusantara Timur"
        secondLabel="Nomor Rekening"
        secondValue="1230045678901"
        thirdLabel="Nama Pemilik Nomor Rekening"
        thirdValue="PT MAJU JAYA SENTOSA ABADI SEJAHTERA INDONESIA"
        button="Ubah Nomor Rekening"
      />
      {SHEETS.map((name) => (
        <ButtonMain key={name} inverse title={name} onPress={() => setOpen(name)} />
      ))}
      <ModalAddBankAccount
        isVisible={open === 'Rekening'}
        uiWording={{ bottomSheetTitle: 'Ubah Rekening' }}
        selectedValue="Bank Pembangunan Daerah Kepulauan Nusantara Timur"
        checkAccountNumberValue="1230045678901"
        checkAccountNumberLoading
        showAccountHolder
        isBankEmpty
        accountNameHolderInput="Budi"
        onPressClose={close}
        onPressConfirm={close}
      />
      <BottomSheetVerification visible={open === 'Metode'} onClose={close} />
      <BottomSheetOTP
        visible={open === 'Kode'}
        type="WA"
        verificationValue="+6281****67890"
        inputValue="123456"
        counter={3}
        timer={0}
        isVerifying
        onClose={close}
        onPressBack={close}
      />
      <BottomSheetConfirmation
        visible={open === 'Konfirmasi'}
        titleHeader="Pengembalian Dana"
        handleRefundDoneClose={close}
        title="Ajukan pengembalian dana?"
        buttonLeftTitle="Kembali"
        onLeftPress={close}
        buttonRightTitle="Ajukan"
        onRightPress={close}
      />
    </Group>
  );
}
