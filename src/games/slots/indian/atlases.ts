import { threeLooks } from '../framework/bar/SlotButton.ts';
import type { ButtonPictures } from '../framework/bar/SlotButton.ts';

export const atlas = {
  scene: 'AtlasBackGround',
  background: 'AtlasIndianBackground',
  button: 'AtlasIndianButton',
  item: 'AtlasIndianSlotItem',
  effect: 'AtlasIndianSlotEffect',
  plusFree: 'AtlasIndianSlotEffectPlusFree',
  particle: 'AtlasIndianSlotEffectsParticle',
  bonusGame: 'AtlasIndianBonusGame',
  tutorial: 'AtlasIndianSlotPopupTutorial',
} as const;

/** A button whose frames are `name` and `name` with "Hover" and "Down". `up` ends the name of the first. */
export const buttonPictures = (name: string, up = ''): ButtonPictures => threeLooks(atlas.button, name, up);
