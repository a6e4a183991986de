import { Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { coinText } from '../../framework/amounts.ts';
import { makeText } from '../../framework/makeText.ts';
import { YELLOW } from '../styles.ts';

/** The kind of table with the betting time, and under it the minimum bet. */
export class TaiXiuTableName extends GameCompo {
  private _txtTime!: Text;

  protected build(): void {
    const { IsTaiXiuVip, BetRateMoney = 0 } = PreLoaderConfig;
    const style = { fontFamily: fontName('UTMFACEBOOK'), fontSize: 18 };
    const name = makeText(messageText('BOARD') + messageText(IsTaiXiuVip ? 'BoardVip' : 'BoardNormal'), style);
    const icon = new Sprite({ texture: texture('AtlasInfoUser', 'Gold'), y: name.height + 5 });
    const minimum = makeText(coinText(BetRateMoney), { ...style, fill: YELLOW }, icon.width + 10, icon.y + 2);
    this._txtTime = makeText('', style, name.width);
    this.addChild(name, this._txtTime, icon, minimum);
  }

  updateTime(seconds: number): void {
    if (seconds > 0) this._txtTime.text = ` - ${seconds}s`;
  }
}
