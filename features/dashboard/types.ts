import type { FetchStatus, RequestRecord } from '../../core/state/requestState';
import type {
  DashboardBanner,
  LoanEvaluation,
  SellerRating,
  SummaryFinancing,
  SummaryRating,
} from '../../services/types/dashboard';
import type { DocumentCheck } from '../../services/types/document';
import type { TncStatus } from '../../services/types/terms';

/** Which walkthroughs show or are done, until the app restarts. Other keys may be added. */
type DashboardWalkthrough = Record<string, boolean> & {
  notifDashboard: boolean;
  newOrderTab: boolean;
  newOrderDashboard: boolean;
  acceptOrderConfirm: boolean;
  sentOrderConfirm: boolean;
  sentOrderCourier: boolean;
  acceptOrder: boolean;
  sentOrder: boolean;
  shipmentRpmInactive: boolean;
  shipmentRpmActive: boolean;
};

/** The flags at the top are shared: they are of the request that ended last. */
export type DashboardState = FetchStatus & {
  message: string;
  trigger: string;
  data: unknown;
  notification: unknown;
  notificationMessage: string;
  /** Unread notifications; null until they are first counted. */
  notifCount: number | null;
  tnc: RequestRecord<TncStatus>;
  cmsLeftBanner: DashboardBanner[] | null;
  cmsRightBanner: DashboardBanner[] | null;
  rightCmsBannerActive: boolean;
  walkthrough: DashboardWalkthrough;
  /** The tax number was given through a gate that asked for it, and the profile lacks it yet. */
  isNpwpUpdated: boolean;
  document: RequestRecord<DocumentCheck>;
  summaryFinancing: RequestRecord<SummaryFinancing>;
  evaluationLoan: RequestRecord<LoanEvaluation>;
  ratingSeller: RequestRecord<SellerRating>;
  summaryRating: RequestRecord<SummaryRating>;
};
