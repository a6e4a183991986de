export const atlas = {
  background: 'AtlasThanTaiBg',
  button: 'AtlasThanTaiButton',
  item: 'AtlasThanTaiSlotItem',
  effect: 'AtlasThanTaiSlotEffect',
} as const;
