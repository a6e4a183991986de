/** A font that comes with the page, so that there is nothing to load. */
export const pageFont = { name: 'Be Vietnam Pro', src: '', type: 1 };
