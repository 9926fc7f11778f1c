/** The records that the app and this server share. */
export type {
  CmsBanner,
  DashboardInfo,
  LoanEvaluation,
  SellerRating,
  SummaryFinancing,
} from '../../services/types/dashboard.ts';
export type {
  DocumentCheck,
  DocumentValues,
  LegalityDocument,
  LegalityDocumentType,
  NibEntry,
} from '../../services/types/document.ts';
export type { Area } from '../../services/types/master.ts';
export type { NotificationItem } from '../../services/types/notification.ts';
export type { Named } from '../../services/types/shared.ts';
export type { Seller, UserData, UserProfile } from '../../services/types/user.ts';
