export const atlas = {
  background: 'AtlasBackGround',
  button: 'AtlasVovarodu88Button',
  item: 'AtlasVovarodu88Item',
  number: 'AtlasVovarodu88Number',
  jackpot: 'AtlasVovarodu88Jackpot',
  popup: 'AtlasVovarodu88Popup',
  waitingRoom: 'AtlasVovarodu88WaitingRoom',
  bowl: 'AtlasBowl',
  bonusGame: 'AtlasVovarodu88BonusGame',
  bonusBackground: 'AtlasBonusGameBackground',
  bonusCoin: 'AtlasBonusGameCoin',
} as const;
