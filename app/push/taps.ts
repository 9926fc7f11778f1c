import { nav, navigationRef, setCurrentParams } from '../../core/navigation/navigation';
import type { RouteKey, RouteParams } from '../../core/navigation/params';
import { analyticsLog } from '../../core/reporting/analytics';
import { selectToken } from '../../core/session/selectors';
import { ask } from '../../core/state/send';
import { appStore } from '../../core/state/storeReference';
import { noop } from '../../foundation/values';
import { NOTIFICATION } from '../../services/notification';
import { tabRoute } from '../routes';
import { mayTake } from './structuredParams';

/** What a push message carries. Any field may be missing, and most are texts. */
export type PushNotificationData = {
  route_mobile?: string;
  /** A JSON record. */
  route_params_mobile?: string;
  type?: string;
  invoice_number?: string;
  order_id?: string;
  id?: string;
  notification_type?: string;
  /** A chat's record, or its JSON text. Its address is the room's id. */
  channel?: { channel_url?: string } | string;
};

const TAP_DELAY = 500;
const ORDER_EVENTS = ['cancel-order', 'reupload-faktur', 'process-order', 'new-order'];

const targetOf = ({ invoice_number, order_id, id }: PushNotificationData) =>
  invoice_number || order_id || id || '';

function recordOf(value: unknown): Record<string, unknown> {
  try {
    const record: unknown = typeof value === 'string' ? JSON.parse(value) : value;
    return record && typeof record === 'object' && !Array.isArray(record) ? { ...record } : {};
  } catch {
    return {};
  }
}

/** Opens what a tapped notice is about. */
export function onNotificationNavigate(tap: { data?: PushNotificationData } | null | undefined) {
  // The tap may have started the app: its screens need a moment.
  setTimeout(() => {
    if (!tap || !selectToken(appStore().getState())) return;
    const { data } = tap;
    void handleUpdateNotificationHistory(data);
    if (handleDynamicNavigation(data) || handleNavigateToTrxDetail(data)) return;
    const { channel_url } = recordOf(data?.channel);
    if (channel_url) void openRoom(String(channel_url));
  }, TAP_DELAY);
}

const top = () => navigationRef.getRootState()?.routes.at(-1);

/** Opens a buyer's room, with the inbox below it unless the seller is busy on another screen. */
async function openRoom(roomId: string) {
  const { dispatch } = appStore();
  const before = top();
  const shown: RouteParams['inbox-chat'] = before?.name === 'inbox-chat' ? before.params : {};
  // He is there already, and may be about to send a product.
  if (shown?.item?.roomId === roomId) return;
  // It comes with the tabs: the app's start does without.
  const chat = await import('../../features/chat/actions').catch(noop);
  const room = chat && (await dispatch(chat.findInboxRoom(roomId)));
  const { key, name = '' } = top() ?? {};
  // On a slow line the seller may have gone on to something else. The start goes on by itself.
  if (key !== before?.key && !['gate', 'drawer'].includes(name)) return;
  if (name === 'drawer' || !room) nav.follow('drawer', { screen: 'Chat' });
  if (!room) return;
  void dispatch(chat.readUnreadMessage(roomId));
  nav.follow('inbox-chat', { item: room });
}

/** Tells the marketplace that the notice was seen. */
export async function handleUpdateNotificationHistory(data?: PushNotificationData): Promise<void> {
  const type = data?.type === 'new-order' ? 'new_order' : data?.notification_type;
  if (!data || !type) return;
  // The seller is on the way to the order: whether this works is nothing to tell.
  await ask(() => NOTIFICATION.putNotificationHistory(targetOf(data), { type }));
}

/** Opens the screen that the message names; false when it names none. */
export function handleDynamicNavigation(data?: PushNotificationData): boolean {
  const screen = data?.route_mobile;
  if (!screen) return false;
  // A value of null is a missing one to the screens, and so takes the place of one given before.
  const given = Object.entries(recordOf(data.route_params_mobile))
    .map(([name, value]) => [name, value ?? undefined] as const)
    .filter(([name, value]) => mayTake(screen, name, value));
  const params = Object.fromEntries(given);
  if (Object.hasOwn(tabRoute, screen)) {
    nav.follow('drawer', { screen, params } as never);
  } else if (navigationRef.getCurrentRoute()?.name === screen) {
    setCurrentParams({ ...params, isSameScreen: true });
  } else {
    // The name comes from outside: one that no screen has opens nothing.
    nav.follow(screen as RouteKey, { ...params, notificationData: data } as never);
  }
  return true;
}

/** Opens the order of an order's message; false for any other message. */
export function handleNavigateToTrxDetail(data?: PushNotificationData): boolean {
  if (!data?.type || !ORDER_EVENTS.includes(data.type)) return false;
  const isSameScreen = navigationRef.getCurrentRoute()?.name === 'detailTransaction';
  const params = { transaction_id: targetOf(data), isSameScreen };
  if (isSameScreen) setCurrentParams(params);
  else nav.follow('detailTransaction', params);
  if (data.type === 'cancel-order') analyticsLog('notif_mobile_order_cancel_order');
  return true;
}
