/*
 * Lays out the financing terms as one column: the opening paragraphs, then the numbered sections
 * with their items and sub-items. The wording comes from the constants in poTerms, and the numbers
 * are derived here from the positions in those lists. Text other than headings and marks ends up
 * in Runs, which picks out the words to be set in bold or italics.
 */
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { makeStyles, ubuntu } from '../../../foundation/theme';
import { PO_TERMS, PO_TERMS_OPENING } from './poTerms';

/**
 * Looked up by section index, so index 3 gives "IV". There are fourteen numerals for fourteen
 * sections; one more section would be headed "undefined." until a numeral is added.
 */
const NUMERALS = 'I II III IV V VI VII VIII IX X XI XII XIII XIV'.split(' ');

/** The terms of applying for PO financing. */
export function PoTerms() {
  const styles = useStyles();
  return (
    <View style={styles.document}>
      {PO_TERMS_OPENING.map((text) => (
        <Runs key={text} text={text} />
      ))}
      {PO_TERMS.map(({ title, lead, items = [] }, section) => (
        <View key={title} style={styles.section}>
          <Text role="heading" style={styles.heading}>{`${NUMERALS[section]}. ${title}`}</Text>
          {lead !== undefined && <Runs text={lead} />}
          {items.map((item, index) => {
            const { text, parts } = typeof item === 'string' ? { text: item, parts: [] } : item;
            // The item and its parts form one flat array, so their texts must differ from each
            // other to serve as keys. The marks could not, since bullets repeat.
            return [
              <Row key={text} mark={`${index + 1}.`} text={text} style={styles.item} />,
              ...parts.map(([mark, part]) => (
                <Row key={part} mark={mark} text={part} style={styles.part} isPart />
              )),
            ];
          })}
        </View>
      ))}
    </View>
  );
}

type RowProps = { mark: string; text: string; style: StyleProp<ViewStyle>; isPart?: boolean };

function Row({ mark, text, style, isPart = false }: RowProps) {
  const styles = useStyles();
  return (
    <View style={[styles.row, style]}>
      <Text style={[styles.text, styles.mark, isPart && styles.partMark]}>{mark}</Text>
      <View style={styles.content}>
        <Runs text={text} />
      </View>
    </View>
  );
}

/** Defined terms, and words that are foreign in the text. */
const SET_APART =
  /(\*\*.+?\*\*|\b(?:platform|merchant|seller|assessment|bluetooth|local storage|handphone)\b)/i;

/** One text with its bold and italic words. */
function Runs({ text }: { text: string }) {
  const styles = useStyles();
  return (
    <Text style={styles.text}>
      {text.split(SET_APART).map((run, index) => {
        // Splitting on a pattern with one capturing group puts the matches at the odd indexes.
        // "**Pengguna** adalah merchant" gives "", "**Pengguna**", " adalah ", "merchant", "". A
        // second capturing group in the pattern would break this alternation.
        if (index % 2 === 0) return run;
        // Undefined for a foreign word, which then keeps its text and gets the italic style.
        const term = run.match(/^\*\*(.+)\*\*$/)?.[1];
        return (
          <Text key={index} style={term ? styles.term : styles.foreign}>
            {term ?? run}
          </Text>
        );
      })}
    </Text>
  );
}

const useStyles = makeStyles((c) => {
  const plain = { fontFamily: ubuntu.regular, fontSize: 14, color: c.text } as const;
  const medium = { ...plain, fontFamily: ubuntu.medium };
  return {
    document: { gap: 12 },
    section: { gap: 8 },
    heading: { ...medium, marginTop: 8 },
    text: { ...plain, lineHeight: 20, textAlign: 'justify' },
    foreign: { ...plain, fontStyle: 'italic' },
    term: medium,
    row: { flexDirection: 'row' },
    item: { paddingLeft: 10 },
    part: { paddingLeft: 40 },
    mark: { width: '8%', textAlign: 'left' },
    partMark: { width: '5%' },
    content: { flex: 1 },
  };
});
