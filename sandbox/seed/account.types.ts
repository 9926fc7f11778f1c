import type { Order } from './order.types.ts';
import type { Product } from './products.ts';
import type * as records from './records.ts';
import type { Seller, UserData, UserProfile } from './types.ts';

export type Company = Seller & { _id: string; name: string; status: number; flagging: string[] };

/** What a shop in full trade has beside its company; other records follow from it. */
export type Trade = { company: Company; products: Product[]; orders: Order[] };

type Records = { [Name in keyof typeof records]: ReturnType<(typeof records)[Name]> };

/** Everything that belongs to one seller; what the areas keep is in `records.ts`. */
export type Account = Records & {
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
  /** Push tokens of the seller's phones. */
  devices: string[];
  products: Product[];
  orders: Order[];
};
