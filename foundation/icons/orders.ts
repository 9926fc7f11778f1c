/*
 * Pairs Lucide glyphs with a colour, size and fill for the signs of orders, payments and delivery.
 * Each glyph reaches `icon` inside a function, while its options are worked out at once when the
 * module loads, so the palette colours and `large` must stand above the first export that uses
 * them. Signs of an order's state mostly go through `large` and so share one size; the plainer
 * ones give fewer options or none and leave the rest to `icon`.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import BadgePercent from 'lucide-react-native/icons/badge-percent';
import Banknote from 'lucide-react-native/icons/banknote';
import BriefcaseBusiness from 'lucide-react-native/icons/briefcase-business';
import CalendarX from 'lucide-react-native/icons/calendar-x';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import FileBadge from 'lucide-react-native/icons/file-badge';
import FileCheck from 'lucide-react-native/icons/file-check';
import FilePenLine from 'lucide-react-native/icons/file-pen-line';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import Hourglass from 'lucide-react-native/icons/hourglass';
import Package from 'lucide-react-native/icons/package';
import PackageCheck from 'lucide-react-native/icons/package-check';
import PackageMinus from 'lucide-react-native/icons/package-minus';
import PackageOpen from 'lucide-react-native/icons/package-open';
import PackageSearch from 'lucide-react-native/icons/package-search';
import PackageX from 'lucide-react-native/icons/package-x';
import QrCode from 'lucide-react-native/icons/qr-code';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import TicketPercent from 'lucide-react-native/icons/ticket-percent';
import Truck from 'lucide-react-native/icons/truck';
import Wallet from 'lucide-react-native/icons/wallet';
import { palettes } from '../theme/palettes';
import { icon } from './icon';

/**
 * Read once from the default palette, so the options below hold fixed colour values, not a link to
 * the palette in use.
 */
const { tertiary, secondary, danger, success500, container } = palettes.default;

// Orders, money and dispatch.

/** An order's state. */
const large = (color: string, fill = 0.12) => ({ size: 28, color, fill });

export const IconBox = icon(() => Package);
/**
 * `large(tertiary)` gives { size: 28, color: tertiary, fill: 0.12 }; a change in `large` reaches
 * every sign that is built with it.
 */
export const IconBoxTime = icon(() => PackageSearch, large(tertiary));
export const IconBoxTimeOrder = icon(() => PackageOpen, large(secondary));
export const IconNewOrder = icon(() => PackageCheck, large(secondary));
export const IconSentOrder = icon(() => Truck, large(secondary));
/**
 * The second argument replaces the usual fill of 0.12, so the three signs in the danger colour get
 * { size: 28, color: danger, fill: 0.1 }.
 */
export const IconCancelOrder = icon(() => PackageX, large(danger, 0.1));
export const IconCancelOrderAuto = icon(() => CalendarX, large(danger, 0.1));
export const IconRejectOrder = icon(() => PackageMinus, large(danger, 0.1));
export const IconOrderDone = icon(() => CircleCheck, large(success500));
export const IconRejectInvoice = icon(() => ReceiptText, large(tertiary));
export const IconPaymentVerified = icon(() => BadgeCheck, large(success500));
export const IconWaitingPayment = icon(() => Hourglass, large(tertiary));
export const IconRequestChangeOrder = icon(() => FilePenLine, large(tertiary));
export const IconChangeOrderReject = icon(() => FileCheck, large(secondary));
export const IconTaskSquare = icon(() => ClipboardList, large(tertiary));
/**
 * The same glyph as `IconSentOrder`, but without options: size, colour and fill are those that
 * `icon` falls back on.
 */
export const IconDelivery = icon(() => Truck);
export const IconPickup = icon(() => PackageOpen);
export const IconShoppingBag = icon(() => ShoppingBag);
export const IconShoppingBagWhite = icon(() => ShoppingBag, { color: container });
/**
 * Colour and fill equal those of `large(secondary)`, but no size is given, so this one does not
 * follow the 28 of the order states.
 */
export const IconJasa = icon(() => BriefcaseBusiness, { color: secondary, fill: 0.12 });
export const IconDiscount = icon(() => BadgePercent, { color: secondary, fill: 0.12 });
export const IconCertificate = icon(() => FileBadge, { color: secondary });
export const IconMoney = icon(() => Banknote);
export const IconWallet = icon(() => Wallet, { color: secondary });
/**
 * Differs from `IconWallet` by the fill alone; glyph and colour must change in both to keep them a
 * pair.
 */
export const IconWalletPrimary = icon(() => Wallet, { color: secondary, fill: 0.12 });
export const IconEmptyWalletPrimary = icon(() => HandCoins, { color: secondary, fill: 0.12 });
export const IconQris = icon(() => QrCode);
export const IconTicket = icon(() => TicketPercent);
