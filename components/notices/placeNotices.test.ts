/*
 * Checks how far above the lower edge notices end, for a page, sheets and dialogs of various
 * heights.
 */
import { placeNotices } from './placeNotices';

/**
 * A notice of 56 needs 56 + 2 × 12 = 80 above a panel, so one that reaches past 740 - 40 - 80 =
 * 620 has no room over it.
 */
const room = { height: 740, top: 40, bottom: 24 };
const sheet = (height: number) => ({ height, isCentred: false });
const dialog = (height: number) => ({ height, isCentred: true });

test.each([
  ['on the page above the phone’s own bar', 0, undefined, 24],
  ['on the page above its buttons', 68, undefined, 68],
  ['above a sheet', 68, sheet(300), 300],
  ['above the buttons of a high sheet', 68, sheet(660), 68],
  ['above a dialog', 0, dialog(340), 540],
  ['above the buttons of a high dialog', 60, dialog(640), 110],
  ['at the upper edge, where the buttons aren’t known', 0, sheet(660), undefined],
])('notices are %s', (_, foot, panel, below) => {
  expect(placeNotices(room, 56, foot, panel)).toBe(below);
});
