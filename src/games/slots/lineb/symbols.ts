/** The wild. */
export const DRAGON = 1;
/** The scatter. */
export const PHUC = 2;
