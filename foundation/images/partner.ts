import { partner } from '../../src/assets/drawings/partner';
import { drawing } from './drawing';

/** Apart from the other drawings: the login does without. */
export const ImageLogoBumn = drawing(() => partner, 107, 60);
