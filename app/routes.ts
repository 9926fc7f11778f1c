/*
 * Ties each route key to a function that brings its component, so that the code of a screen is
 * imported when it is first wanted and not at the start. Three tables hold the screens for
 * signed-out sellers, signed-in sellers and the tabs; `satisfies` checks them against the
 * parameter types while their exact keys stay known. Loading this module hands all three to
 * `screenCode`, which from then on loads a screen by its key. Only the splash and the gate are
 * imported directly, as they have to be there at once.
 */
import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import type { PrivateParams, PublicParams, RouteKey, TabParams } from '../core/navigation/params';
import { screenCode } from '../core/navigation/screenCode';
import { RegisterGate } from '../features/signin/GateScreen';
import { Splash } from '../features/signin/SplashScreen';
import { feature, home } from './feature';

/**
 * Four signed-out screens share this import. The module is evaluated once, so after the first of
 * them the others need no further loading.
 */
const entrance = () => import('./entrance');

/** Brings the screen when it first opens. In the browser its code is a file of its own. */
type Screen<Params extends ParamListBase, Key extends keyof Params> = () => Promise<
  (props: { route: RouteProp<Params, Key> }) => ReactNode
>;

/** One line per screen; a key without its screen is an error of types. */
type Routes<Params extends ParamListBase> = { [Key in keyof Params]: Screen<Params, Key> };

/** The screens while signed out; the first shows after the start and after a sign-out. */
export const publicRoute = {
  // Imported at the top of the module, so this resolves without fetching any code. It has to stay
  // the first key, since the first one shows after the start.
  splash: async () => Splash,
  // By itself: most starts need only this one.
  login: async () => (await import('../features/signin/LoginScreen')).Login,
  // The export need not be named like the key. The types check only that a component comes back
  // which accepts this route's parameters.
  register: async () => (await entrance()).Register,
  activate: async () => (await entrance()).ActivationAccount,
  forgot: async () => (await entrance()).ForgotPassword,
  reset: async () => (await entrance()).ResetPassword,
  'live-chat': async () => (await feature('chat')).LiveChat,
  'network-logger': async () => (await feature('networkLog')).NetworkLoggerScreen,
} satisfies Routes<PublicParams>;

