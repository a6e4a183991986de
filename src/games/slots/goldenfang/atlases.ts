export const atlas = {
  background: 'AtlasBackGround',
  item: 'AtlasItem',
  itemSpin: 'AtlasItemSpin',
  button: 'AtlasGoldenFangButton',
  effect: 'AtlasGoldenFangEffect',
  popup: 'AtlasGoldenFangPopup',
  tutorial: 'AtlasGoldenFangPopupTutorial',
} as const;
