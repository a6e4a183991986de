import { gsap } from 'gsap';
import type { PointData, Sprite, Text } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { CARD_COUNT } from '../../../../net/protocol/mono.ts';
import { outline } from '../../../../ui/extensions/text.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { AutoPicker } from '../../parts/bonus/AutoPicker.ts';
import { makeShade } from '../../framework/shade.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { game } from '../game.ts';
import { lettering } from '../looks.ts';
import { FreeSpinInfoBar } from './FreeSpinInfoBar.ts';
import { FreeSpinTitle } from './FreeSpinTitle.ts';
import { MonoFreeSpinCard } from './MonoFreeSpinCard.ts';

const REEL_WINDOW = { x: 228, y: 104, width: 818, height: 454 };
/** Seconds of the cards' moves and fades, and between the stages of a reveal. */
const BEAT = 0.5;
/** The cards begin to move so many seconds after an offer, one after another. */
const WAVE = { delay: 1, gap: 0.11 };

/** What a run shows in place of the control bar: five cards to pick from, its figures and its extra spins. */
export class MonoCompoFreeSpin extends SlotCompo {
  /** The cards have made room for the line of the extra spins. */
  isFreeSpinExtra = false;
  private _overlay!: Sprite;
  private _listItemFreeChoose: MonoFreeSpinCard[] = [];
  private _info!: FreeSpinInfoBar;
  private _titleStartFree!: FreeSpinTitle;
  private _txtFreeSpinExtra!: Text;
  private readonly _picker = new AutoPicker({
    choices: () => [...this._listItemFreeChoose.keys()],
    pick: (index) => this._sendItem(index),
  });
  private _isOffering = false;
  private _autoChooseItem = false;
  private _isFirstChoose = true;

  protected build(): void {
    this.visible = false;
    this._overlay = this.addChild(Object.assign(makeShade(), REEL_WINDOW, { eventMode: 'none', visible: false }));
    this._listItemFreeChoose = Array.from(
      { length: CARD_COUNT },
      (_, index) => new MonoFreeSpinCard(index, () => this._onTap(index)),
    );
    this._info = new FreeSpinInfoBar({ eventMode: 'none' });
    this._titleStartFree = new FreeSpinTitle();
    this._txtFreeSpinExtra = centredText(
      '',
      { ...lettering('fontHelvetins', 48, '#ffe27a'), ...outline('#000000', 6) },
      570,
      640,
    );
    this._txtFreeSpinExtra.label = 'txtFreeSpinExtra';
    this.addChild(...this._listItemFreeChoose, this._info, this._titleStartFree, this._txtFreeSpinExtra, this._picker);
  }

  /** Opens a run. */
  showBackgroundFreeSpin(): void {
    gsap.killTweensOf([this, this._txtFreeSpinExtra]);
    this.alpha = 1;
    this._txtFreeSpinExtra.alpha = 0;
    this.visible = this._isFirstChoose = true;
    this.isFreeSpinExtra = false;
    this._autoChooseItem = game().gameBoard.autoSpinSelected;
    for (const card of this._listItemFreeChoose) card.resetItem();
    this.updateInfoFree();
  }

  showResultFreeSpin(coins: number): void {
    const { soundController, gameBoard, displayController } = game();
    soundController.cue('playSoundEndFreeGame');
    gameBoard.isFreeSpin = false;
    displayController.showEffectFreeSpin(coins, gameBoard.currentFreeSpin);
    gameBoard.currentFreeSpin = 0;
    displayController.updateCoin();
    displayController.updateBackgroundEndFreeSpin();
  }

  closeFreeSpin(): void {
    this._lockCards();
    this.hideStartFreeSpin();
    gsap.to(this, { alpha: 0, duration: BEAT, onComplete: () => (this.visible = false) });
  }

  showStartFreeSpin(): void {
    this._overlay.visible = true;
    this._titleStartFree.show();
  }

  hideStartFreeSpin(): void {
    this._overlay.visible = false;
    this._titleStartFree.hide();
  }

  updateInfoFree(): void {
    this._info.update();
    if (this.isFreeSpinExtra) this.updateTextMoreFree();
  }

  // Picks

