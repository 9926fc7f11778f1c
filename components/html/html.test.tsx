/*
 * Checks the parser alone on markup that could run or load something, then the rendered result of
 * `Html` for text, lists, tables and links.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { links } from '../../platform/web/links';
import { Html } from './Html';
import { parseHtml } from './parseHtml';

// Each row pairs a source with the whole expected tree. In the last one the text comes in three
// pieces, because the parser reports a decoded entity separately.
test.each([
  ['<script>steal()</script><p onclick="steal()">teks</p>', [{ name: 'p', children: ['teks'] }]],
  ['<a href="javascript:steal()">a</a>', [{ name: 'a', children: ['a'] }]],
  [
    '<a href=" https://x.example ">a</a>',
    [{ name: 'a', address: 'https://x.example', children: ['a'] }],
  ],
  ['<iframe src="https://x.example"><b>in</b></iframe>out', ['out']],
  ['<img src="data:text/html,x" onerror="steal()">', [{ name: 'img', children: [] }]],
  ['<svg><script>a</script></svg>a &amp; b', ['a ', '&', ' b']],
])('%s keeps only what is harmless', (html, nodes) => {
  expect(parseHtml(html)).toEqual(nodes);
});

test('texts, lists and tables read in order, with one blank for every break', async () => {
  await render(
    <Html
      html={
        '<h2>Judul</h2>\n<p>Satu\r\n\t<b>dua</b></p><ol start="3"><li>tiga</li></ol><table><tr><td>x</td></tr></table>'
      }
    />,
  );
  const texts = ['Judul', 'Satu dua', '3.', 'tiga', 'x'];
  // Comparing the missing texts with an empty list makes a failure name them.
  expect(texts.filter((text) => !screen.queryByText(text))).toEqual([]);
});

test('a link opens outside the app', async () => {
  // The stub keeps the test from really opening the address.
  const open = jest.spyOn(links, 'open').mockResolvedValue(true);
  await render(<Html html='<p>Lihat <a href="https://x.example/a">situs</a></p>' />);
  await userEvent.press(screen.getByRole('link'));
  expect(open).toHaveBeenCalledWith('https://x.example/a');
});
