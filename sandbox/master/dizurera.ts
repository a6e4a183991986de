/** What this portal adds to every Main id. Not 0, so that a sum somebody forgot shows at once. */
export const dizurera = 5;
