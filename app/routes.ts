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
import { NetworkLoggerScreen } from './networkLog/NetworkLoggerScreen';
import { BottomTabNavigator } from './tabs/BottomTabNavigator';
import { unbuilt } from './unbuilt';

type Entries = {
  [Key in RouteKey]: {
    key: Key;
    /** Called when the screen first opens, so that its code runs only then. */
    getComponent: () => (props: ScreenProps<Key>) => ReactNode;
    options?: NativeStackNavigationOptions;
  };
};

export type RouteEntry<Key extends RouteKey = RouteKey> = Entries[Key];

/** The screens while signed out; the first shows after the start and after a sign-out. */
export const publicRoute: RouteEntry<keyof PublicParams>[] = [
  { key: 'splash', getComponent: () => Splash },
  { key: 'login', getComponent: () => Login },
  { key: 'register', getComponent: () => Register },
  { key: 'activate', getComponent: () => ActivationAccount },
  { key: 'forgot', getComponent: () => ForgotPassword },
  { key: 'reset', getComponent: () => ResetPassword },
  { key: 'live-chat', getComponent: unbuilt('live-chat').screen },
  { key: 'network-logger', getComponent: () => NetworkLoggerScreen },
];

/** The screens while signed in; the first shows after the sign-in, "drawer" holds the tabs. */
export const privateRoute: RouteEntry<keyof PrivateParams>[] = [
  { key: 'gate', getComponent: () => RegisterGate },
  { key: 'complete', getComponent: () => CompleteData },
  { key: 'documentView', getComponent: () => DocumentView },
  { key: 'completeOnboarding', getComponent: () => CompleteOnboarding },
  { key: 'completeProfile', getComponent: () => CompleteProfile },
  { key: 'finishComplete', getComponent: () => FinishComplete },
  { key: 'profile', getComponent: unbuilt('profile').screen },
  { key: 'addProduct', getComponent: unbuilt('addProduct').screen },
  { key: 'taxTerms', getComponent: unbuilt('taxTerms').screen },
  { key: 'gateProduct', getComponent: unbuilt('gateProduct').screen },
  { key: 'drawer', getComponent: () => BottomTabNavigator },
  { key: 'productList', getComponent: unbuilt('productList').screen },
  { key: 'companyProfile', getComponent: unbuilt('companyProfile').screen },
  { key: 'companySetting', getComponent: unbuilt('companySetting').screen },
  { key: 'detail', getComponent: unbuilt('detail').screen },
  { key: 'companySdm', getComponent: unbuilt('companySdm').screen },
  { key: 'editProfile', getComponent: unbuilt('editProfile').screen },
  { key: 'companyShareHolder', getComponent: unbuilt('companyShareHolder').screen },
  { key: 'formCompanyShareHolder', getComponent: unbuilt('formCompanyShareHolder').screen },
  { key: 'document', getComponent: unbuilt('document').screen },
  { key: 'formCompanySdm', getComponent: unbuilt('formCompanySdm').screen },
  { key: 'formDoc', getComponent: unbuilt('formDoc').screen },
  { key: 'shipment', getComponent: unbuilt('shipment').screen },
  { key: 'detailTransaction', getComponent: unbuilt('detailTransaction').screen },
  { key: 'detailRatingSeller', getComponent: unbuilt('detailRatingSeller').screen },
  { key: 'finance', getComponent: unbuilt('finance').screen },
  { key: 'vornaKasir', getComponent: unbuilt('vornaKasir').screen },
  { key: 'pilihProduk', getComponent: unbuilt('pilihProduk').screen },
  { key: 'favorite', getComponent: unbuilt('favorite').screen },
  { key: 'konfirmasi', getComponent: unbuilt('konfirmasi').screen },
  { key: 'konfirmasi-cash', getComponent: unbuilt('konfirmasi-cash').screen },
  { key: 'modal', getComponent: unbuilt('modal').screen },
  { key: 'bank', getComponent: unbuilt('bank').screen },
  { key: 'neraca', getComponent: unbuilt('neraca').screen },
  { key: 'spt', getComponent: unbuilt('spt').screen },
  { key: 'formBalance', getComponent: unbuilt('formBalance').screen },
  { key: 'formSPT', getComponent: unbuilt('formSPT').screen },
  { key: 'statusTransaction', getComponent: unbuilt('statusTransaction').screen },
  { key: 'review', getComponent: unbuilt('review').screen },
  { key: 'detailReview', getComponent: unbuilt('detailReview').screen },
  { key: 'detailSo', getComponent: unbuilt('detailSo').screen },
  { key: 'detailInvoice', getComponent: unbuilt('detailInvoice').screen },
  { key: 'jobExp', getComponent: unbuilt('jobExp').screen },
  { key: 'formJobExp', getComponent: unbuilt('formJobExp').screen },
  { key: 'tools', getComponent: unbuilt('tools').screen },
  { key: 'formTools', getComponent: unbuilt('formTools').screen },
  { key: 'documentForm', getComponent: unbuilt('documentForm').screen },
  { key: 'previewSDM', getComponent: unbuilt('previewSDM').screen },
  { key: 'previewJob', getComponent: unbuilt('previewJob').screen },
  { key: 'previewSPT', getComponent: unbuilt('previewSPT').screen },
  { key: 'previewDocument', getComponent: () => PreviewDocument },
  { key: 'screen-file-viewer', getComponent: () => ScreenFileViewer },
  { key: 'formAwb', getComponent: unbuilt('formAwb').screen },
  { key: 'formThirdParty', getComponent: unbuilt('formThirdParty').screen },
  { key: 'updateAddress', getComponent: unbuilt('updateAddress').screen },
  { key: 'changePassword', getComponent: unbuilt('changePassword').screen },
  { key: 'help', getComponent: unbuilt('help').screen },
  { key: 'managementFee', getComponent: unbuilt('managementFee').screen },
  { key: 'about', getComponent: unbuilt('about').screen },
  { key: 'term', getComponent: unbuilt('term').screen },
  { key: 'sendBill', getComponent: unbuilt('sendBill').screen },
  { key: 'reviewDetail', getComponent: unbuilt('reviewDetail').screen },
  { key: 'detailChange', getComponent: unbuilt('detailChange').screen },
  { key: 'deliveryStatus', getComponent: unbuilt('deliveryStatus').screen },
  { key: 'loanApply', getComponent: unbuilt('loanApply').screen },
  { key: 'address-coordinate', getComponent: unbuilt('address-coordinate').screen },
  { key: 'inbox-chat', getComponent: unbuilt('inbox-chat').screen },
  { key: 'tax-deductible', getComponent: unbuilt('tax-deductible').screen },
  { key: 'esign-list', getComponent: unbuilt('esign-list').screen },
  { key: 'esign-detail', getComponent: unbuilt('esign-detail').screen },
  { key: 'bast', getComponent: unbuilt('bast').screen },
  { key: 'loading-submit', getComponent: () => LoadingSubmit },
  { key: 'legal-aid', getComponent: unbuilt('legal-aid').screen },
  { key: 'loan-detail', getComponent: unbuilt('loan-detail').screen },
  { key: 'loan-available', getComponent: unbuilt('loan-available').screen },
  { key: 'loan-webview', getComponent: unbuilt('loan-webview').screen },
  { key: 'live-chat', getComponent: unbuilt('live-chat').screen },
  { key: 'account-delete', getComponent: unbuilt('account-delete').screen },
  { key: 'complete-data-company', getComponent: () => CompleteData },
  { key: 'store-decoration', getComponent: unbuilt('store-decoration').screen },
  { key: 'image-editor', getComponent: unbuilt('image-editor').screen },
  { key: 'register-nib', getComponent: unbuilt('register-nib').screen },
  { key: 'register-nib-form', getComponent: unbuilt('register-nib-form').screen },
  { key: 'register-nib-detail', getComponent: unbuilt('register-nib-detail').screen },
  { key: 'feedback', getComponent: unbuilt('feedback').screen },
  { key: 'transaction-fee', getComponent: unbuilt('transaction-fee').screen },
  { key: 'transaction-fee-detail', getComponent: unbuilt('transaction-fee-detail').screen },
  {
    key: 'payment-qr',
    getComponent: unbuilt('payment-qr').screen,
    options: { gestureEnabled: false },
  },
  { key: 'loan-compare', getComponent: unbuilt('loan-compare').screen },
  { key: 'loan-compare-detail', getComponent: unbuilt('loan-compare-detail').screen },
  { key: 'loan-available-webview', getComponent: unbuilt('loan-available-webview').screen },
  { key: 'export-history', getComponent: unbuilt('export-history').screen },
  { key: 'notification', getComponent: unbuilt('notification').screen },
  { key: 'info-user', getComponent: unbuilt('info-user').screen },
  { key: 'form-bulk-transaction', getComponent: unbuilt('form-bulk-transaction').screen },
  { key: 'network-logger', getComponent: () => NetworkLoggerScreen },
  { key: 'operational-schedule', getComponent: unbuilt('operational-schedule').screen },
  { key: 'set-holiday-date', getComponent: unbuilt('set-holiday-date').screen },
  { key: 'income-balance-detail', getComponent: unbuilt('income-balance-detail').screen },
  { key: 'payment-status', getComponent: unbuilt('payment-status').screen },
  { key: 'payment-confirmation', getComponent: unbuilt('payment-confirmation').screen },
  { key: 'detailTransactionKasir', getComponent: unbuilt('detailTransactionKasir').screen },
  { key: 'previewStrukKasir', getComponent: unbuilt('previewStrukKasir').screen },
  { key: 'esign', getComponent: unbuilt('esign').screen },
  { key: 'choose-category', getComponent: unbuilt('choose-category').screen },
  { key: 'payment-period', getComponent: unbuilt('payment-period').screen },
  { key: 'tax-invoice', getComponent: unbuilt('tax-invoice').screen },
  { key: 'search-tax-invoice', getComponent: unbuilt('search-tax-invoice').screen },
  { key: 'template-chat', getComponent: unbuilt('template-chat').screen },
  { key: 'fund-disbursement', getComponent: unbuilt('fund-disbursement').screen },
];
