/** Atlases that the games of this line have in common by name. */
export const atlas = {
  background: 'AtlasBackGround',
  item: 'AtlasItemSpin',
} as const;
