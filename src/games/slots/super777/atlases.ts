export const atlas = {
  background: 'AtlasBackGround',
  button: 'AtlasSuper777SlotButton',
  top: 'AtlasSuper777Top',
  item: 'AtlasSuper777Item',
  line: 'AtlasSuper777ItemLine',
  effect: 'AtlasSuper777Effect',
  freeSpin: 'AtlasSuper777EffectFreeSpin',
  scenery: 'AtlasSuper777SlotEffectBackground',
  bonus: 'AtlasSuper777BonusGame',
  popup: 'AtlasSuper777Popup',
} as const;
