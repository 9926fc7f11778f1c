import { makeStyles } from '../../../foundation/theme';

/** What both pages of the wizard are made of. */
export const usePageStyles = makeStyles((c, text) => ({
  page: { gap: 16 },
  group: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  half: { flex: 1 },
  date: { flex: 1 },
  heading: text.bold16,
  subheading: text.bold14,
  text: { ...text.regular14, lineHeight: 21 },
  rule: { height: 8, marginHorizontal: -16, backgroundColor: c.card },
  divider: { height: 1, backgroundColor: c.border },
}));
