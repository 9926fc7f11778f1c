/*
 * Opens the contact sheet of the flow and remembers the subject for the mail that can be sent from
 * it.
 */
import { useState } from 'react';
import { config } from '../../platform/app/config';
import { links } from '../../platform/web/links';
import type { IncomeFlow } from './types';

/** Reaching customer service about a withdrawal that has failed. */
export function useContact(flow: IncomeFlow) {
  const [subject, setSubject] = useState('');
  // Both ways in pass here, so the subject is replaced each time and the mail can't carry an
  // earlier one.
  const open = (about: string, pause?: number) => {
    setSubject(about);
    flow.show('contact', pause);
  };
  return {
    onPressCallCs: () => open('Tarik Saldo Gagal', 600),
    onPressCallCsRefund: (id: string) => open(`Gagal Refund - [${id}]`),
    onPressCallEmail: () => void links.mail(config('SUPPORT_EMAIL'), { subject }),
  };
}
