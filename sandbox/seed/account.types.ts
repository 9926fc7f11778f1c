import type { Money } from './money.types.ts';
import type { Order } from './order.types.ts';
import type { Product } from './products.ts';
import type { Tax } from './tax.ts';
import type { LegalityDocument, NotificationItem, Seller, UserData, UserProfile } from './types.ts';

/** Everything that belongs to one seller; each area keeps its records here. */
export type Account = Money & {
  /** What the profile request answers. */
  user: UserData & {
    _id: string;
    email: string;
    profile: UserProfile & { name: string };
    seller?: Company;
  };
  /** The person's photo: host and path. */
  avatar: string;
  /** Empty until the account is activated, and for accounts that sign in with Google. */
  password: string;
  active: boolean;
  /** Which of the current texts the seller has agreed to. */
  terms: { tnc: boolean; privacy: boolean };
  /** Has finished orders, and so a rating. */
  traded: boolean;
  /** Push tokens of the seller's phones. */
  devices: string[];
  documents: LegalityDocument[];
  notifications: NotificationItem[];
  products: Product[];
  orders: Order[];
  tax: Tax;
};

export type Company = Seller & { _id: string; name: string; status: number; flagging: string[] };
