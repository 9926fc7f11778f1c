import { config } from '../../platform/app/config';
import { links } from '../../platform/web/links';

type Content = { message: string; url: string };

const code = encodeURIComponent;
const whole = ({ message, url }: Content) => code([message, url].filter(Boolean).join(' '));

/** Where each app takes a text that is to be shared. */
const ADDRESSES = {
  facebook: ({ message, url }: Content) =>
    `https://www.facebook.com/sharer/sharer.php?u=${code(url)}&quote=${code(message)}`,
  twitter: (content: Content) => `https://twitter.com/intent/tweet?text=${whole(content)}`,
  telegram: ({ message, url }: Content) =>
    `https://t.me/share/url?url=${code(url)}&text=${code(message)}`,
  email: (content: Content) => `mailto:?subject=${code('Share via')}&body=${whole(content)}`,
};

export type ShareTarget = keyof typeof ADDRESSES | 'whatsapp';

/** Opens the app with the text. Whether the seller then sends it is not known. */
export async function shareTo(target: ShareTarget, content: Content) {
  if (target !== 'whatsapp') {
    await links.open(ADDRESSES[target](content));
  } else if (!(await links.open(`whatsapp://send?text=${whole(content)}`))) {
    await links.open(`${config('WHATSAPP_WEB_URL')}/send/?text=${whole(content)}`);
  }
}
