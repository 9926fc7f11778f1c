/*
 * Shows a bank account card and four payout sheets filled with fixed values. The buttons from
 * useSheets set which label is open, each sheet compares that label with its own, and every
 * closing, confirming or back action calls the shared close. No entry is checked or sent from
 * here, so confirming a sheet does the same as dismissing it.
 */
import { BottomSheetConfirmation } from '../../../components/payout/BottomSheetConfirmation';
import { BottomSheetOTP } from '../../../components/payout/BottomSheetOTP';
import { BottomSheetVerification } from '../../../components/payout/BottomSheetVerification';
import { CardBankAccount } from '../../../components/payout/CardBankAccount';
import { ModalAddBankAccount } from '../../../components/payout/ModalAddBankAccount';
import { Group } from '../Group';
import { useSheets } from '../useSheets';

export function Payout() {
  // Each label is repeated in one visible or isVisible test below and has to stay identical there.
  // The sheets are exclusive because open can equal only one label.
  const { open, close, buttons } = useSheets('Rekening', 'Metode', 'Kode', 'Konfirmasi');
  // The busy flags, the code, the counter and the timer are constants, so the sheets stay in the
  // state shown: the account check keeps loading and the code keeps verifying until the sheet is
  // closed.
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
      {buttons}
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
