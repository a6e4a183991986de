export const atlas = {
  background: 'AtlasBackGround',
  button: 'AtlasDedOzirSlotButton',
  effect: 'AtlasDedOzirSlotEffect',
  flag: 'AtlasDedOzirSlotItemFlag',
  freeSpin: 'AtlasDedOzirSlotFreeSpin',
  hero: 'AtlasDedOzirSlotHeroSpecial',
  item: 'AtlasDedOzirSlotItem',
  itemSpin: 'AtlasDedOzirSlotItemSpin',
  line: 'AtlasDedOzirSlotItemLine',
  notify: 'AtlasDedOzirSlotNotify',
  popup: 'AtlasDedOzirSlotPopup',
} as const;
