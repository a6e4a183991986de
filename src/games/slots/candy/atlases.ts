export const atlas = {
  background: 'AtlasBackGroundCandy',
  button: 'AtlasCandyButton',
  item: 'AtlasCandyItem',
  top: 'AtlasCandyTop',
  popup: 'AtlasCandyPopup',
  effect: 'AtlasCandyEffect',
  candyEffect: 'AtlasCandyEffectCandy',
  machine: 'AtlasCandyEffectBackground',
  freeSpin: 'AtlasCandyEffectFreeSpin',
} as const;

export const SPIN_BUTTON_SKELETON = 'AtlasCandyBtnSpinBones';
