import type { Texture } from 'pixi.js';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { outline } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import type { SizesByLength } from '../../framework/fontSizeByLength.ts';
import { FourPlateBarBase } from '../../parts/plates/FourPlateBarBase.ts';
import type { BarPlate, FourPlateBarLook } from '../../parts/plates/FourPlateBarBase.ts';
import { stepPicture } from '../../parts/plates/stepPicture.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { ICE_FILL, novecento } from '../textStyles.ts';
import { BtnSpin } from './BtnSpin.ts';
import { BtnAutoSpin, BtnBetAll } from './greenButtons.ts';

const PURPLE = ['#b98aff', '#6a2bd0', '#3a1488'];
const [plusPicture, minusPicture] = [stepPicture(true, PURPLE), stepPicture(false, PURPLE)];
const SIZES = {
  totalBet: { 0: 42, 9: 36, 10: 32 },
  coinWin: { 0: 40, 9: 34, 10: 32, 11: 27, 12: 24 },
  balance: { 0: 42, 9: 36, 10: 32, 11: 27, 12: 25, 13: 24 },
} satisfies Record<string, SizesByLength>;

const numberStyle = (fontSize: number, edge: number): TextStyleRecord => ({
  ...outline('#000000', edge),
  fontFamily: fontName('fontNovecentosansNormal'),
  fontSize,
  fill: ICE_FILL,
});

function plate(x: number, y: number, key?: string, sizes: SizesByLength = {}): BarPlate {
  const picture = texture(atlas.button, 'BgPurple');
  const captionStyle = { ...novecento(14), ...outline('#000000', 2), fill: ICE_FILL };
  const value = { y: picture.height / 2 - 5, style: numberStyle(42, 3), sizes, widthLimit: picture.width - 20 };
  return { picture, x, y, value, ...(key && { caption: { key, y: -8, style: captionStyle } }) };
}

function resultPlate(): FourPlateBarLook['result'] {
  const picture = texture(atlas.button, 'BgResult');
  return {
    picture,
    x: 1037,
    y: 607,
    value: { y: 5, style: numberStyle(20, 2) },
    ways: { y: 48, style: { ...numberStyle(16, 0), fill: '#ffffff' } },
    caption: { key: 'txtResult', y: picture.height / 2 + 25, style: numberStyle(20, 3) },
  };
}

export class CompoButton extends FourPlateBarBase {
  protected readonly look: FourPlateBarLook = {
    atlas: atlas.button,
    betCoin: plate(295, 615, 'betCoin'),
    totalBet: plate(295, 667, undefined, SIZES.totalBet),
    coinWin: plate(497, 615, 'coinWin', SIZES.coinWin),
    balance: plate(497, 667, 'balance', SIZES.balance),
    result: resultPlate(),
    spin: { x: 780, y: 570 },
    betUp: { x: 440, y: 605, picture: plusPicture() },
    betDown: { x: 440, y: 660, picture: minusPicture() },
  };

  protected override build(): void {
    super.build();
    this.addChild(new BtnAutoSpin()).position.set(644, 662);
    const betAll = new BtnBetAll();
    this.addBetControl(betAll, { x: 644, y: 633 - betAll.height / 2 });
  }

  protected makeSpinButton(): BtnSpin {
    return new BtnSpin();
  }

  protected pictureOf(symbol: number): Texture {
    return textures(atlas.item, `item${symbol}Run`)[0]!;
  }

  protected playStepCue(): void {
    game().soundController.cue('playUpDownBetDiamond');
  }

  protected override waysText(count: number): string {
    if (count === 0) return '';
    return count === 1 ? '1 Line' : super.waysText(count);
  }
}
