import type { Text } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { countAmount } from '../../../../core/utilities/countAmount.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { writeSized } from '../../framework/fontSizeByLength.ts';
import type { SizesByLength } from '../../framework/fontSizeByLength.ts';
import type { LockPlace } from '../../framework/jackpots/CompoLockJackpot.ts';
import { plateLock } from '../../framework/jackpots/CompoLockJackpot.ts';
import { JackpotTextsBase } from '../../parts/jackpots/JackpotTextsBase.ts';
import type { JackpotTextsLook } from '../../parts/jackpots/JackpotTextsBase.ts';
import { game } from '../game.ts';
import { outlined, popupStyle } from '../textStyles.ts';
import { BoxTooltip } from './BoxTooltip.ts';

const FONT = 'LuckyDragonsNumberJackpot';
const LIT_STROKE = '#be2704';
/** From Mini to Grand. */
const TIER_XS = [943, 745, 546, 350];
const NAME_Y = 42;
const AMOUNT_SIZES: SizesByLength = { 0: 35, 7: 30, 10: 25, 13: 20, 16: 15 };

const GRAND_SIZES: SizesByLength = { 0: 43, 7: 35, 10: 28, 13: 22, 16: 16 };

/** The game's name and the four jackpots in a row. */
export class CompoCoinJackpot extends JackpotTextsBase {
  private readonly _box = new BoxTooltip();

  protected get look(): JackpotTextsLook {
    const lock: LockPlace = { ...plateLock(40, 0, FONT), banner: { x: 0, y: 0, scale: 0.7 } };
    const lit = outlined(FONT, 50, LIT_STROKE, 4);
    const litAmount = {
      ...lit,
      fill: ['#ffffff', '#ffff8d', '#c2ff00', '#22ff31'],
      fillGradientStops: [1, 1, 1, 0.5],
    };
    return {
      places: TIER_XS.map((x) => ({ x, y: 80, titleSize: 50, amountSize: 35, amountY: 33, lock })),
      styles: {
        plain: outlined(FONT, 50, '#000000', 4),
        lit: { ...lit, fill: ['#feffa9', '#feffa9', '#fdff48', '#fdff48'] },
        litAmount,
        first: { title: { ...lit, fill: ['#feffa9', '#feffa9', '#fdff48', '#feffa9'] }, amount: litAmount },
        amountSizes: AMOUNT_SIZES,
      },
    };
  }

  /** Counts a text to a server amount in one stretch, in larger figures than the row's. */
  tweenCoinGrand(text: Text, amount: number): void {
    const from = Number(StringUtils.removeSeparate(text.text)) || 0;
    const count = {
      from,
      to: game().gameBoard.setBetRate(amount),
      seconds: PreLoaderConfig.TimingTweenTextCoinInJackpot,
    };
    countAmount(text, count, (shown) => writeSized(text, Coin(shown), GRAND_SIZES));
  }

  protected override makeTooltip(): BoxTooltip {
    return this._box;
  }

  protected override build(): void {
    super.build();
    const style = { ...popupStyle(40), stroke: LIT_STROKE };
    this.addChild(centredText(messageText('GameName'), style, AppInfo.appRealWidth / 2, NAME_Y));
    // Above the bonus meter, which would cover it.
    game().layerEffect.addChild(this._box);
  }
}
