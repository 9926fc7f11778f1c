import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { PreviewDocument } from '../components/viewer/PreviewDocument';
import { ScreenFileViewer } from '../components/viewer/ScreenFileViewer';
import type { ScreenProps } from '../core/navigation/navigation';
import type { PrivateParams, PublicParams, RouteKey } from '../core/navigation/params';
import { CompleteData } from '../features/completion/CompleteDataScreen';
import { CompleteOnboarding } from '../features/onboarding/CompleteOnboardingScreen';
import { CompleteProfile } from '../features/onboarding/CompleteProfileScreen';
import { DocumentView } from '../features/onboarding/DocumentViewScreen';
import { FinishComplete } from '../features/onboarding/FinishCompleteScreen';
import { LoadingSubmit } from '../features/onboarding/LoadingSubmitScreen';
import { ActivationAccount } from '../features/registration/ActivationScreen';
import { Register } from '../features/registration/RegisterScreen';
import { ForgotPassword } from '../features/signin/ForgotPasswordScreen';
import { RegisterGate } from '../features/signin/GateScreen';
import { Login } from '../features/signin/LoginScreen';
import { ResetPassword } from '../features/signin/ResetPasswordScreen';
import { Splash } from '../features/signin/SplashScreen';
import { isTestBuild } from '../platform/config';
import { ShippingGallery } from './gallery/shipping/ShippingGallery';
import { NetworkLoggerScreen } from './networkLog/NetworkLoggerScreen';
import { BottomTabNavigator } from './tabs/BottomTabNavigator';
import { unbuilt } from './unbuilt';

/** Returns the screen. Called when it first opens, so that its code runs only then. */
type Screen<Key extends RouteKey> = () => (props: ScreenProps<Key>) => ReactNode;

/** One line per screen; a key without its screen is an error of types. */
type Routes<Params> = { [Key in keyof Params]: Screen<Key & RouteKey> };

/** The screens while signed out; the first shows after the start and after a sign-out. */
export const publicRoute = {
  splash: () => Splash,
  login: () => Login,
  register: () => Register,
  activate: () => ActivationAccount,
  forgot: () => ForgotPassword,
  reset: () => ResetPassword,
  'live-chat': unbuilt('live-chat').screen,
  'network-logger': () => NetworkLoggerScreen,
} satisfies Routes<PublicParams>;

