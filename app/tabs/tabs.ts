import type { RouteProp } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { TabParams } from '../../core/navigation/params';
import { Home } from '../../features/dashboard/HomeScreen';
import { IconHome, IconInbox, IconLoan, IconTransaction, IconUser } from '../../foundation/icons';
import { os } from '../../platform/os';
import { unbuilt } from '../unbuilt';

export type TabName = keyof TabParams;
type TabProps<Tab extends TabName> = { route: RouteProp<TabParams, Tab> };

type Tabs = {
  [Tab in TabName]: {
    name: Tab;
    /** The name of the tab's screen in reports. */
    screen: string;
    Icon: typeof IconHome;
    getComponent: () => (props: TabProps<Tab>) => ReactNode;
  };
};

export type Tab = Tabs[TabName];

const all: Tab[] = [
  {
    name: 'Beranda',
    screen: 'HomeStack',
    Icon: IconHome,
    getComponent: () => Home,
  },
  {
    name: 'Transaksi',
    screen: 'TransactionStack',
    Icon: IconTransaction,
    getComponent: unbuilt('tab Transaksi').screen,
  },
  {
    name: 'Pinjaman',
    screen: 'LoanStack',
    Icon: IconLoan,
    getComponent: unbuilt('tab Pinjaman').screen,
  },
  {
    name: 'Chat',
    screen: 'InboxStack',
    Icon: IconInbox,
    getComponent: unbuilt('tab Chat').screen,
  },
  {
    name: 'Akun',
    screen: 'ProfileStack',
    Icon: IconUser,
    getComponent: unbuilt('tab Akun').screen,
  },
];

/** Loans are offered on Android only. */
export const tabs = all.filter(({ name }) => os === 'android' || name !== 'Pinjaman');
