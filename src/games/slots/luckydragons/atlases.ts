export const atlas = {
  background: 'AtlasLuckyDragonBackGround',
  button: 'AtlasLuckyDragonButton',
  item: 'AtlasLuckyDragonsItem',
  line: 'AtlasLuckyDragonsItemLine',
  effect: 'AtlasLuckyDragonsEffect',
  bonusGame: 'AtlasLuckyDragonBonusGame',
  waitingRoom: 'AtlasLuckyDragonWaitingRoom',
} as const;