/** The screens while signed in; the first shows after the sign-in, "drawer" holds the tabs. */
export const privateRoute = {
  gate: () => RegisterGate,
  complete: () => CompleteData,
  documentView: () => DocumentView,
  completeOnboarding: () => CompleteOnboarding,
  completeProfile: () => CompleteProfile,
  finishComplete: () => FinishComplete,
  profile: unbuilt('profile').screen,
  addProduct: unbuilt('addProduct').screen,
  taxTerms: unbuilt('taxTerms').screen,
  gateProduct: unbuilt('gateProduct').screen,
  drawer: () => BottomTabNavigator,
  productList: unbuilt('productList').screen,
  companyProfile: unbuilt('companyProfile').screen,
  companySetting: unbuilt('companySetting').screen,
  detail: unbuilt('detail').screen,
  companySdm: unbuilt('companySdm').screen,
  editProfile: unbuilt('editProfile').screen,
  companyShareHolder: unbuilt('companyShareHolder').screen,
  formCompanyShareHolder: unbuilt('formCompanyShareHolder').screen,
  document: unbuilt('document').screen,
  formCompanySdm: unbuilt('formCompanySdm').screen,
  formDoc: unbuilt('formDoc').screen,
  shipment: unbuilt('shipment').screen,
  detailTransaction: unbuilt('detailTransaction').screen,
  detailRatingSeller: unbuilt('detailRatingSeller').screen,
  finance: unbuilt('finance').screen,
  vornaKasir: unbuilt('vornaKasir').screen,
  pilihProduk: unbuilt('pilihProduk').screen,
  favorite: unbuilt('favorite').screen,
  konfirmasi: unbuilt('konfirmasi').screen,
  'konfirmasi-cash': unbuilt('konfirmasi-cash').screen,
  modal: unbuilt('modal').screen,
  bank: unbuilt('bank').screen,
  neraca: unbuilt('neraca').screen,
  spt: unbuilt('spt').screen,
  formBalance: unbuilt('formBalance').screen,
  formSPT: unbuilt('formSPT').screen,
  statusTransaction: unbuilt('statusTransaction').screen,
  review: unbuilt('review').screen,
  detailReview: unbuilt('detailReview').screen,
  detailSo: unbuilt('detailSo').screen,
  detailInvoice: unbuilt('detailInvoice').screen,
  jobExp: unbuilt('jobExp').screen,
  formJobExp: unbuilt('formJobExp').screen,
  tools: unbuilt('tools').screen,
  formTools: unbuilt('formTools').screen,
  documentForm: unbuilt('documentForm').screen,
  previewSDM: unbuilt('previewSDM').screen,
  previewJob: unbuilt('previewJob').screen,
  previewSPT: unbuilt('previewSPT').screen,
  previewDocument: () => PreviewDocument,
  'screen-file-viewer': () => ScreenFileViewer,
  formAwb: unbuilt('formAwb').screen,
  formThirdParty: unbuilt('formThirdParty').screen,
  updateAddress: unbuilt('updateAddress').screen,
  changePassword: unbuilt('changePassword').screen,
  help: unbuilt('help').screen,
  managementFee: unbuilt('managementFee').screen,
  about: unbuilt('about').screen,
  term: unbuilt('term').screen,
  sendBill: unbuilt('sendBill').screen,
  reviewDetail: unbuilt('reviewDetail').screen,
  detailChange: unbuilt('detailChange').screen,
  deliveryStatus: unbuilt('deliveryStatus').screen,
  loanApply: unbuilt('loanApply').screen,
  'address-coordinate': unbuilt('address-coordinate').screen,
  'inbox-chat': unbuilt('inbox-chat').screen,
  'tax-deductible': unbuilt('tax-deductible').screen,
  'esign-list': unbuilt('esign-list').screen,
  'esign-detail': unbuilt('esign-detail').screen,
  bast: unbuilt('bast').screen,
  'loading-submit': () => LoadingSubmit,
  'legal-aid': unbuilt('legal-aid').screen,
  'loan-detail': unbuilt('loan-detail').screen,
  'loan-available': unbuilt('loan-available').screen,
  'loan-webview': unbuilt('loan-webview').screen,
  'live-chat': unbuilt('live-chat').screen,
  'account-delete': unbuilt('account-delete').screen,
  'complete-data-company': () => CompleteData,
  'store-decoration': unbuilt('store-decoration').screen,
  'image-editor': unbuilt('image-editor').screen,
  'register-nib': unbuilt('register-nib').screen,
  'register-nib-form': unbuilt('register-nib-form').screen,
  'register-nib-detail': unbuilt('register-nib-detail').screen,
  feedback: unbuilt('feedback').screen,
  'transaction-fee': unbuilt('transaction-fee').screen,
  'transaction-fee-detail': unbuilt('transaction-fee-detail').screen,
  'payment-qr': unbuilt('payment-qr').screen,
  'loan-compare': unbuilt('loan-compare').screen,
  'loan-compare-detail': unbuilt('loan-compare-detail').screen,
  'loan-available-webview': unbuilt('loan-available-webview').screen,
  'export-history': unbuilt('export-history').screen,
  notification: unbuilt('notification').screen,
  'info-user': unbuilt('info-user').screen,
  'form-bulk-transaction': unbuilt('form-bulk-transaction').screen,
  'network-logger': () => NetworkLoggerScreen,
  'operational-schedule': unbuilt('operational-schedule').screen,
  'set-holiday-date': unbuilt('set-holiday-date').screen,
  'income-balance-detail': unbuilt('income-balance-detail').screen,
  'payment-status': unbuilt('payment-status').screen,
  'payment-confirmation': unbuilt('payment-confirmation').screen,
  detailTransactionKasir: unbuilt('detailTransactionKasir').screen,
  previewStrukKasir: unbuilt('previewStrukKasir').screen,
  esign: unbuilt('esign').screen,
  'choose-category': unbuilt('choose-category').screen,
  'payment-period': unbuilt('payment-period').screen,
  'tax-invoice': unbuilt('tax-invoice').screen,
  'search-tax-invoice': unbuilt('search-tax-invoice').screen,
  'template-chat': unbuilt('template-chat').screen,
  'fund-disbursement': unbuilt('fund-disbursement').screen,
  ...(isTestBuild && { 'gallery-shipping': () => ShippingGallery }),
} satisfies Routes<PrivateParams>;

export const screenOptions: { [Key in RouteKey]?: NativeStackNavigationOptions } = {
  'payment-qr': { gestureEnabled: false },
};