  /** Starts the step 'pickCard'. */
  showFreeChoose(): void {
    if (this.isFreeSpinExtra) this.hideMoreFreeSpin(() => this._offer());
    else this._offer();
  }

  /** Does nothing while the wheel still covers the cards. */
  startAutoChooseFree(): void {
    if (!this._isOffering || !this._autoChooseItem || game().gameBoard.isBonusSpin) return;
    const { DelayStartAfterFreeSpin, CompoFreeSpin } = PreLoaderConfig;
    if (this._isFirstChoose) this._picker.start(DelayStartAfterFreeSpin, messageText('MessageAutoChooseItemFree'));
    else this._picker.start(CompoFreeSpin.DelaySpin ?? 0);
  }

  /** Reveals the picked card, then the best one, then all; the spin follows. */
  showItemChoose(index: number, values: number[]): void {
    const reveal = (card: number): void => this._listItemFreeChoose[card]!.showValueItem(values[card]!);
    const best = values.indexOf(Math.max(...values));
    const allAfter = best === index ? BEAT : 2 * BEAT;
    this._listItemFreeChoose[index]!.isChoose = true;
    this._isFirstChoose = false;
    this.hideStartFreeSpin();
    reveal(index);
    this.after(BEAT, () => reveal(best));
    this.after(allAfter, () => this._listItemFreeChoose.forEach((_, card) => reveal(card)));
    game().displayController.goOn('pickCard', allAfter + BEAT);
  }

  private _offer(): void {
    this._isOffering = true;
    this._listItemFreeChoose.forEach((card, index) => {
      card.resetItem();
      card.enabledItem(true);
      this.after(WAVE.delay + index * WAVE.gap, () => card.gotoAndPlay());
    });
    this.updateInfoFree();
    this.startAutoChooseFree();
  }

  private _onTap(index: number): void {
    this._autoChooseItem = false;
    this._sendItem(index);
  }

  private _sendItem(index: number): void {
    if (!this._isOffering) return;
    this._lockCards();
    game().soundController.cue('playSoundChooseFreeSpin');
    game().requestController.sendChooseItemFreeSpin(index);
  }

  private _lockCards(): void {
    this._isOffering = false;
    this._picker.stop();
    for (const card of this._listItemFreeChoose) card.enabledItem(false);
  }

  // Extra spins

  updateTextMoreFree(total = game().gameBoard.totalFreeSpinExtra): void {
    this._txtFreeSpinExtra.text = `${total} ${messageText('txtNumberSpinRemain')}`;
    gsap.to(this._txtFreeSpinExtra, { alpha: 1, duration: BEAT, overwrite: true });
  }

  /** The number reel has gone. Only the picked card stays, at the end of the row. Ends the step 'extraReel'. */
  showMoreFree(): void {
    this.isFreeSpinExtra = true;
    this.updateTextMoreFree();
    for (const card of this._listItemFreeChoose) gsap.to(card, { ...this._placeInExtraSpins(card), duration: BEAT });
    this.after(3 * BEAT, () => game().displayController.goOn('extraReel'));
  }

  /** The run begins or goes on with a card that is turned already. */
  showMoreFreeMaxBet(value: number): void {
    const last = this._listItemFreeChoose.at(-1)!;
    last.isChoose = this.isFreeSpinExtra = true;
    last.showValueItem(value);
    for (const card of this._listItemFreeChoose) card.position.copyFrom(this._placeInExtraSpins(card));
    if (game().gameBoard.totalFreeSpinExtra > 0) this.updateTextMoreFree();
  }

  private _placeInExtraSpins(card: MonoFreeSpinCard): PointData {
    if (card.isChoose) return this._listItemFreeChoose.at(-1)!.positionDefault;
    return { x: card.x, y: AppInfo.appRealHeight + card.height / 2 };
  }

  hideMoreFreeSpin(onBack: () => void): void {
    this.isFreeSpinExtra = false;
    gsap.to(this._txtFreeSpinExtra, { alpha: 0, duration: BEAT, overwrite: true });
    for (const card of this._listItemFreeChoose) gsap.to(card, { ...card.positionDefault, duration: BEAT });
    this.after(BEAT, onBack);
  }
}
