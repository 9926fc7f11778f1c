import { street } from '../../src/assets/drawings/street';
import { drawing } from './drawing';

// What shows before the sign-in. Apart from the other drawings: the first start loads these alone.

export { default as ImageNotif } from '../../src/assets/images/img-notif.png';
export const IlustrationFooter = drawing(() => street, 375, 130);
export const ImageFooterLoginNew = drawing(() => street, 375, 130);
