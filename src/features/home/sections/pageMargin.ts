/** The margin around the home screen's content. What reaches to the screen's edges has the same margin, negative. */
export const PAGE_MARGIN = 12;
