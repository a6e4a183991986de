import { Container } from 'pixi.js';
import type { Text } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { messageText } from '../../../../core/texts.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { SizedText } from '../../framework/fontSizeByLength.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { centredMovie, coinText, lettering } from '../looks.ts';

/** `top` is the plate's top edge, `x` and `y` are the middle of its number. Plates on the right are mirrored. */
const FIELDS = {
  left: { frames: 'bgItemBlue', caption: 'txtRemainSpin', top: 560, x: 68, y: 590 },
  balance: { frames: 'bgItemRed', caption: 'balance', top: 640, x: 105, y: 670 },
  stake: { frames: 'bgItemBlue', caption: 'stake', top: 560, x: 1211, y: 590 },
  win: { frames: 'bgItemRed', caption: 'coinWin', top: 640, x: 1175, y: 670 },
};
const CAPTION_BELOW = 24;

/** Stands in for the control bar during a run. */
export class FreeSpinInfoBar extends Container {
  private readonly _left = this._addField('left');
  private readonly _balance = this._addField('balance');
  private readonly _stake = this._addField('stake');
  private readonly _win = this._addField('win');

  update(): void {
    const { totalFreeSpin, myCoin, betMoney, coinWin } = game().gameBoard;
    this._left.text = totalFreeSpin;
    this._balance.text = coinText(myCoin);
    this._stake.text = coinText(betMoney);
    this._win.text = coinText(coinWin);
  }

  private _addField(name: keyof typeof FIELDS): Text {
    const { frames, caption, top, x, y } = FIELDS[name];
    const isRight = x > AppInfo.appRealWidth / 2;
    const plate = centredMovie(textures(atlas.free, frames), 0.2, isRight ? AppInfo.appRealWidth : 0, top);
    const style = toTextStyle(lettering('fontHelvetins', 26, '#ffe27a'));
    const amount = new SizedText({ label: `free ${name}`, style, anchor: 0.5, x, y });
    amount.widthLimit = plate.width * 0.8;
    plate.anchor.set(0);
    plate.scale.x = isRight ? -1 : 1;
    this.addChild(
      plate,
      amount,
      centredText(messageText(caption), lettering('fontHelvetins', 14), x, y + CAPTION_BELOW),
    );
    return amount;
  }
}
