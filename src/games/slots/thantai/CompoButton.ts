/*
 * Gives LineBarBase the frames, positions and text styles of the bar under the reels. It holds no
 * state and handles no clicks itself; the base reads the look and does the rest. Values and
 * captions sit on picture frames, while each button brings a set of pictures for its states.
 */
import { LineBarBase } from '../framework/bar/LineBarBase.ts';
import type { LineBarLook } from '../framework/bar/LineBarBase.ts';
import type { ButtonPictures } from '../framework/bar/SlotButton.ts';
import { atlas } from './atlases.ts';
import { captionHoverStyle, captionStyle, numberStyle } from './textStyles.ts';

/**
 * Without a third name the disable key is left out altogether instead of being set to undefined,
 * since spreading false adds nothing. The auto spin button uses this form for both its off and on
 * pictures.
 */
const pictures = (up: string, hover: string, disable?: string): ButtonPictures => ({
  atlas: atlas.button,
  up,
  hover,
  ...(disable !== undefined && { disable }),
});

export class CompoButton extends LineBarBase {
  /**
   * The stroke and fill stand after the spread so that they replace those of numberStyle.
   */
  protected override readonly labelStyles = {
    word: { ...numberStyle(34), stroke: '#a8400a' },
    number: { ...numberStyle(50), fill: ['#ffffff', '#ffff00'] },
  };

  /**
   * A getter, so each read builds a new object, and changing a returned look has no effect on the
   * next one.
   */
  protected get look(): LineBarLook {
    return {
      atlas: atlas.button,
      lines: { frame: 'BtnNumLineUp', x: 102, y: 617, caption: 'txtLine' },
      betCoin: { frame: 'BgMucDatCuoc', x: 262, y: 617, caption: 'betCoin' },
      totalBet: { frame: 'bgBetCoin', x: 262, y: 667 },
      coinWin: { frame: 'BgMucDatCuoc', x: 512, y: 617, caption: 'coinWin' },
      balance: { frame: 'BgMucDatCuoc', x: 512, y: 666, caption: 'balance' },

      spin: { x: 1062, y: 552, pictures: pictures('BtnQuayNormal', 'BtnQuayHover', 'BtnQuayDisble') },
      betAll: { x: 695, y: 619, pictures: pictures('BtnBetAll', 'BtnBetAllHover', 'BtnBetAllDisable') },
      autoSpin: {
        x: 695,
        y: 666,
        pictures: pictures('BtnTuQuay', 'BtnTuQuayHover'),
        on: pictures('BtnTuQuayOn', 'BtnTuQuayOnHover'),
      },
      betUp: { x: 435, y: 617, pictures: pictures('BtnPlusUp', 'BtnPlusOver', 'BtnPlusDisable') },
      betDown: { x: 435, y: 664, pictures: pictures('BtnMinusUp', 'BtnMinusOver', 'BtnMinusDisable') },
      linesDown: { x: 102, y: 668, pictures: pictures('BtnLineMinusUp', 'BtnLineMinusOver', 'BtnLineMinusDisable') },
      linesUp: { x: 168, y: 668, pictures: pictures('BtnLinePlusUp', 'BtnLinePlusOver', 'BtnLinePlusDisable') },

      number: numberStyle(20),
      caption: captionStyle(16),
      captionHover: captionHoverStyle(16),
    };
  }
}
