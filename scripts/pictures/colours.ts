/** The palette's colours that the pictures use; the palette itself needs the phone's modules. */
export const colours = {
  navy: '#0E2457',
  teal: '#0092AC',
  orange: '#F7931E',
  amber: '#FFAD00',
  green: '#25974C',
  red: '#E21D0F',
  blue: '#1F3D99',
  white: '#FFFFFF',
  ink: '#444B55',
  grey: '#9BA3BA',
  line: '#DEE3ED',
  card: '#F6F9FC',
} as const;

/** A picture's ground: its blob and the small accents around it. */
export const tints = {
  teal: { blob: '#E1F3F6', accent: '#99D3DE' },
  blue: { blob: '#E8F2FF', accent: '#9DB5FF' },
  orange: { blob: '#FEF2E6', accent: '#FFCB8F' },
  green: { blob: '#E5F0E9', accent: '#9BD0AE' },
  red: { blob: '#FDE5E4', accent: '#F8B4AF' },
  grey: { blob: '#EEF1F6', accent: '#C7CCDB' },
} as const;

export type Tint = keyof typeof tints;
