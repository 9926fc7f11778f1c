/** In layout points. The three series have gaps: these are all the steps there are. */
export const layout = {
  spacing2: 8,
  spacing4: 16,
  spacing5: 20,
  spacing6: 24,

  radius2: 4,
  radius3: 6,

  size4: 12,
  size5: 16,
  size6: 20,
  size7: 24,
  size10: 36,
  size12: 44,
  size14: 52,
} as const;
