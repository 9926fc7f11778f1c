// What most screens are made of comes with this file, before the first of them. Else the browser
// would get it in hundreds of pieces, one for each set of screens that share something.
import '../components/basic';
import '../components/featureModal';
import '../components/form';
import '../components/primitive';
import '../foundation/icons';
import '../foundation/illustrations';
import '../foundation/images';
// Has come before, as a rule, with much that the others need as well.
import './home';

export { ModalMain } from '../components/dialogs/ModalMain';
export { ModalTNC } from '../components/terms/ModalTNC';

/** The screens of each feature. In the browser each line is a file of its own. */
export const features = {
  orderDocuments: () => import('../features/orders/documents/screens'),
  sending: () => import('../features/orders/sending/screens'),
  products: () => import('../features/products/screens'),
  income: () => import('../features/income/screens'),
  account: () => import('../features/account/screens'),
  chat: () => import('../features/chat/screens'),
  cashier: () => import('../features/cashier/screens'),
  company: () => import('../features/company/screens'),
  completion: () => import('../features/completion/screens'),
  decoration: () => import('../features/decoration/screens'),
  disbursement: () => import('../features/disbursement/screens'),
  documents: () => import('../features/documents/screens'),
  esign: () => import('../features/esign/screens'),
  fees: () => import('../features/fees/screens'),
  financeRecords: () => import('../features/finance-records/screens'),
  funds: () => import('../features/funds/screens'),
  geolocation: () => import('../features/geolocation/screens'),
  help: () => import('../features/help/screens'),
  loans: () => import('../features/loans/screens'),
  nibRegistration: () => import('../features/nib-registration/screens'),
  notifications: () => import('../features/notifications/screens'),
  onboarding: () => import('../features/onboarding/screens'),
  orders: () => import('../features/orders/screens'),
  password: () => import('../features/password/screens'),
  paymentPeriod: () => import('../features/paymentPeriod/screens'),
  registers: () => import('../features/registers/screens'),
  reviews: () => import('../features/reviews/screens'),
  schedule: () => import('../features/schedule/screens'),
  shipping: () => import('../features/shipping/screens'),
  tax: () => import('../features/tax/screens'),
  previewDocument: () => import('../components/viewer/PreviewDocument'),
  fileViewer: () => import('../components/viewer/ScreenFileViewer'),
  networkLog: () => import('./networkLog/NetworkLoggerScreen'),
  gallery: () => import('./gallery/Gallery'),
};
