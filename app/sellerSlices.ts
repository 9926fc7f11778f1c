import { editProfileReducer } from '../features/account/slice';
import { konfirmasiReducer } from '../features/cashier/store/konfirmasiSlice';
import { pilihProdukReducer } from '../features/cashier/store/pilihProdukSlice';
import { vornaKasirReducer } from '../features/cashier/store/slice';
import { coreChatReducer } from '../features/chat/direct/slice';
import { inboxReducer } from '../features/chat/inboxSlice';
import { inboxChatReducer } from '../features/chat/roomSlice';
import { templateChatReducer } from '../features/chat/templates/slice';
import { companyProfileReducer } from '../features/company/slice';
import { storeDecorationReducer } from '../features/decoration/slice';
import { financeBankReducer } from '../features/disbursement/slice';
import { olderDocumentReducer } from '../features/documents/older/store';
import { documentReducer } from '../features/documents/slice';
import { esignReducer } from '../features/esign/slice';
import { transactionFeeReducer } from '../features/fees/slice';
import { annualTaxes } from '../features/finance-records/annualTax/store';
import { balanceSheets } from '../features/finance-records/balance/store';
import { capitalReducer } from '../features/finance-records/capital/store';
import { addressCoordinateReducer } from '../features/geolocation/slice';
import { loanReducer } from '../features/loans/store/loan/slice';
import { loanApplyReducer } from '../features/loans/store/loanApply/slice';
import { loanAvailableReducer } from '../features/loans/store/loanAvailable/slice';
import { loanDetailReducer } from '../features/loans/store/loanDetail/slice';
import { registerNibReducer } from '../features/nib-registration/slice';
import { notificationCenterReducer } from '../features/notifications/slice';
import { completeProfileReducer } from '../features/onboarding/slice';
import { transactionReducer } from '../features/orders/slice';
import { changePasswordReducer, deleteAccountReducer } from '../features/password/slice';
import { paymentDueDateReducer } from '../features/paymentPeriod/slice';
import { detailReducer } from '../features/products/store/detailSlice';
import { addProductReducer } from '../features/products/store/formSlice';
import { productReducer } from '../features/products/store/listSlice';
import { experience } from '../features/registers/experience/store';
import { machines } from '../features/registers/machines/store';
import { shareholders } from '../features/registers/shareholders/store';
import { staff } from '../features/registers/staff/store';
import { shipmentReducer } from '../features/shipping/slice';
import { taxReducer } from '../features/tax/slice';

/** The state of the screens that only a signed-in seller sees. It comes with the first of them. */
export const sellerSlices = {
  productReducer,
  addProductReducer,
  detailReducer,
  CompanyShareHolder: shareholders.reducer,
  documentReducer,
  companySdm: staff.reducer,
  editProfile: editProfileReducer,
  formDocumentReducers: olderDocumentReducer,
  companyProfile: companyProfileReducer,
  financeModalReducer: capitalReducer,
  financeBankReducer,
  bankAccountReducer: transactionReducer,
  financeBalance: balanceSheets.reducer,
  financeAnnual: annualTaxes.reducer,
  jobExp: experience.reducer,
  machine: machines.reducer,
  transaction: transactionReducer,
  changePassword: changePasswordReducer,
  shipment: shipmentReducer,
  addressCoordinate: addressCoordinateReducer,
  inbox: inboxReducer,
  inboxChat: inboxChatReducer,
  CoreChat: coreChatReducer,
  loan: loanReducer,
  loanDetail: loanDetailReducer,
  loanAvailable: loanAvailableReducer,
  loanApply: loanApplyReducer,
  deleteAccount: deleteAccountReducer,
  completeProfile: completeProfileReducer,
  storeDecoration: storeDecorationReducer,
  registerNib: registerNibReducer,
  transactionFee: transactionFeeReducer,
  vornaKasir: vornaKasirReducer,
  pilihProduk: pilihProdukReducer,
  konfirmasi: konfirmasiReducer,
  notificationCenter: notificationCenterReducer,
  paymentDueDate: paymentDueDateReducer,
  templateChat: templateChatReducer,
  tax: taxReducer,
  esign: esignReducer,
};
