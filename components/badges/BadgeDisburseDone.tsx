/*
 * Shows a title and a line of text with a close button, and takes itself away when that is
 * pressed. The parent isn't told, and nothing is stored.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { IconClose } from '../../foundation/icons';
import { makeStyles, openSans } from '../../foundation/theme';
import { ButtonIcon } from '../buttons/ButtonIcon';

/**
 * `accountNumber` follows `description` with nothing in between, so the description has to end in
 * its own space: "ke rekening " and "123" read "ke rekening 123".
 */
type BadgeDisburseDoneProps = { title: string; description: string; accountNumber?: string };

/** An order's income has been paid out. Closed, it stays away for as long as its page is open. */
export function BadgeDisburseDone(props: BadgeDisburseDoneProps) {
  const styles = useStyles();
  // New props don't bring a closed box back; only a remount does.
  const [isClosed, setClosed] = useState(false);
  // Comes after the hooks, which React needs to run in the same order on every render.
  if (isClosed) return null;
  return (
    <View style={styles.box}>
      <View style={styles.texts}>
        <Text style={styles.title}>{props.title}</Text>
        <Text style={styles.text}>
          {props.description}
          <Text style={styles.bold}>{props.accountNumber}</Text>
        </Text>
      </View>
      <ButtonIcon
        icon={<IconClose width={16} height={16} />}
        onPress={() => setClosed(true)}
        label="Tutup"
      />
    </View>
  );
}

const useStyles = makeStyles((c, text, card) => ({
  box: { ...card, flexDirection: 'row', gap: 12, padding: 12, backgroundColor: c.successAccent },
  texts: { flex: 1, gap: 4 },
  title: text.bold14,
  text: { ...text.regular12, lineHeight: 18 },
  bold: { fontFamily: openSans.bold },
}));
