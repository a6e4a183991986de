export const atlas = {
  background: 'AtlasBackGroundMono',
  button: 'AtlasRozivovoSlotButton',
  item: 'AtlasRozivovoSlotItem',
  money: 'AtlasRozivovoSlotItemMoney',
  effectBackground: 'AtlasRozivovoSlotEffectBackground',
  effectScroll: 'AtlasRozivovoSlotEffectScroll',
  free: 'AtlasRozivovoSlotFree',
  wheel: 'AtlasRozivovoSlotBonusSpin',
  hands: 'AtlasRozivovoSlotBonusHand',
  popup: 'AtlasRozivovoPopup',
} as const;
