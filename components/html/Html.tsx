/*
 * Turns the tree from `parseHtml` into native views and texts. `Blocks` splits a list of nodes
 * into block elements and runs of inline content; `Block` draws the former and calls `Blocks`
 * again for its children, while `Line` draws each run as one `Text`. Views don't hand text styles
 * down, so the merged `look` travels along as a prop until it reaches a `Text`.
 */
import { Fragment, type ReactNode } from 'react';
import { Image, Text, View, type TextStyle } from 'react-native';
import { fonts, makeStyles, ubuntu } from '../../foundation/theme';
import { links } from '../../platform/web/links';
import { TextLink } from '../base/TextLink';
import { parseHtml, type HtmlNode, type HtmlTag } from './parseHtml';

type HtmlProps = {
  html: string | undefined;
  /** The look of plain text; headings and emphasis build on it. */
  textStyle?: TextStyle;
};

/** Renders a server's HTML text. Scripts, forms and frames in it are left out. */
export function Html({ html = '', textStyle }: HtmlProps) {
  const styles = useStyles();
  // `textStyle` is spread last and so wins over the theme's text style.
  return <Blocks nodes={parseHtml(html)} look={{ ...styles.text, ...textStyle }} />;
}

const BOLD: TextStyle = { fontFamily: ubuntu.bold };
const ITALIC: TextStyle = { fontStyle: 'italic' };

/**
 * A block's entry is merged over the inherited look. An inline tag's entry stands alone on a
 * nested `Text`, which inherits the rest from the one around it.
 */
const LOOKS: { [tag: string]: TextStyle } = {
  b: BOLD,
  strong: BOLD,
  th: BOLD,
  i: ITALIC,
  em: ITALIC,
  u: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  small: { fontSize: 12 },
  h1: { ...BOLD, fontSize: 22, lineHeight: 30, textAlign: 'left' },
  h2: { ...BOLD, fontSize: 18, lineHeight: 26, textAlign: 'left' },
  h3: { ...BOLD, fontSize: 16, lineHeight: 24, textAlign: 'left' },
  h4: { ...BOLD, textAlign: 'left' },
  h5: { ...BOLD, textAlign: 'left' },
  h6: { ...BOLD, textAlign: 'left' },
  center: { textAlign: 'center' },
};

/**
 * Names that get a view of their own. `hr` and `img` must be here, as only `Block` knows how to
 * draw them.
 */
const BLOCKS = new Set(
  'p div section article header footer main center blockquote pre ul ol li dl dt dd hr img figure table thead tbody tfoot tr th td h1 h2 h3 h4 h5 h6'.split(
    ' ',
  ),
);

const isTag = (node: HtmlNode): node is HtmlTag => typeof node !== 'string';
/**
 * An inline tag that holds a block counts as a block itself: in `<b><p>x</p></b>` the `b` becomes
 * a plain view, and its bold look passes down to the paragraph.
 */
const isBlock = (node: HtmlNode): node is HtmlTag =>
  isTag(node) && (BLOCKS.has(node.name) || node.children.some(isBlock));

type Part = { nodes: HtmlNode[]; look: TextStyle };

/** A column of blocks; the texts between them become paragraphs of their own. */
function Blocks({ nodes, look }: Part) {
  const parts: ReactNode[] = [];
  // Inline nodes gathered since the last block, not yet drawn.
  let line: HtmlNode[] = [];
  const endLine = () => {
    // Blanks between two blocks, such as the line break after `</h2>`, make no paragraph. A tag
    // always does, so a lone `<br>` still leaves an empty line.
    if (line.some((node) => isTag(node) || node.trim())) {
      parts.push(<Line key={parts.length} nodes={line} look={look} />);
    }
    line = [];
  };
  for (const node of nodes) {
    if (!isBlock(node)) line.push(node);
    else {
      endLine();
      parts.push(<Block key={parts.length} tag={node} look={{ ...look, ...LOOKS[node.name] }} />);
    }
  }
  // Text after the last block has no following block to end it.
  endLine();
  return <>{parts}</>;
}

