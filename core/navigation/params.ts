import type { NavigatorScreenParams } from '@react-navigation/native';
import type { MediaAsset } from '../../platform/files/media.types';
import type {
  AnnualTax,
  BalanceSheet,
  HumanResource,
  MachineEquipment,
  WorkExperience,
} from '../../services/types/companyRecords';
import type { LegalityDocument, LegalityDocumentType } from '../../services/types/document';
import type { AvailableLoan, FinancingKind } from '../../services/types/loan';
import type { NibSubmission } from '../../services/types/nib';
import type {
  OfflineOrder,
  OfflineOrderItem,
  OfflineOrderRequest,
} from '../../services/types/offline';
import type { OrderStatus, TransactionOrder } from '../../services/types/order';
import type { CategoryRecommendation } from '../../services/types/product';

/**
 * What a screen is given when it opens. Parameters travel by reference, so callbacks and whole
 * records are allowed. A screen must also open without them, and a link or a push message hands
 * over whatever it holds: a number may arrive as text.
 */
type Given<Fields> = Partial<Fields> | undefined;
type Nothing = undefined;

/** A list that a form returns to after it saved. Closing the confirmation sets ''. */
type Register = Given<{ status: 'add' | 'edit' | '' }>;
/** A form that adds a record, or with `action` "edit" changes one. */
type RecordForm<Item> = Given<{ action: string; id: string; item: Item }>;
type Page = Given<{ uri: string; headerTitle: string }>;
type Coordinate = { latitude: number; longitude: number };
type TaxOption = { value?: string | number; label?: string; desc?: string };

/** A chat: a room of the inbox, or one that an order is about to open. */
type ChatTarget = {
  roomId?: string;
  /** The ids of both members. */
  userId?: string[];
  /** The partner's id, where the members aren't known. */
  id?: string;
  title?: string;
  name?: string;
  avatar?: string;
  product?: { id?: string; [field: string]: unknown };
  isNew?: boolean;
};

/** A level of a category path, as the product form or the picker holds it. */
export type CategoryChoice = Omit<CategoryRecommendation, 'rank'> & {
  _id?: string;
  value?: string;
  label?: string;
};

type CategoryPicker = {
  /** The choice at each of the three levels. */
  selected: (CategoryChoice | null | undefined)[];
  prodType: { stuff?: { checked?: boolean }; service?: { checked?: boolean } };
  setSelect: (first: CategoryChoice) => void;
  setChildSelect: (firstTwo: CategoryChoice[]) => void;
  setGrandSelect: (allThree: CategoryChoice[]) => void;
};

type OrderDetail = {
  /** The order's invoice number. */
  transaction_id: string;
  /** The tab of the order list that it was opened from. */
  type: number | string;
  /** A push message met the screen already open. */
  isSameScreen: boolean;
  /** Shown in place of the order's own status. */
  statusFundDisburs: OrderStatus;
  /** Runs after each reload. */
  callback: () => void;
};

/** An order of the cashier, as its list knows it. */
type CashierOrder = Omit<OfflineOrder, 'price_total' | 'product'> & {
  /** The order's `price_total`. */
  total_payment: number | undefined;
};

type CashierReceipt = {
  invoiceNumber: string;
  orderNumber: string;
  orderDate: string;
  statusId: string;
  paymentMethod: string;
  products: readonly OfflineOrderItem[];
  priceSubTotal: number;
  paymentFee: number;
  totalPayment: number;
};

type CashierPayment = {
  invoice_number: string;
  /** A record, or its JSON text. */
  payment_info: OfflineOrder['payment_info'];
  total_payment: number;
  isCash: boolean;
  /** The cash received; 0 is the exact amount. */
  receive: number;
  /** The order was created just now: there is no way back to its form. */
  isVornaKasir: boolean;
};

type DocumentForm = {
  document_type: LegalityDocumentType;
  item: LegalityDocument;
  /** The screen can't be left before the document is given. */
  npwpNotValid: boolean;
  action: string;
};

export type TabParams = {
  Beranda: Nothing;
  Transaksi: Given<{
    transType: number;
    subMenu: number;
    type: number;
    _statusID: number;
    isSameScreen: boolean;
  }>;
  Pinjaman: Nothing;
  Chat: Nothing;
  Akun: Nothing;
};

export type PublicParams = {
  splash: Nothing;
  login: Nothing;
  register: Given<{ referral: string }>;
  activate: Given<{ token: string }>;
  forgot: Nothing;
  reset: Given<{ token: string }>;
  'live-chat': Nothing;
  'network-logger': Nothing;
};

