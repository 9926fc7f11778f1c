import { logo } from '../../src/assets/drawings/logo';
import { drawing } from './drawing';

/** Apart from the other drawings: the start shows this one alone. */
export const ImageLogoVorna = drawing(() => logo, 107, 60);
