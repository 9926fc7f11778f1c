import { analytics } from '../../platform/reporting/analytics';
import { productAnalytics } from '../../platform/reporting/productAnalytics';
import type { EventParams } from '../../platform/reporting/reporting.types';
import { storage } from '../../platform/storage/storage';
import { showAlert } from '../../platform/views/alert';
import { apiConfig } from '../../services/http/api';
import type { UserData } from '../../services/types/user';
import { FEATURE_FLAG } from '../flags/featureFlag';
import { appStore } from '../state/storeReference';
import { describeUser, quietly } from './quietly';

const LAST_VISIT = 'lastVisitTimestamp';
const VISIT_PAUSE_MS = 1800000;

export function onAnalyticsSignIn(user?: UserData | null): Promise<void> {
  return quietly(() => {
    const params = { ...describeUser(user), api_base_url: apiConfig.BASE_URL };
    return Promise.all([analytics.setUser(params.id), analytics.event('login', params)]);
  });
}

export function analyticsLogScreenView(screenClass: string, screenName: string): Promise<void> {
  return quietly(() => analytics.screen(screenClass, screenName));
}

/** The service takes names of up to 40 letters, digits and underscores. */
function eventName(name: string | undefined): string {
  return (name ?? '')
    .toLowerCase()
    .replaceAll('-', 'min_')
    .replaceAll(' ', '_')
    .replaceAll('&', 'n')
    .replaceAll(/[^a-z0-9_\s]/g, '')
    .slice(0, 40);
}

function alertEvent(name: string, params: EventParams) {
  const text = ` Event Name: ${name} \nEvent Params: ${JSON.stringify(params)}`;
  setTimeout(() => showAlert(text, 'Analytics Logging'), 600);
}

/** Logs an event of the signed-in seller. */
export function analyticsLog(name: string | undefined, params: EventParams = {}) {
  void quietly(() => {
    const seller = appStore().getState().core.userData.seller;
    // A copy: a record that the caller keeps must not carry this seller into the next session.
    const all = { ...params };
    if (seller?._id && !all.seller_id) all.seller_id = seller._id;
    if (seller?.name && !all.seller_name) all.seller_name = seller.name;
    if (FEATURE_FLAG.ALERT_ANALYTIC) alertEvent(eventName(name), all);
    return analytics.event(eventName(name), all);
  });
}

/** The events of the shipment subscription. */
export function analyticsShipSubs(name: string) {
  analyticsLog(`P3_${name}`);
}

export function analyticsResponeAPI(name: string, code: unknown, message: unknown) {
  const params = { code, message };
  if (FEATURE_FLAG.TRACKER_API) void quietly(() => analytics.event(name, params));
  if (FEATURE_FLAG.ALERT_ANALYTIC_API_RESPONSE) alertEvent(name, params);
}

export function analyticsTrack(name: string, properties: EventParams = {}) {
  void quietly(() => productAnalytics.track(name, properties));
}

/** Tracks a visit, whatever its page, unless one was tracked in the last half hour. */
export function analyticsPageView(name: string, properties: EventParams = {}): Promise<void> {
  return quietly(async () => {
    const now = Date.now();
    const sinceLast = now - Number((await storage.get(LAST_VISIT)) ?? Number.NaN);
    // A time that can't be read or lies ahead, after the clock was set back, counts as none.
    if (sinceLast >= 0 && sinceLast < VISIT_PAUSE_MS) return;
    await productAnalytics.track(name, properties);
    await storage.set(LAST_VISIT, String(now));
  });
}
