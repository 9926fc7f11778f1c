import { getLabelWeight } from '../../../foundation/text';

/** For a unit that the seller names. */
export const OTHER_UNIT = 'lainnya';

/** What stock is counted in: goods, and services. */
export const unitStockStuffKey = ['pcs', 'pack', 'box', OTHER_UNIT];
export const unitStockServiceKey = ['pcs', 'pack', 'box', 'hari', 'jam', OTHER_UNIT];

export const unitStockStuff = unitStockStuffKey.map((value) => ({ value, label: value }));

export const weightUnits = ['kg', 'gram'].map((value) => ({ value, label: getLabelWeight(value) }));
