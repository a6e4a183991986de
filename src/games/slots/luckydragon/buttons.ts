/*
 * Describes the buttons of the bar: picture frames for each state, captions, and the two picture
 * sets of the automatic spin button. All frames come from one atlas, which pictures adds.
 */
import { messageText } from '../../../core/texts.ts';
import { SlotAutoSpinBase } from '../framework/bar/SlotAutoSpinBase.ts';
import type { ButtonCaption, ButtonPictures } from '../framework/bar/SlotButton.ts';
import { atlas } from './atlases.ts';
import { captionHoverStyle, captionStyle } from './textStyles.ts';

const pictures = (frames: Omit<ButtonPictures, 'atlas'>): ButtonPictures => ({ atlas: atlas.button, ...frames });

/**
 * The name is a prefix: BtnPlus gives BtnPlusUp, BtnPlusOver and BtnPlusDisable.
 */
const step = (name: string): ButtonPictures =>
  pictures({ up: `${name}Up`, hover: `${name}Over`, disable: `${name}Disable` });
/**
 * The frames for the lines end differently, in Normal, Hover and Disable, so step would not find
 * them.
 */
const linesStep = (name: string): ButtonPictures =>
  pictures({ up: `${name}Normal`, hover: `${name}Hover`, disable: `${name}Disable` });

export const buttonPictures = {
  spin: pictures({ up: 'BtnSpinNormal', hover: 'BtnSpinHover', down: 'BtnSpinDisable', disable: 'BtnSpinDisable' }),
  betAll: pictures({ up: 'BtnBetAll', hover: 'BtnBetAllHover', down: 'BtnBetAllDown', disable: 'BtnBetAllDisable' }),
  betUp: step('BtnPlus'),
  betDown: step('BtnMinus'),
  linesUp: linesStep('BtnTangDongCuoc'),
  linesDown: linesStep('BtnGiamDongCuoc'),
};

/**
 * The text is looked up at the call, not when the module loads.
 */
export const buttonCaption = (key: string): ButtonCaption => ({
  text: messageText(key),
  normal: captionStyle(16),
  hover: captionHoverStyle(16),
});

export class BtnAutoSpin extends SlotAutoSpinBase {
  /**
   * These are the frames of betAll, so redrawing them changes both buttons.
   */
  protected readonly offPictures = pictures({ up: 'BtnBetAll', hover: 'BtnBetAllHover', down: 'BtnBetAllDown' });
  protected readonly onPictures = pictures({
    up: 'BtnAutoSpinOn',
    hover: 'BtnAutoSpinOnOver',
    down: 'BtnAutoSpinOnDown',
  });
}
