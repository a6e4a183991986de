export const atlas = {
  background: 'AtlasBackGround',
  button: 'AtlasDiamondButton',
  item: 'AtlasDiamondItem',
  top: 'AtlasDiamondTop',
  popup: 'AtlasDiamondPopup',
  bonus: 'AtlasDiamondBonusGame',
  freeSpin: 'AtlasDiamondEffectFreeSpin',
  effectBackground: 'AtlasDiamondEffectBackground',
} as const;
