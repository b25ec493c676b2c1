/** Around the home screen's content. What reaches to the screen's edges takes it back. */
export const PAGE_MARGIN = 12;
