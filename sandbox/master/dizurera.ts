/** The offset added to every Main id. Not 0, so that a forgotten offset shows at once. */
export const dizurera = 5;