/** The screens while signed in; the first shows after the sign-in, "drawer" holds the tabs. */
export const privateRoute = {
  // Imported directly like the splash, because a sign-in leads here at once. As the first key it
  // is also the screen shown then.
  gate: async () => RegisterGate,
  // `complete-data-company` further down opens the same component, so a change to it shows under
  // both keys.
  complete: async () => (await feature('completion')).CompleteData,
  // This and the next three come from one feature, as does `loading-submit` far below.
  documentView: async () => (await feature('onboarding')).DocumentView,
  completeOnboarding: async () => (await feature('onboarding')).CompleteOnboarding,
  completeProfile: async () => (await feature('onboarding')).CompleteProfile,
  finishComplete: async () => (await feature('onboarding')).FinishComplete,
  // The same component as the tab "Akun", here as a screen of its own outside the tabs.
  profile: async () => (await feature('account')).Profile,
  addProduct: async () => (await feature('products')).AddProduct,
  taxTerms: async () => (await feature('tax')).TaxTerms,
  gateProduct: async () => (await feature('products')).GateProduct,
  drawer: async () => {
    // The tabs open on Beranda.
    await screenCode.load('Beranda');
    // Handed out only after the wait above, so the navigator does not appear before the code of
    // its first tab is there. If that load fails, this one fails with it.
    return (await home()).BottomTabNavigator;
  },
  productList: async () => (await feature('products')).ProductList,
  companyProfile: async () => (await feature('company')).CompanyProfile,
  // Comes from the account feature, unlike `companyProfile` just above: similar keys do not tell
  // which feature holds a screen.
  companySetting: async () => (await feature('account')).CompanySetting,
  detail: async () => (await feature('products')).DetailProduct,
  companySdm: async () => (await feature('registers')).CompanySdm,
  editProfile: async () => (await feature('account')).EditProfile,
  // The list and its form are separate routes of one feature. The form below reports back to the
  // list through the list's `status` parameter.
  companyShareHolder: async () => (await feature('registers')).CompanyShareHolder,
  formCompanyShareHolder: async () => (await feature('registers')).FormCompanyShareHolder,
  document: async () => (await feature('documents')).Document,
  formCompanySdm: async () => (await feature('registers')).FormCompanySdm,
  // Not the same as `documentForm` below: this key opens `FormDocument`, that one `DocumentForm`,
  // both from the documents feature.
  formDoc: async () => (await feature('documents')).FormDocument,
  shipment: async () => (await feature('shipping')).Shipment,
  detailTransaction: async () => (await feature('orders')).DetailTransaction,
  detailRatingSeller: async () => (await feature('reviews')).DetailRatingSeller,
  finance: async () => (await feature('financeRecords')).Finance,
  vornaKasir: async () => (await feature('cashier')).VornaKasir,
  pilihProduk: async () => (await feature('cashier')).PilihProduk,
  favorite: async () => (await feature('cashier')).FavoriteProduct,
  konfirmasi: async () => (await feature('cashier')).Konfirmasi,
  'konfirmasi-cash': async () => (await feature('cashier')).PaymentCash,
  // An ordinary screen in spite of its key: `screenOptions` has no entry that would present it as
  // a sheet.
  modal: async () => (await feature('financeRecords')).FinanceModal,
  // The one among these finance screens that comes from the disbursement feature and not from the
  // finance records.
  bank: async () => (await feature('disbursement')).FinanceBank,
  neraca: async () => (await feature('financeRecords')).FinanceBalance,
  spt: async () => (await feature('financeRecords')).FinanceSPT,
  formBalance: async () => (await feature('financeRecords')).FormFinanceBalance,
  formSPT: async () => (await feature('financeRecords')).FormFinanceSPT,
  // Status, invoice and the other papers of an order are a feature apart from `orders`, which
  // holds `detailTransaction`.
  statusTransaction: async () => (await feature('orderDocuments')).DetailStatusTransaction,
  review: async () => (await feature('reviews')).Review,
  // Easily confused with `reviewDetail`, which opens `PurchaseReview` from the same feature.
  detailReview: async () => (await feature('reviews')).DetailReview,
  detailSo: async () => (await feature('orderDocuments')).DetailSo,
  detailInvoice: async () => (await feature('orderDocuments')).DetailInvoice,
  jobExp: async () => (await feature('registers')).JobExp,
  formJobExp: async () => (await feature('registers')).FormJobExp,
  tools: async () => (await feature('registers')).Machinery,
  formTools: async () => (await feature('registers')).FormToolsAndMachinery,
  documentForm: async () => (await feature('documents')).DocumentForm,
  // Three keys share one component; each has its own entry in the parameter types.
  // `previewDocument` below is a different screen from a feature of its own.
  previewSDM: async () => (await feature('documents')).Preview,
  previewJob: async () => (await feature('documents')).Preview,
  previewSPT: async () => (await feature('documents')).Preview,
  previewDocument: async () => (await feature('previewDocument')).PreviewDocument,
  'screen-file-viewer': async () => (await feature('fileViewer')).ScreenFileViewer,
  formAwb: async () => (await feature('sending')).FormAwb,
  // Shown as a sheet over the screen below through its entry in `screenOptions`, as is
  // `updateAddress`. A new name for the key has to be carried over there.
  formThirdParty: async () => (await feature('sending')).FormThirdPartyScreen,
  updateAddress: async () => (await feature('shipping')).UpdateAddressScreen,
  changePassword: async () => (await feature('password')).ChangePassword,
  help: async () => (await feature('help')).HelpCenter,
  managementFee: async () => (await feature('fees')).ManagemetFee,
  about: async () => (await feature('help')).About,
  term: async () => (await feature('help')).TermAndCondition,
  sendBill: async () => (await feature('orderDocuments')).SendBill,
  reviewDetail: async () => (await feature('reviews')).PurchaseReview,
  detailChange: async () => (await feature('orderDocuments')).DetailChange,
  // The shipping feature also brings `payment-status` and `payment-confirmation`, further down in
  // this table.
  deliveryStatus: async () => (await feature('shipping')).DeliveryStatus,
  loanApply: async () => (await feature('loans')).LoanApply,
  'address-coordinate': async () => (await feature('geolocation')).AddressCoordinate,
  'inbox-chat': async () => (await feature('chat')).InboxChat,
  'tax-deductible': async () => (await feature('tax')).TaxDeductible,
  'esign-list': async () => (await feature('esign')).Esign,
  'esign-detail': async () => (await feature('esign')).EsignDetail,
  bast: async () => (await feature('orderDocuments')).Bast,
  'loading-submit': async () => (await feature('onboarding')).LoadingSubmit,
  'legal-aid': async () => (await feature('help')).LegalAid,
  'loan-detail': async () => (await feature('loans')).LoanDetail,
  'loan-available': async () => (await feature('loans')).LoanAvailable,
  'loan-webview': async () => (await feature('loans')).LoanWebview,
  'live-chat': async () => (await feature('chat')).LiveChat,
  'account-delete': async () => (await feature('password')).AccountDelete,
  'complete-data-company': async () => (await feature('completion')).CompleteData,
  'store-decoration': async () => (await feature('decoration')).StoreDecoration,
  'image-editor': async () => (await feature('decoration')).ImageEditor,
  'register-nib': async () => (await feature('nibRegistration')).RegisterNIB,
  'register-nib-form': async () => (await feature('nibRegistration')).RegisterNIBForm,
  'register-nib-detail': async () => (await feature('nibRegistration')).RegisterNIBDetail,
  feedback: async () => (await feature('help')).Feedback,
  'transaction-fee': async () => (await feature('fees')).TransactionFee,
  'transaction-fee-detail': async () => (await feature('fees')).TransactionFeeDetail,
  'payment-qr': async () => (await feature('cashier')).CodeQR,
  'loan-compare': async () => (await feature('loans')).LoanCompare,
  'loan-compare-detail': async () => (await feature('loans')).LoanCompareDetail,
  'loan-available-webview': async () => (await feature('loans')).LoanAvailableWebview,
  'export-history': async () => (await feature('orders')).ExportHistory,
  notification: async () => (await feature('notifications')).Notification,
  'info-user': async () => (await feature('notifications')).InfoUser,
  'form-bulk-transaction': async () => (await feature('orders')).FormBulkTransaction,
  'network-logger': async () => (await feature('networkLog')).NetworkLoggerScreen,
  'operational-schedule': async () => (await feature('schedule')).OperationalSchedule,
  'set-holiday-date': async () => (await feature('schedule')).SetHolidayDate,
  'income-balance-detail': async () => (await feature('income')).IncomeBalanceDetail,
  'payment-status': async () => (await feature('shipping')).PaymentStatus,
  'payment-confirmation': async () => (await feature('shipping')).PaymentConfirmation,
  // The cashier's own detail of a transaction; `detailTransaction` comes from the orders feature.
  detailTransactionKasir: async () => (await feature('cashier')).DetailTransactionKasir,
  previewStrukKasir: async () => (await feature('cashier')).PreviewStrukKasir,
  // Opens `EsignMaterai`. The component called `Esign` belongs to the key `esign-list`.
  esign: async () => (await feature('esign')).EsignMaterai,
  'choose-category': async () => (await feature('products')).ChooseCategory,
  'payment-period': async () => (await feature('paymentPeriod')).PaymentPeriod,
  'tax-invoice': async () => (await feature('tax')).TaxInvoice,
  'search-tax-invoice': async () => (await feature('tax')).SearchTaxInvoice,
  'template-chat': async () => (await feature('chat')).TemplateChat,
  'fund-disbursement': async () => (await feature('funds')).FundDisbursement,
} satisfies Routes<PrivateParams>;

