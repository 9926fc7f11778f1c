/*
 * Gathers the finished pictures into tables that map a name to its SVG markup, whatever ending the
 * file name has. Most entries are a composed scene: a main object, with a small companion or a
 * seal beside it, on a tint and form that `scene` is given. The rest come ready from the modules
 * for grounds, samples, goods and papers, or are made here by `wordmark`, `partnerMark` and `svg`.
 * Everything is drawn while the module loads, so the sizes and the two short helpers must be
 * defined above the tables.
 */
import { banners } from './banners.ts';
import { colours } from './colours.ts';
import { goods } from './goods.ts';
import * as grounds from './grounds.ts';
import { logos } from './logos.ts';
import { papers } from './papers.ts';
import { partnerMark } from './partners.ts';
import * as samples from './samples.ts';
import { drawing, scene, svg, type Scene, type Size } from './scene.ts';
import { stock } from './stock.ts';
import { logo, wordmark } from './type.ts';

/** The flat drawings call it so. */
const LENS = 'magnifying-glass-tilted-left';

/**
 * The usual size for scenes, in the proportion 5 to 3. It reaches the pictures only through
 * `wide`, so a change here alters every scene made by that helper in all the tables at once, and
 * none of those that give `scene` a size of their own, such as the wastebasket at 212 by 210.
 */
const WIDE: Size = [300, 180];
/**
 * As wide as `WIDE` but 30 lower, in the proportion 2 to 1. The file name does not tell which of
 * the two applies: the bubble with its reply is low as `chat-empty.png` and wide as
 * `illustration-chat.png`, so compare the helper when moving an entry from one table to another.
 */
const LOW: Size = [300, 150];
/**
 * Used for the empty loan list alone. The other square scenes write out their own measures, 300 by
 * 300 for `no-results.png` and 240 by 240 for `categoryEmpty`, and do not follow this one.
 */
const SQUARE: Size = [200, 200];
/**
 * For the marks that `wordmark` draws in `images`; the constant of the same name beside the bank
 * logos is 130 by 40. `partnerMark` takes no size and draws on 120 by 60, so the logos within
 * `images` have two proportions, 5 to 2 and 2 to 1. Two names, `logo-mandiri.png` and
 * `logo-qris.png`, occur both in `images` and in `logos` with different pictures. The tables must
 * therefore stay apart: merging them would lose one of each pair.
 */
const LOGO: Size = [150, 60];

/**
 * Leaves an entry to say only what differs: the main object and, if wanted, a small one, a seal, a
 * tint or a form. What is left out is not set here but left to `scene`. The spread comes last and
 * would win over `main`, which is why the type leaves that key out. `main` is any string, so the
 * compiler does not catch a misspelt drawing name. In the tables below an entry has a small object
 * or a seal, never both; `mail` has neither.
 */
const wide = (main: string, more: Omit<Scene, 'main'> = {}) => scene(WIDE, { main, ...more });
/**
 * Works like `wide` on the lower ground. Both are constants holding functions, so unlike function
 * declarations they cannot be called above their own line, and the tables call them as soon as
 * they are reached.
 */
const low = (main: string, more: Omit<Scene, 'main'> = {}) => scene(LOW, { main, ...more });

