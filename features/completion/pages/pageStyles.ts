import { makeStyles, openSans } from '../../../foundation/theme';

/** What both pages of the wizard are made of. */
export const usePageStyles = makeStyles((c) => ({
  page: { gap: 16 },
  group: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  half: { flex: 1 },
  // Beside the ring of its choice.
  date: { flexGrow: 1, flexShrink: 1, flexBasis: '90%' },
  heading: { fontFamily: openSans.bold, fontSize: 16, color: c.text },
  subheading: { fontFamily: openSans.bold, fontSize: 14, color: c.text },
  text: { fontFamily: openSans.regular, fontSize: 14, lineHeight: 21, color: c.text },
  rule: { height: 8, marginHorizontal: -16, backgroundColor: c.card },
  divider: { height: 1, backgroundColor: c.border },
}));
