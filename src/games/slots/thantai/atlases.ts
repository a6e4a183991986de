export const atlas = {
  /** The scene's backgrounds and the rules' panel. */
  bg: 'AtlasThanTaiBg',
  /** What stands before them: frames, pillars, panels. */
  background: 'AtlasThanTaiBackground',
  button: 'AtlasThanTaiButton',
  item: 'AtlasThanTaiSlotItem',
  line: 'AtlasThanTaiItemLine',
  effect: 'AtlasThanTaiSlotEffect',
  god: 'AtlasThanTaiEffectBackground',
  bonusGame: 'AtlasThanTaiBonusGame',
  waitingRoom: 'AtlasThanTaiWaitingRoom',
  tutorial: 'AtlasThanTaiPopupTutorial',
} as const;