/** File names and pictures of `src/assets/images`. */
export const images: Record<string, string> = {
  'img-avatar.png': samples.portrait('#D5EEF3'),
  'img_ava.png': samples.portrait('#FDE3C4'),
  'img-add-nsfp.png': samples.taxNumberForm([375, 441], false),
  'img-add-nsfp-bulk.png': samples.taxNumberForm([375, 528], true),
  'img-banner-1.png': samples.sample('package', '#EAF6F9'),
  'img-bg-loan.png': grounds.loanHeader,
  'img-bg-qris.png': samples.qrisFrame,
  'img-btn-mobile.png': samples.storeButtonsPhone,
  'img-btn-website.png': samples.storeButtonsWeb,
  'img-check-profile.png': wide('identification-card', { seal: 'done', tint: 'blue' }),
  'img-confirm-general.png': wide('clipboard', { seal: 'question', tint: 'blue', form: 1 }),
  'img-cta-dashboard.png': grounds.financingBanner,
  'img-default.png': samples.placeholder,
  'img-dum-chair.png': samples.sample('chair', '#FEF2E6'),
  'img-empty-certificate.png': grounds.taxPage,
  'img-example.png': samples.sample('laptop', '#EEF1F6'),
  'img-example-2.png': samples.sample('headphone', '#E8F2FF'),
  'img-exmpl.png': samples.sample('t-shirt', '#E5F0E9'),
  'img-filter-mobile.png': samples.storeFilterPhone,
  'img-general-success.png': low('clipboard', { seal: 'done', form: 1 }),
  'img-header-mobile.png': samples.storeHeaderPhone,
  'img-header-website.png': samples.storeHeaderWeb,
  'img_loan_available_bg.png': grounds.loanCard,
  'logo-card.png': wordmark(LOGO, 'VISA', colours.blue, 'Mastercard'),
  'logo-kki.png': wordmark(LOGO, 'KKI', colours.red, 'Kartu Kredit Indonesia'),
  'logo-koinworks.png': partnerMark({ name: 'Koinworks', colour: colours.orange, sign: 'coin' }),
  'logo-mandiri.png': partnerMark({ name: 'Mandiri', colour: colours.blue, sign: 'bank' }),
  'logo-pegadaian.png': partnerMark({ name: 'Pegadaian', colour: colours.green, sign: 'gem' }),
  'logo-pnm.png': partnerMark({ name: 'PNM', colour: colours.navy, sign: 'bars' }),
  'logo-pnms.png': partnerMark({
    name: 'PNM',
    below: 'Syariah',
    colour: colours.green,
    sign: 'sprout',
  }),
  'logo-qris.png': wordmark(LOGO, 'QRIS', colours.navy),
  'img-marker.png': svg(
    [80, 80],
    `<ellipse cx="40" cy="73" rx="13" ry="3.5" fill="${colours.navy}" opacity=".18"/>${drawing('pin', 4, 0, 72)}`,
  ),
  'img-myloan-empty.png': scene(SQUARE, { main: 'wallet', small: LENS }),
  'img-no-transaction.png': wide('receipt', { small: LENS, tint: 'blue' }),
  'img-non-whitelist.png': wide('open-file-folder', { small: 'locked', tint: 'orange', form: 1 }),
  'img-notif.png': low('page-facing-up', { small: 'bell', tint: 'blue', form: 2 }),
  'img-pofinance-approve.png': wide('banknotes', { seal: 'done', tint: 'green', form: 2 }),
  'img-pofinance-before.png': wide('card-index-dividers', { seal: 'caution', tint: 'orange' }),
  'img-pofinance-submission.png': wide('memo', { small: 'rupiah', tint: 'teal', form: 1 }),
  'img-pofinance-submitted.png': wide('card-index-dividers', {
    seal: 'wait',
    tint: 'blue',
    form: 1,
  }),
  'img-produk-empty.png': wide('shopping-bags', { small: 'red-heart', tint: 'red', form: 2 }),
  'img-rating-product.png': grounds.ratingBanner,
  'img-rating-seller.png': grounds.ratingCard,
  'img-register-nib.jpg': wide('office-building', { small: 'memo', tint: 'blue' }),
  'img-success-check.png': wide('shield', { seal: 'done', tint: 'green' }),
  'img-tab-mobile.png': samples.storeTabPhone,
  'img-tax-invoice.png': grounds.taxHeader,
  'img-trash.png': scene([212, 210], { main: 'wastebasket', seal: 'failed', tint: 'red' }),
  'img-whitelist-submit.png': scene([375, 160], { main: 'incoming-envelope', seal: 'done' }),
  'img-bumn.png': wordmark(LOGO, 'BUMN', colours.navy),
  'logo-sicepat.png': wordmark(LOGO, 'SiCepat', colours.red),
};

/** File names and pictures of `src/assets/illustrations`. */
export const illustrations: Record<string, string> = {
  'easybiz.png': wide('office-building', { small: 'rocket', tint: 'orange' }),
  'illus-document.png': wide('clipboard', { small: 'pencil', tint: 'blue' }),
  'illus-empty.png': wide('package', { small: LENS, tint: 'grey' }),
  'illus-general-empty-state.png': wide('delivery-truck', { small: LENS }),
  'illus-sorry.png': scene([183, 231], {
    main: 'pensive-face',
    small: 'folded-hands',
    tint: 'orange',
  }),
  'illustration-chat.png': wide('bubble', { small: 'reply' }),
  'illus-general-confirm.png': wide('clipboard', { seal: 'question' }),
  'illustration-general-document.png': wide('page-facing-up', {
    small: 'fountain-pen',
    tint: 'blue',
  }),
  'illus-general-error.png': wide('clipboard', { seal: 'failed', tint: 'red', form: 1 }),
  'illus-general-sorry.png': wide('pensive-face', { small: 'folded-hands', tint: 'orange' }),
  'illus-general-sorry-smile.png': wide('smiling-face-with-smiling-eyes', {
    small: 'folded-hands',
    form: 1,
  }),
  'illus-general-success.png': wide('page-facing-up', { seal: 'done', tint: 'green', form: 2 }),
  'illus-general-trash.png': wide('wastebasket', { small: 'page-facing-up', tint: 'red' }),
  'illus-general-warning.png': wide('page-facing-up', { seal: 'caution', tint: 'orange', form: 1 }),
  'ilustration-connection-error.png': wide('desktop-computer', {
    small: 'electric-plug',
    tint: 'red',
  }),
  'finish-complete.png': wide('shop', { small: 'party-popper', tint: 'green' }),
  'ilustration-gate.png': wide('shop', { small: 'gear' }),
  'no-results.png': scene([300, 300], { main: 'open-file-folder', small: LENS }),
  'ilustration-process.png': low('package', { small: 'hourglass-not-done', tint: 'orange' }),
  'Ilustration-unknown-document.png': wide('identification-card', {
    seal: 'question',
    tint: 'orange',
  }),
  'img-state-1.png': wide('shop', { small: 'shopping-bags' }),
  'img-state-2.png': wide('delivery-truck', { small: 'package', tint: 'orange', form: 1 }),
  'img-state-3.png': wide('wallet', { small: 'rupiah', tint: 'green', form: 2 }),
  'img-success.png': low('shopping-bags', { seal: 'done', tint: 'green' }),
  'justika.png': wide('balance-scale', { small: 'bubble', tint: 'blue', form: 1 }),
  'legal-aid.png': scene([262, 202], { main: 'balance-scale', small: 'handshake' }),
  'legal-intelligent-assistant.png': wide('robot', { small: 'bubble' }),
  'sad-face-color.png': svg([96, 96], drawing('pensive-face', 4, 4, 88)),
  'sla-process-order-example.png': samples.deadlineExample,
  'thumb-up-color.png': svg([96, 96], drawing('thumbs-up', 4, 4, 88)),
  'Union.png': grounds.wave,
  'email-register-modal.png': wide('incoming-envelope', { seal: 'done', form: 1 }),
  'forgot-password-modal.png': wide('envelope', { small: 'key', tint: 'orange' }),
};

