import { api, type Answer } from './http/api';
import type { ClosingSchedule, ClosingScheduleRequest } from './types/settings';

const CLOSING = '/seller/schedule/close';

export const getOperationalSchedule = (): Answer<ClosingSchedule> => api.get(CLOSING);

/** Closes the store from the first to the last day, or opens it again. */
export const postOperationalSchedule = (body: ClosingScheduleRequest): Answer =>
  api.post(CLOSING, body);
