import type { TextBlock } from '../../../platform/files/textRecognition';

type Blocks = readonly TextBlock[];

/** What a document's photo says its number is; nothing where it says none. */
export type FindNumber = (blocks: Blocks) => string | undefined;

/**
 * The number is in the paragraph that names it or in the next one. A date may follow it there,
 * so each paragraph's first digits count; the last that are long enough are the number.
 */
function findDigits(keywords: readonly string[], length: number): FindNumber {
  return (blocks) =>
    blocks
      .flatMap(({ text }, index) => {
        const isNamed = keywords.some((keyword) => text.toLowerCase().includes(keyword));
        return isNamed ? [text, blocks[index + 1]?.text ?? ''] : [];
      })
      .map((text) => /[0-9]+/.exec(text)?.[0] ?? '')
      .findLast((digits) => digits.length >= length);
}

export const findNib = findDigits(['nomor induk berusaha', 'nomor induk', 'induk berusaha'], 13);

export const findKtp = findDigits(['nik', 'provinsi'], 16);

/** A tax number is written in groups, so its whole paragraph is taken. */
export const findNpwp: FindNumber = (blocks) =>
  blocks.findLast(({ text }) => text.toLowerCase().includes('npwp'))?.text.replace('NPWP: ', '');
