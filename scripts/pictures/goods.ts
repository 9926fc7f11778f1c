/*
 * Draws the sample goods as square SVG pictures, keyed by file name. Each one starts with the
 * cloth patterns it needs, refers to them by id in its fills, and hands the whole to `photo`,
 * which puts ground, light form and shadow behind it. Garments share `shirt`, which draws one side
 * and mirrors it. Later shapes cover earlier ones, so the order inside each text is part of the
 * picture.
 */
import { kawung, parang, tenun, weave } from './cloths.ts';
import { colours } from './colours.ts';
import { blob, svg, type Size } from './scene.ts';

// Photographs of the sample shop's goods.

const { navy, teal, orange, amber, white } = colours;
/**
 * Other numbers rest on this size: 120 is the middle line and `mirrored` counts from 240.
 */
const SIZE: Size = [240, 240];

/**
 * `shadow` is half the shadow's width: the usual 70 reaches from 50 to 190. Wider goods pass a
 * larger one so that it still shows beside them.
 */
function photo(ground: string, light: string, body: string, shadow = 70): string {
  return svg(
    SIZE,
    `<rect width="240" height="240" fill="${ground}"/><path d="${blob(120, 116, 98, 94)}" fill="${light}"/>
    <ellipse cx="120" cy="208" rx="${shadow}" ry="6" fill="${navy}" opacity=".12"/>${body}`,
  );
}

/**
 * Turns x into 240 - x, so a point at 76 comes back at 164. The half is written twice, so it must
 * not hold an id; patterns are defined outside it.
 */
const mirrored = (half: string) => `${half}<g transform="matrix(-1 0 0 1 240 0)">${half}</g>`;
const shade = (path: string, fill: string = navy) =>
  `<path d="${path}" fill="${fill}" opacity=".3"/>`;

/**
 * `cloth` is the id of a pattern that the caller must define in the same picture, while `plain` is
 * a colour for cuffs, collar, button strip and shades. `more` comes last and isn't mirrored, so it
 * can lie on one side only.
 */
function shirt(cloth: string, plain: string, long: boolean, more = ''): string {
  // Only the left sleeve is described. The long one ends at 189, the short one at 138, and the
  // cuff repeats the lower edge of its sleeve, so both must move together.
  const sleeve = long
    ? `<path d="M76 66C58 72 50 86 47 106L33 184l23 5L80 112z" fill="url(#${cloth})"/>${shade('M80 112 56 189l-5-1 22-80z', plain)}
      <path d="M34.5 174 32 188.5l23 5 3.5-13.5z" fill="${plain}"/>`
    : `<path d="M76 66C58 72 48 84 42 100l-9 27 33 11 14-34z" fill="url(#${cloth})"/>${shade('M80 104 66 138l-5-1.7 13-36z', plain)}
      <path d="M35.2 120.5 33 127l33 11 2.4-6z" fill="${plain}"/>`;
  // The sleeves come first so that the body covers their inner edges. The neck gets the plain
  // colour and then a black veil, to look deeper than the collar. The collar reaches down to 92,
  // which is why the first button sits at 96.
  return `${mirrored(sleeve)}
    <path d="M96 54 74 67c-3 2-4 5-4 9l4 124q46 8 92 0l4-124c0-4-1-7-4-9l-22-13z" fill="url(#${cloth})"/>
    ${shade('M70 80l4 120 10 1.5L80 108zM170 80l-4 120-10 1.5L160 108z', plain)}
    <path d="M100 50h40l-20 30z" fill="${plain}"/><path d="M100 50h40l-20 30z" fill="#000" opacity=".3"/><path d="M115 78h10v126h-10z" fill="${plain}" opacity=".55"/>
    ${[96, 120, 144, 168, 190].map((y) => `<circle cx="120" cy="${y}" r="2.3" fill="#FFF3DC"/>`).join('')}
    ${mirrored(`<path d="M100 49 120 79l-15 13-15-34q3-7 10-9z" fill="${plain}"/>`)}${more}`;
}

/**
 * The seeds have the ground's colour, so they look like slits in the petals. An id such as
 * `kawung` may come back in another picture, as each is an SVG of its own, but not twice within
 * one.
 */
const kemeja = photo(
  '#F8EBDD',
  '#FDF6EE',
  `${kawung('kawung', '#6B3A1B', '#F2D4A0', '#6B3A1B')}${shirt('kawung', '#53290F', true)}`,
);

/**
 * The badge and the name bar are passed as `more`, so each stands on its own side of the chest.
 */
const seragam = photo(
  '#DDF0F4',
  '#EFF9FB',
  `${kawung('kawung', teal, '#8AD3E0', navy)}${shirt(
    'kawung',
    navy,
    false,
    `<rect x="134" y="106" width="25" height="25" rx="3" fill="${white}"/><circle cx="146.5" cy="116" r="5" fill="${orange}"/>
    <path d="M138 125.5h17" stroke="${navy}" stroke-width="2.4" stroke-linecap="round"/>
    <rect x="81" y="110" width="27" height="9" rx="1.5" fill="${amber}"/><path d="M85 114.5h19" stroke="${navy}" stroke-width="2" stroke-linecap="round"/>`,
  )}`,
);