export type PrivateParams = {
  gate: Nothing;
  complete: Nothing;
  documentView: Given<{ data: { uri?: string } }>;
  completeOnboarding: Nothing;
  completeProfile: Nothing;
  finishComplete: Nothing;
  profile: Nothing;
  /** The last two come back from "tax-deductible"; the form has no use for them. */
  addProduct: Given<{ id: string; no_tax: boolean; value: TaxOption }>;
  taxTerms: Nothing;
  gateProduct: Nothing;
  drawer: NavigatorScreenParams<TabParams> | undefined;
  productList: Given<{ showNps: boolean }>;
  companyProfile: Nothing;
  companySetting: Nothing;
  detail: Given<{ id: string }>;
  companySdm: Register;
  editProfile: Nothing;
  companyShareHolder: Register;
  formCompanyShareHolder: RecordForm<never>;
  document: Register;
  formCompanySdm: RecordForm<HumanResource>;
  formDoc: Given<{ id: string }>;
  shipment: Nothing;
  detailTransaction: Given<OrderDetail>;
  detailRatingSeller: Nothing;
  finance: Nothing;
  vornaKasir: Nothing;
  pilihProduk: Nothing;
  favorite: Nothing;
  konfirmasi: Nothing;
  'konfirmasi-cash': Given<{ totalTransaksi: number; data: OfflineOrderRequest }>;
  modal: Nothing;
  bank: Nothing;
  neraca: Register;
  spt: Register;
  formBalance: RecordForm<BalanceSheet>;
  formSPT: RecordForm<AnnualTax>;
  statusTransaction: Given<{ id: string }>;
  review: Given<{ headerTitle: string }>;
  detailReview: Given<{ productId: string; productName: string }>;
  detailSo: Nothing;
  detailInvoice: Given<{ type: string }>;
  jobExp: Register;
  formJobExp: RecordForm<WorkExperience>;
  tools: Register;
  formTools: RecordForm<MachineEquipment>;
  documentForm: Given<DocumentForm>;
  previewSDM: Given<{ link: string }>;
  previewJob: Given<{ link: string }>;
  previewSPT: Given<{ link: string }>;
  previewDocument: Given<{
    link: string;
    title: string;
    withoutNav: boolean;
    withDownload: boolean;
  }>;
  /** `params` is the file's address. */
  'screen-file-viewer': Given<{ params: string; title: string }>;
  formAwb: Given<{ detail: TransactionOrder; action: string; callback: () => void }>;
  formThirdParty: Nothing;
  updateAddress: Nothing;
  changePassword: Given<{ token: string }>;
  help: Nothing;
  managementFee: Nothing;
  about: Nothing;
  term: Nothing;
  sendBill: Given<{ detail: TransactionOrder; action: string }>;
  reviewDetail: Given<{ single: boolean }>;
  detailChange: Given<{ detail: TransactionOrder }>;
  deliveryStatus: Given<{ detail: TransactionOrder }>;
  /** Of one order its row among those open for financing, or its sum and itself. */
  loanApply: Given<{
    pageType: FinancingKind;
    order: AvailableLoan;
    invoice_total: number;
    detail: TransactionOrder;
  }>;
  'address-coordinate': Given<{
    coordinate: Coordinate;
    /** Gets the point with its address. */
    callback: (chosen: Coordinate & { places?: string }) => void;
  }>;
  'inbox-chat': Given<{ item: ChatTarget }>;
  /** The option just picked, and the one before it. */
  'tax-deductible': Given<{ value: TaxOption; selTax: TaxOption }>;
  'esign-list': Given<{ dataPrivyId: unknown }>;
  'esign-detail': Given<{ invoice_number: string }>;
  bast: Nothing;
  'loading-submit': Nothing;
  'legal-aid': Nothing;
  /** `type` is the tab of Pinjaman: 1 for a purchase order's loan. */
  'loan-detail': Given<{ invoice_number: string; type: number | string }>;
  'loan-available': Given<{ activeTab: number }>;
  'loan-webview': Page;
  'live-chat': Nothing;
  'account-delete': Nothing;
  'complete-data-company': Nothing;
  'store-decoration': Nothing;
  'image-editor': Given<{ data: MediaAsset; callback: (cropped: MediaAsset) => void }>;
  'register-nib': Nothing;
  'register-nib-form': Given<{ data: NibSubmission }>;
  'register-nib-detail': Nothing;
  feedback: Given<{ rate: number }>;
  'transaction-fee': Nothing;
  'transaction-fee-detail': Given<{ id: string }>;
  'payment-qr': Given<CashierPayment>;
  'loan-compare': Given<{ order: AvailableLoan }>;
  'loan-compare-detail': Given<{ order: AvailableLoan; selectedSlugs: string[] }>;
  'loan-available-webview': Page;
  'export-history': Nothing;
  notification: Nothing;
  'info-user': Nothing;
  'form-bulk-transaction': Given<{
    type: 'accept-order' | 'sent-order';
    /** A courier's name. */
    selected: string;
    /** The walkthrough that may start: 1 accepting, 2 sending. */
    tooltipWalkthrough: number | undefined;
    /** Runs after orders have changed. */
    callback: () => void;
  }>;
  'network-logger': Nothing;
  'operational-schedule': Nothing;
  /** The first and the last day of the holiday that is planned. */
  'set-holiday-date': Given<{ first: string; last: string }>;
  'income-balance-detail': Given<{
    openTooltip: boolean;
    /** Called with a new balance, for the page below. */
    backHandlerBalance: (balance: number) => void;
  }>;
  'payment-status': Given<{ status: string }>;
  'payment-confirmation': Given<{ invoice_number: string; from: 'list' | 'detail' }>;
  detailTransactionKasir: Given<CashierOrder>;
  previewStrukKasir: Given<CashierReceipt>;
  esign: Nothing;
  'choose-category': Given<CategoryPicker>;
  'payment-period': Nothing;
  'tax-invoice': Given<{ statusIndex: number }>;
  'search-tax-invoice': Nothing;
  'template-chat': Nothing;
  'fund-disbursement': Nothing;
};

export type RouteParams = PublicParams & PrivateParams;
export type RouteKey = keyof RouteParams;
