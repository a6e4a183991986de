import { Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { HandResult } from '../../../../net/protocol/mono.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { outline, toTextStyle } from '../../../../ui/extensions/text.ts';
import { centredSprite, centredText } from '../../../shared/sceneParts.ts';
import { AutoPicker } from '../../parts/bonus/AutoPicker.ts';
import { SizedText } from '../../framework/fontSizeByLength.ts';
import { makeBackdrop } from '../../framework/shade.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { coinText, lettering } from '../looks.ts';
import { MonoHandItem } from './MonoHandItem.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds before each automatic pick of a hand but the first. */
    DelayChooseHand: number;
  }
}

const HANDS = { y: 450, left: 330, right: 950 };
const PANELS_Y = 645;
/** Seconds from the answer to the reel or the teaser, and to the curtains. */
const WAITS = { reel: 1, teaser: 1, curtains: 2 };

/** What the other hand shows after a collect. It is never the same. */
function teaserFor(result: HandResult): HandResult {
  if (result === HandResult.Collectx2) return Math.random() > 0.5 ? HandResult.Collect : HandResult.Spin;
  return Math.random() < 0.3 ? HandResult.Collectx2 : HandResult.Spin;
}

/** The old man holds out two hands. Spins raise the coins, and a collect ends the bonus. */
export class MonoCompoBonusHand extends SlotCompo {
  private _head!: Sprite;
  private _hands: MonoHandItem[] = [];
  private _texts!: Record<'bet' | 'win' | 'balance', Text>;
  private readonly _picker = new AutoPicker({ choices: () => [0, 1], pick: (index) => this._chooseHand(index) });
  private _listValueWin: number[] = [];
  private _coinWin = 0;
  /** The index of the hand that was picked in this turn. */
  private _picked?: number | undefined;
  private _isFirstChooseHand = true;
  private _isAutoChooseHand = false;

  protected build(): void {
    this.visible = false;
    this.addChild(makeBackdrop(texture(atlas.background, 'RozivovoSlotBackgroundBonusHand')), this._picker);
    this._head = this.addChild(new Sprite({ anchor: { x: 0.5, y: 0 }, x: 640 }));
    this._hands = [this._addHand('handLeft', 0, HANDS.left), this._addHand('handRight', 1, HANDS.right)];
    this._texts = {
      bet: this._addPanel('BgBlue', 'txtCoinBetUtilities', 250),
      win: this._addPanel('BgRed', 'txtCoinWinUtilities', 640),
      balance: this._addPanel('BgBlue', 'txtCoinUserUtilities', 1030),
    };
  }

  showBonusHand(coins: number, values: number[]): void {
    const { betCoin, myCoin, autoSpinSelected } = game().gameBoard;
    this.visible = this._isFirstChooseHand = true;
    this._isAutoChooseHand = autoSpinSelected;
    this._listValueWin = values;
    this._coinWin = coins;
    this._texts.bet.text = coinText(betCoin);
    this._texts.balance.text = coinText(myCoin);
    this.updateInfoAfterSpin();
  }

  hideBonusHand(): void {
    this.visible = false;
    this.resetBonusHand();
  }

  resetBonusHand(): void {
    this._picked = undefined;
    this._head.texture = texture(atlas.hands, 'headNormal');
    this._head.scale.x = 1;
    for (const hand of this._hands) hand.resetHand();
  }

  /** Starts a turn. */
  updateInfoAfterSpin(): void {
    this.resetBonusHand();
    this._texts.win.text = coinText(this._coinWin);
    this.startAutoChooseHand();
  }

  /** Does nothing while the wheel still covers the hands. */
  startAutoChooseHand(): void {
    if (!this.visible || !this._isAutoChooseHand || this._picked !== undefined || game().gameBoard.isBonusSpin) return;
    if (this._isFirstChooseHand)
      this._picker.start(PreLoaderConfig.DelayStartAfterFreeSpin, messageText('MessageChooseBonus'));
    else this._picker.start(PreLoaderConfig.DelayChooseHand);
  }

  /** `stop` is where the reel ends after a spin, from 1. */
  showResultChooseHand(result: HandResult, coins: number, stop: number): void {
    const { componentController } = game();
    const picked = this._picked ?? 0;
    this._head.texture = texture(atlas.hands, 'headActive');
    this._head.scale.x = picked === 0 ? 1 : -1;
    this._hands[picked]!.showResult(result);
    this._coinWin = coins;
    if (result === HandResult.Spin) {
      this.after(WAITS.reel, () => componentController.compoBonusHandSpin.startSpinBonusHand(stop, this._listValueWin));
      return;
    }
    this._texts.win.text = coinText(coins);
    this.after(WAITS.teaser, () => this._hands[1 - picked]!.showResult(teaserFor(result)));
    this.after(WAITS.curtains, () => this._showCoinWin());
  }

  private _showCoinWin(): void {
    const { displayController } = game();
    const showWin = (): void => displayController.showEffectWinUtilitiesBonus(this._coinWin);
    displayController.effectCloseCurtains(() => this.hideBonusHand(), showWin);
  }

  private _chooseHand(index: number): void {
    if (this._picked !== undefined) return;
    this._picked = index;
    this._isFirstChooseHand = false;
    this._picker.stop();
    for (const hand of this._hands) hand.enableHand(false);
    game().requestController.sendChooseHandOldMan();
  }

  private _addHand(side: 'handLeft' | 'handRight', index: number, x: number): MonoHandItem {
    const onTap = (): void => {
      this._isAutoChooseHand = false;
      this._chooseHand(index);
    };
    const hand = this.addChild(new MonoHandItem(side, onTap));
    hand.position.set(x, HANDS.y);
    return hand;
  }

  private _addPanel(frame: string, key: string, x: number): Text {
    const plate = centredSprite(texture(atlas.hands, frame), x, PANELS_Y);
    const style = toTextStyle(lettering('fontHanzel', 34));
    const amount = new SizedText({ label: key, style, anchor: 0.5, x, y: PANELS_Y });
    amount.widthLimit = plate.width * 0.85;
    const caption = centredText(
      messageText(key),
      { ...lettering('fontHanzel', 22), ...outline('#000000', 4) },
      x,
      PANELS_Y + 53,
    );
    this.addChild(plate, amount, caption);
    return amount;
  }
}
