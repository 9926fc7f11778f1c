/*
 * Draws a titled checklist by running the password through a fixed list of patterns, one row per
 * pattern. It keeps no state and reports nothing back: each render tests the whole password again,
 * so the ticks follow whatever the parent passes in.
 */
import { Text, View } from 'react-native';
import { IconCheckCircleGreen } from '../../foundation/icons/common';
import { IconRadioInactive } from '../../foundation/icons/drawn';
import { makeStyles, row } from '../../foundation/theme';

/**
 * Paired with `names` by position, so a change of order or number here has to be made in every
 * caller's tuple too. `[^]` matches line breaks as well. "Abc12345" meets all four, "abc" only the
 * third. Without the g flag, `test` carries no position over to the next render.
 */
const TESTS = [/^[^]{8,}$/, /[A-Z]/, /[a-z]/, /\d/] as const;

type PasswordRulesProps = {
  password: string;
  title: string;
  /** What each rule is called: length, capital letter, small letter, digit. */
  names: readonly [string, string, string, string];
};

/** What a new password must have, ticked off as it is typed. */
export function PasswordRules({ password, title, names }: PasswordRulesProps) {
  const styles = useStyles();
  return (
    <View style={styles.rules}>
      <Text style={styles.title}>{title}</Text>
      {TESTS.map((test, index) => (
        <Rule key={index} text={names[index] ?? ''} isMet={test.test(password)} />
      ))}
    </View>
  );
}

function Rule({ text, isMet }: { text: string; isMet: boolean }) {
  const styles = useStyles();
  const Mark = isMet ? IconCheckCircleGreen : IconRadioInactive;
  return (
    <View
      style={styles.rule}
      role="checkbox"
      aria-checked={isMet}
      aria-label={text.trim()}
      aria-disabled
    >
      <Mark width={18} height={18} />
      <Text style={[styles.text, isMet && styles.met]}>{text}</Text>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  rules: { gap: 8, padding: 12, borderRadius: 8, backgroundColor: c.card },
  title: text.semiBold14,
  rule: { ...row, gap: 4 },
  text: { ...text.regular14, color: c.textInactive },
  met: { color: c.text },
}));
