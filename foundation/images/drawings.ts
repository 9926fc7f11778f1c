/*
 * Turns drawing texts into view components through `drawing`, which takes the text as a function
 * and the drawing's own width and height.
 */
import { categoryEmpty } from '../../src/assets/drawings/categoryEmpty';
import { eFaktur } from '../../src/assets/drawings/eFaktur';
import { mail } from '../../src/assets/drawings/mail';
import { paidStamp } from '../../src/assets/drawings/paidStamp';
import { photoSlot } from '../../src/assets/drawings/photoSlot';
import { portrait } from '../../src/assets/drawings/portrait';
import { drawing } from './drawing';

export const CategoryEmpty = drawing(() => categoryEmpty, 240, 240);
export const DefaultProfile = drawing(() => portrait, 75, 75);
export const ImageEFaktur = drawing(() => eFaktur, 107, 60);
export const ImageInit = drawing(() => photoSlot, 24, 24);
/**
 * The two numbers also set the proportions: given only a width of 150, it becomes 150 * 180 / 300
 * = 90 high.
 */
export const ImageMail = drawing(() => mail, 300, 180);
export const PaidLogo = drawing(() => paidStamp, 70, 70);