/** The pictures of the public image store. */
export const remote: Record<string, string> = {
  'body-website.jpg': samples.storeBodyWeb,
  'chat-empty.png': low('bubble', { small: 'reply' }),
  'chat-search-empty.jpg': scene([160, 300], { main: 'bubble', small: LENS }),
  'header-website.jpg': samples.storeHeaderWeb,
  'ilustration-logout.jpg': scene([200, 208], {
    main: 'door',
    small: 'waving-hand',
    tint: 'orange',
  }),
  'modal-info-shipping.png': grounds.shippingBanner,
  'img-not-available.png': wide('ticket', { seal: 'failed', tint: 'grey' }),
  'empty-transaction.png': wide('credit-card', { small: 'hourglass-not-done', tint: 'blue' }),
  'general-empty-state.png': wide('open-file-folder', { small: LENS }),
  'general-error.jpg': wide('page-facing-up', { seal: 'failed', tint: 'red' }),
  'no-transaction.png': wide('receipt', { small: LENS, tint: 'blue' }),
  'pofinance-submitted.png': wide('card-index-dividers', { seal: 'wait', tint: 'blue', form: 1 }),
  'seller-success.jpg': wide('shop', { seal: 'done', tint: 'green' }),
  'transaction-error.png': wide('package', { seal: 'failed', tint: 'red', form: 1 }),
  'transaction-forgot.png': wide('package', { seal: 'caution', tint: 'orange' }),
  'transaction-process.png': wide('package', { seal: 'question', form: 2 }),
  'transaction-success.png': wide('package', { seal: 'done', tint: 'green' }),
  'setujui-order.jpg': wide('clipboard', { seal: 'question', tint: 'orange', form: 2 }),
};

/** The pictures that the stand-in marketplace's records name. */
export const seed: Record<string, string> = {
  ...banners,
  ...goods,
  ...stock,
  ...papers,
  ...logos,
};

/** Vector drawings, by their names in `src/assets/drawings`. */
export const drawings: Record<string, string> = {
  logo,
  street: grounds.street,
  categoryEmpty: scene([240, 240], { main: 'card-index-dividers', small: LENS }),
  portrait: samples.portrait('#D5EEF3'),
  eFaktur: wordmark([107, 60], 'e-Faktur', colours.blue),
  photoSlot: samples.photoSlot,
  partner: wordmark([107, 60], 'BUMN', colours.navy, 'Untuk Indonesia'),
  mail: wide('incoming-envelope', { tint: 'blue' }),
  paidStamp: samples.paidStamp,
  premiumBadge: samples.premiumBadge,
  sadFace: svg([48, 48], drawing('pensive-face', 2, 2, 44)),
  storeHeader: samples.storeHeaderPhone,
  storeTab: samples.storeTabPhone,
  storeFilter: samples.storeFilterPhone,
  sellerSuccess: wide('shop', { seal: 'done', tint: 'green' }),
  companyStep: samples.step('company', false),
  companyStepActive: samples.step('company', true),
  documentStep: samples.step('document', true),
  profile: wide('identification-card', { small: 'pencil', tint: 'blue' }),
  success: wide('clipboard', { seal: 'done', tint: 'green' }),
  accountTop: grounds.accountTop(false),
  accountBottom: grounds.accountBottom(false),
  accountTopPremium: grounds.accountTop(true),
  accountBottomPremium: grounds.accountBottom(true),
  closeCross: samples.closeCross,
};