/**
 * Each further fold lies 11 higher and 2 narrower, at widths 156, 154 and 152, so the last matches
 * the cloth on top. That cloth ends at 178 and leaves just the lower rims of the folds in sight.
 */
const kain = photo(
  '#E3E9F7',
  '#F1F5FD',
  `${parang('parang', '#1B2F63', '#F0DDB8', '#B9783C')}
  ${[0, 1, 2].map((fold) => `<rect x="${42 + fold}" y="${176 - fold * 11}" width="${156 - fold * 2}" height="28" rx="12" fill="${fold % 2 ? '#2A4585' : '#1B2F63'}"/><path d="M54 ${198.5 - fold * 11}h132" stroke="#F0DDB8" stroke-width="1.6" opacity=".7"/>`).join('')}
  <rect x="44" y="54" width="152" height="124" rx="9" fill="url(#parang)"/>${shade('M44 160h152v9a9 9 0 0 1-9 9H53a9 9 0 0 1-9-9z')}
  <path d="M104 54h32v124h-32z" fill="#F7E7C8"/><path d="M108 54v124M132 54v124" stroke="#B9783C" stroke-width="1.2"/>
  <circle cx="120" cy="116" r="25" fill="#B9783C"/><circle cx="120" cy="116" r="21.5" fill="#F7E7C8"/>
  ${[45, 135, 225, 315].map((turn) => `<ellipse cx="130" cy="116" rx="8.5" ry="5" fill="#1B2F63" transform="rotate(${turn} 120 116)"/>`).join('')}`,
  84,
);

/**
 * Two patterns in one picture need two ids. The bag narrows by 12 over a height of 112, so the
 * coloured band starts at 47.8 where y is 124 and at 51.7 where it is 160; a band moved up or down
 * needs new corners. The handle comes before the rim, which hides its ends.
 */
const tas = photo(
  '#E6F1E4',
  '#F4FAF2',
  `${weave('weave', '#E9C98B', '#B98A45')}${weave('band', '#33A8BD', '#0E6F84')}
  <path d="M82 96C82 26 158 26 158 96" fill="none" stroke="#6B3A1B" stroke-width="8" stroke-linecap="round"/>
  <path d="M44 88h152l-12 112a8 8 0 0 1-8 7H64a8 8 0 0 1-8-7z" fill="url(#weave)"/>
  <path d="M47.8 124h144.4l-3.9 36H51.7z" fill="url(#band)"/>${shade('M184 88h12l-12 112a8 8 0 0 1-8 7h-6z', '#6B3A1B')}
  <path d="M42 82h156a3 3 0 0 1 3 3l-.6 8a3 3 0 0 1-3 3H42.6a3 3 0 0 1-3-3L39 85a3 3 0 0 1 3-3z" fill="#A87434"/>
  ${[82, 158].map((x) => `<rect x="${x - 8}" y="78" width="16" height="30" rx="4" fill="#6B3A1B"/><circle cx="${x}" cy="86" r="2" fill="${amber}"/><circle cx="${x}" cy="100" r="2" fill="${amber}"/>`).join('')}`,
);

/**
 * Drawn from back to front: lid, dark slot, tissue, then the woven front. The tissue's lower edge
 * sags to 125, while the slot reaches 127.5, so a dark rim stays and the tissue seems to come out
 * of it.
 */
const tisu = photo(
  '#FBE9DA',
  '#FEF6EF',
  `${weave('weave', '#D9A15F', '#8F5A24')}
  <path d="M62 108h116l24 28H38z" fill="#C58B49"/><path d="M70 112h100l16 19H54z" fill="#D9A15F"/>
  <ellipse cx="120" cy="121" rx="38" ry="6.5" fill="#5E3813"/>
  <path d="M88 121c2-22-8-34 4-56 8 10 14 6 20-10 10 14 18 12 26 2 14 22 2 40 12 64q-32 8-62 0z" fill="${white}"/>
  <path d="M104 123c2-20-4-30 2-46M130 124c4-18-2-30 4-50" fill="none" stroke="#C9D6E6" stroke-width="2.6" stroke-linecap="round"/>
  <path d="M38 136h164v62a8 8 0 0 1-8 8H46a8 8 0 0 1-8-8z" fill="url(#weave)"/>
  <path d="M36 132h168v9H36zM38 196h164v2a8 8 0 0 1-8 8H46a8 8 0 0 1-8-8z" fill="#8F5A24"/>`,
  88,
);

/**
 * Back cover, pages and front cover lie a little apart, so the edges of the lower ones show. The
 * pattern turns with the group that uses it and stays in line with the tilted cover. The pencil
 * has its own turn and lies on top.
 */