function Block({ tag, look }: { tag: HtmlTag; look: TextStyle }) {
  const styles = useStyles();
  const inside = <Blocks nodes={tag.children} look={look} />;
  switch (tag.name) {
    case 'hr':
      return <View style={styles.rule} />;
    case 'img':
      // The parser sets `address` only for http(s), so a picture from any other source is left
      // out.
      if (!tag.address) return null;
      return <Image source={{ uri: tag.address }} resizeMode="contain" style={styles.picture} />;
    case 'ul':
    case 'ol':
      return <List tag={tag} look={look} />;
    case 'table':
      return <View style={styles.table}>{inside}</View>;
    case 'tr':
      return <View style={styles.row}>{inside}</View>;
    case 'td':
    case 'th':
      return <View style={styles.cell}>{inside}</View>;
    // No view of their own: their rows stack directly in the table.
    case 'thead':
    case 'tbody':
    case 'tfoot':
      return inside;
    case 'blockquote':
    case 'dd':
      return <View style={styles.indented}>{inside}</View>;
    // Paragraphs, headings and sections end up here, as do inline tags that hold blocks.
    default:
      return <View style={styles.block}>{inside}</View>;
  }
}

function List({ tag, look }: { tag: HtmlTag; look: TextStyle }) {
  const styles = useStyles();
  // Drops the blanks between items, which would otherwise be numbered too. With `start="3"` the
  // first two items read "3." and "4.".
  const items = tag.children.filter(isTag);
  return (
    <View style={styles.block}>
      {items.map((item, index) => (
        <View key={index} style={styles.item}>
          <Text style={[look, styles.marker]}>
            {tag.name === 'ol' ? `${(tag.start ?? 1) + index}.` : '•'}
          </Text>
          <View style={styles.itemText}>
            <Blocks nodes={item.children} look={look} />
          </View>
        </View>
      ))}
    </View>
  );
}

function Line({ nodes, look }: Part) {
  return <Text style={look}>{renderInline(nodes)}</Text>;
}

function renderInline(nodes: HtmlNode[]): ReactNode {
  return nodes.map((node, index) => {
    if (!isTag(node)) {
      // Line breaks and tabs of the source count as one blank: "Satu\r\n\t" becomes "Satu ".
      const text = node.replace(/\s+/g, ' ');
      return index === 0 ? text.trimStart() : text;
    }
    if (node.name === 'br') return '\n';
    const { name, address, children } = node;
    // A link without a usable address is shown as ordinary text.
    if (name !== 'a' || !address) {
      const look = LOOKS[name];
      const inside = renderInline(children);
      return look ? (
        <Text key={index} style={look}>
          {inside}
        </Text>
      ) : (
        <Fragment key={index}>{inside}</Fragment>
      );
    }
    return <Link key={index} address={address} nodes={children} />;
  });
}

/**
 * Its content goes through `renderInline` again, so emphasis inside a link is kept.
 */
function Link({ address, nodes }: { address: string; nodes: HtmlNode[] }) {
  const styles = useStyles();
  return (
    <TextLink style={styles.link} onPress={() => void links.open(address)}>
      {renderInline(nodes)}
    </TextLink>
  );
}

const FRAME = '#000000';

/**
 * A remote picture brings no size to the layout, hence the fixed ratio: 320 wide gives 180 high,
 * and `contain` fits the picture into it.
 */
const useStyles = makeStyles((c) => ({
  text: { ...fonts.p, lineHeight: 21, color: c.text },
  block: { marginBottom: 8 },
  indented: { marginBottom: 8, marginLeft: 16 },
  rule: { height: 1, marginVertical: 12, backgroundColor: c.border },
  picture: { width: '100%', aspectRatio: 16 / 9, marginVertical: 8 },
  item: { flexDirection: 'row', marginBottom: 4 },
  marker: { minWidth: 24, textAlign: 'left' },
  itemText: { flex: 1 },
  // Each cell draws the lines that its neighbours lack, so that all are framed once.
  table: { marginVertical: 8, borderTopWidth: 1, borderLeftWidth: 1, borderColor: FRAME },
  row: { flexDirection: 'row', borderBottomWidth: 1, borderColor: FRAME },
  cell: { flex: 1, padding: 6, borderRightWidth: 1, borderColor: FRAME },
  link: { color: c.secondary },
}));
