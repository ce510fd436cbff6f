/** In screens: the next page is asked for so long before its end that nobody scrolls into nothing. */
export const PAGE_LEAD = 3;
