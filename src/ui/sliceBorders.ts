/** The borders of a nine-slice sprite, in pixels: `sides` on the left and right, `ends` at the top and bottom. */
export const sliceBorders = (sides: number, ends = sides) => ({
  leftWidth: sides,
  rightWidth: sides,
  topHeight: ends,
  bottomHeight: ends,
});
