import { isTestBuild } from '../app/config';

type Report = {
  to: 'analytics' | 'crash' | 'errors' | 'productAnalytics';
  name: string;
  data?: unknown;
};

const KEPT = 500;

/** What a browser reports goes nowhere: the last reports stay here, newest last, to be looked at. */
export const reports: Report[] = [];

export function keepReport(to: Report['to'], name: string, data?: unknown) {
  reports.push({ to, name, data });
  if (reports.length > KEPT) reports.shift();
}

// Browser tests read the list off the page.
if (isTestBuild) Object.assign(globalThis, { reports });
