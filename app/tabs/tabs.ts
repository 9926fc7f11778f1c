/*
 * Lists the tabs in order, each with its name, screen and icon, and leaves one out by platform.
 */
import type { TabParams } from '../../core/navigation/params';
import { IconHome, IconInbox, IconLoan, IconTransaction, IconUser } from '../../foundation/icons';
import { os } from '../../platform/app/os';

export type TabName = keyof TabParams;

export type Tab = {
  name: TabName;
  /** The name of the tab's screen in reports. */
  screen: string;
  Icon: typeof IconHome;
};

/**
 * Other code compares these names as text: 'Beranda' turns on the header in TabStack, and
 * 'Transaksi' picks the walkthrough button and a badge.
 */
const all: Tab[] = [
  { name: 'Beranda', screen: 'HomeStack', Icon: IconHome },
  { name: 'Transaksi', screen: 'TransactionStack', Icon: IconTransaction },
  { name: 'Pinjaman', screen: 'LoanStack', Icon: IconLoan },
  { name: 'Chat', screen: 'InboxStack', Icon: IconInbox },
  { name: 'Akun', screen: 'ProfileStack', Icon: IconUser },
];

/** Loans are offered on Android only. */
export const tabs = all.filter(({ name }) => os === 'android' || name !== 'Pinjaman');