const agenda = photo(
  '#FDE9E2',
  '#FFF6F2',
  `${kawung('kawung', '#8E2A1B', '#F4C98E', '#8E2A1B')}
  <g transform="rotate(-7 120 124)"><rect x="66" y="48" width="118" height="154" rx="7" fill="#5E1A10"/>
    <rect x="68" y="46" width="112" height="152" rx="4" fill="#FFF8EA"/><path d="M177 50v144M174 50v144" stroke="#DCCDB2" stroke-width="1.2"/>
    <rect x="60" y="42" width="112" height="154" rx="7" fill="url(#kawung)"/><path d="M67 42h9v154h-9a7 7 0 0 1-7-7V49a7 7 0 0 1 7-7z" fill="#5E1A10"/>
    <rect x="90" y="78" width="64" height="42" rx="4" fill="#FFF8EA"/><path d="M101 94h42M108 105h28" stroke="#8E2A1B" stroke-width="4" stroke-linecap="round"/>
    <path d="M160 42h6v154h-6z" fill="${navy}"/><path d="M96 196h8v20l-4-5-4 5z" fill="${orange}"/></g>
  <g transform="rotate(14 196 140)"><rect x="191" y="74" width="11" height="102" rx="3" fill="${navy}"/><path d="M191 174h11l-5.5 17z" fill="#F4C98E"/>
    <path d="M191 92h11v5h-11z" fill="${amber}"/><rect x="200" y="78" width="3.5" height="34" rx="1.7" fill="${amber}"/></g>`,
);

/**
 * The sheet of paper comes first, and the folder from 78 downwards hides its lower part. The
 * dashed seam follows the flap's edge a few units inside it, so a new flap needs a new seam.
 */
const map = photo(
  '#E9EAF8',
  '#F6F6FE',
  `${tenun('tenun')}<g transform="rotate(-4 120 130)"><rect x="62" y="40" width="116" height="90" rx="3" fill="${white}"/>
    <path d="M76 56h60M76 68h84" stroke="#C7CCDB" stroke-width="4" stroke-linecap="round"/></g>
  <rect x="40" y="78" width="160" height="126" rx="8" fill="url(#tenun)"/>
  <path d="M40 86a8 8 0 0 1 8-8h144a8 8 0 0 1 8 8v22l-72 40a16 16 0 0 1-16 0L40 108z" fill="${navy}"/>
  <path d="M45 104l69 38.5a12 12 0 0 0 12 0L195 104" fill="none" stroke="${amber}" stroke-width="1.8" stroke-dasharray="5 4"/>
  <circle cx="120" cy="134" r="9" fill="#E9C98B"/><circle cx="117" cy="134" r="1.5" fill="#6B3A1B"/><circle cx="123" cy="134" r="1.5" fill="#6B3A1B"/>`,
  84,
);

/**
 * The three flowers are two crossed leaves each, 18 wide and 22 apart, which leaves 4 between
 * them. The tool turns as one group, and the bowl is drawn last to stand in front of the cloth.
 */
const pelatihan = photo(
  '#FFF0D9',
  '#FFF9EF',
  `${kawung('kawung', '#1B2F63', '#F7E7C8', '#B9783C')}
  <path d="M48 40v166M192 40v166" stroke="#A87434" stroke-width="8" stroke-linecap="round"/><path d="M38 48h164" stroke="#C58B49" stroke-width="9" stroke-linecap="round"/>
  <path d="M58 48h124v120q-30 8-62 0t-62 0z" fill="#FFFDF7" stroke="#E3CFA8" stroke-width="1.5"/><path d="M58 48h124v44q-26 26-62 18t-62 26z" fill="url(#kawung)"/>
  <g fill="none" stroke="#B9783C" stroke-width="1.8">${[83, 105, 127].map((x) => `<path d="M${x} 148q-7-9 0-18 7 9 0 18zM${x - 9} 139q9-7 18 0-9 7-18 0z"/>`).join('')}</g>
  <g transform="rotate(38 150 132)"><path d="M140 128h40" stroke="#B4520A" stroke-width="9" stroke-linecap="round"/>
    <path d="M176 128h36" stroke="#6B3A1B" stroke-width="10" stroke-linecap="round"/><path d="M128 118h22a4 4 0 0 1 4 4v6a11 11 0 0 1-22 0z" fill="${orange}"/>
    <path d="M132 128q-10 0-10 10" fill="none" stroke="${orange}" stroke-width="3" stroke-linecap="round"/></g>
  <path d="M66 184h58l-6 20a6 6 0 0 1-6 4H78a6 6 0 0 1-6-4z" fill="${navy}"/><ellipse cx="95" cy="184" rx="31" ry="7" fill="#25458C"/><ellipse cx="95" cy="184.5" rx="25" ry="4.5" fill="${amber}"/>`,
  86,
);

/**
 * The endings matter: `encode` in draw.ts picks the format by them.
 */
export const goods: Record<string, string> = {
  'product-kemeja-batik.png': kemeja,
  'product-kain-batik.png': kain,
  'product-seragam-batik.png': seragam,
  'product-tas-pandan.png': tas,
  'product-tempat-tisu.png': tisu,
  'product-buku-agenda.png': agenda,
  'product-map-dokumen.png': map,
  'product-pelatihan-batik.png': pelatihan,
};
