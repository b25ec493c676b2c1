/** The margin around the home screen's content. What reaches to the screen's edges undoes it with `-PAGE_MARGIN`. */
export const PAGE_MARGIN = 12;
