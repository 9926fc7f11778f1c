/**
 * Makes a press area a real link to a page beside the app, which also opens in browsers that open
 * none by script. Nothing on a phone, whose web views show every page.
 */
export const realLink = (address: string): object | undefined => ({
  role: 'link',
  href: address,
  hrefAttrs: { target: '_blank', rel: 'noopener' },
});
