/*
 * Styles from the theme shared by the detail cards; `raised` is laid over `card` to add elevation.
 */
import { makeStyles } from '../../../foundation/theme';

export const useCardStyles = makeStyles((c, text, card) => ({
  card: { ...card, gap: 12, padding: 16 },
  raised: { elevation: c.elevationLow },
  badges: { alignItems: 'flex-start', gap: 8 },
  title: text.bold14,
  text: text.regular14,
  section: { gap: 12 },
  line: { height: 1, backgroundColor: c.border },
}));
