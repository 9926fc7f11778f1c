import { Parser } from 'htmlparser2';

export type HtmlTag = {
  name: string;
  /** An http(s) address of a link or picture. */
  address?: string;
  start?: number;
  children: HtmlNode[];
};
export type HtmlNode = string | HtmlTag;

/** These are dropped with all they hold; any other tag that is unknown leaves its text. */
const DROPPED = new Set([
  'script',
  'style',
  'head',
  'title',
  'template',
  'noscript',
  'iframe',
  'object',
  'embed',
  'svg',
  'math',
  'textarea',
  'select',
]);

const ADDRESS: { [tag: string]: string } = { a: 'href', img: 'src' };

/**
 * Reads a server's HTML. Only names, texts and plain web addresses come through: whatever else it
 * holds can't run here.
 */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlTag = { name: '', children: [] };
  const open = [root];
  let dropped = 0;
  const parser = new Parser({
    onopentag(name, attributes) {
      if (dropped > 0 || DROPPED.has(name)) {
        dropped += 1;
        return;
      }
      const address = attributes[ADDRESS[name] ?? '']?.trim();
      const tag: HtmlTag = { name, children: [] };
      if (address && /^https?:\/\//i.test(address)) tag.address = address;
      if (name === 'ol') tag.start = Number(attributes.start) || 1;
      open.at(-1)?.children.push(tag);
      open.push(tag);
    },
    ontext(text) {
      if (dropped === 0) open.at(-1)?.children.push(text);
    },
    onclosetag() {
      if (dropped > 0) dropped -= 1;
      else open.pop();
    },
  });
  parser.end(html);
  return root.children;
}