/** The tabs' screens. */
export const tabRoute = {
  // From the same module as the tab navigator. "drawer" loads this key by name before it hands out
  // the navigator, so a new name has to be changed there as well.
  Beranda: async () => (await home()).Home,
  Transaksi: async () => (await feature('orders')).TransactionTab,
  Pinjaman: async () => (await feature('loans')).Loan,
  Chat: async () => (await feature('chat')).Inbox,
  // Shares its component with the route `profile`, so it has to work both inside and outside the
  // tabs.
  Akun: async () => (await feature('account')).Profile,
} satisfies Routes<TabParams>;

/**
 * Only what differs from the navigator's defaults is listed. For `payment-qr` the swipe back is
 * turned off, so the screen is not left by an accidental gesture.
 */
export const screenOptions: { [Key in RouteKey]?: NativeStackNavigationOptions } = {
  'payment-qr': { gestureEnabled: false },
  // Sheets over the screen below.
  updateAddress: { presentation: 'transparentModal', animation: 'none' },
  formThirdParty: { presentation: 'transparentModal', animation: 'none' },
};

// Runs as the module loads, before anything here asks for a screen by its key. The tables are
// merged into one, so a key found in two of them takes the later entry; `live-chat` and
// `network-logger` are in both the signed-out and the signed-in table, with the same component in
// each.
screenCode.know({ ...publicRoute, ...privateRoute, ...tabRoute });

/** Those that a sign-in and a sign-out lead to: they must be there at once. */
export const loadFirstScreens = () => Promise.all(['splash', 'gate'].map(screenCode.load));
