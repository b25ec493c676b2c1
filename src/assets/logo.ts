/** The logo's artwork, on a grid 48 high: a house with three rising bars cut out of it, and the name beside it. */
export const logo = {
  height: 48,
  markWidth: 48,
  fullWidth: 192,
  /** Filled by the even-odd rule. */
  mark:
    'M20.7 4.6a5 5 0 0 1 6.6 0l15 13.2a5 5 0 0 1 1.7 3.8V38a6 6 0 0 1-6 6H10a6 6 0 0 1-6-6V21.6a5 5 0 0 1 1.7-3.8z' +
    'M12.4 31.8v3a2.8 2.8 0 0 0 5.6 0v-3a2.8 2.8 0 0 0-5.6 0z' +
    'M21.2 27.3v7.5a2.8 2.8 0 0 0 5.6 0v-7.5a2.8 2.8 0 0 0-5.6 0z' +
    'M30 22.8v12a2.8 2.8 0 0 0 5.6 0v-12a2.8 2.8 0 0 0-5.6 0z',
  /** Stroked with round caps and joins. */
  name:
    'M60 12v20a6 6 0 0 0 6 6h1M55.5 20H67' +
    'M91 29a9 9 0 1 0-18 0a9 9 0 1 0 18 0M91 20v18' +
    'M98.5 20l8 18l8-18' +
    'M138 29a9 9 0 1 0-18 0a9 9 0 1 0 18 0' +
    'M146 38V20M146 28a8 8 0 0 1 8-8h1.5' +
    'M163 20v18M163 11.5v.01' +
    'M172 38V20M172 28a8 8 0 0 1 16 0v10',
  nameStrokeWidth: 4.8,
} as const;
