import { gsap } from 'gsap';
import { Container, Graphics, Sprite } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { MonoItemIds } from '../../../../net/protocol/mono.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { outline } from '../../../../ui/extensions/text.ts';
import { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { makeBackdrop } from '../../framework/shade.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { lettering } from '../looks.ts';
import { isMoneyPrize, MonoBonusSpinItem } from './MonoBonusSpinItem.ts';

/** The prizes in the order in which they pass by. */
const listId = [6, 4, 3, 8, 1, 10, 5, 11, 8, 3];
const HEIGHT_ITEM = 110;
const STRIP_X = 380;
/** A pass moves the strip by four cells, between these two places. */
const PASS = { from: -330, to: 110, cells: 4 };
const PASS_SECONDS = [0.6, 0.6, 0.6, 0.6, 0.72, 0.72, 0.72, 0.72];
/** The cell that ends beside the pointer. */
const WIN_CELL = 3;
/** With this, the pointer shows a cell before the first turn too, and not the line between two. */
const FIRST_Y = 55;
/** In seconds: the count-downs before an automatic turn and before the curtains, and the wait for the popup. */
const WAITS = { autoTurn: 5, close: 3, popup: 7 };

/** The wheel. Its result is known before it is shown, so its button sends nothing. */
export class MonoCompoBonusSpin extends SlotCompo {
  private _cells: MonoBonusSpinItem[] = [];
  private _strip!: Container;
  private _btnSpin!: TextureButton;
  private _currentIndex = 0;
  private _result = { prize: 0, coins: 0 };
  /** To the automatic turn, later to the curtains. */
  private _countDown?: Delay;

  protected build(): void {
    this.visible = false;
    this.addChild(makeBackdrop(texture(atlas.background, 'BackgroundBonusSpin')));
    this._buildStrip();
    this.addChild(new Sprite({ texture: texture(atlas.wheel, 'Kim'), x: 840, y: 330 }));
    this._buildButton();
    this.addChild(new Sprite({ texture: texture(atlas.wheel, 'Shadow'), x: 400, y: 115, eventMode: 'none' }));
  }

  updateResultBonusSpin(prize: number, coins: number): void {
    this._result = { prize, coins };
  }

  showUI(): void {
    const { soundController, gameBoard, componentController } = game();
    this.visible = this._btnSpin.enabled = true;
    componentController.compoGroupScrollLine.pauseTimeLineWinStep();
    soundController.cue('playSoundBgBonusSpin');
    for (const cell of this._cells) {
      cell.updateValueMoney();
      cell.playEffect();
    }
    if (!gameBoard.autoSpinSelected) return;
    this._countDown = this.countDown(messageText('MessageAutoPlayBonusSpin'), WAITS.autoTurn, () =>
      this.playEffectScroll(),
    );
  }

  playEffectScroll(): void {
    if (!this._btnSpin.enabled) return;
    this._btnSpin.enabled = false;
    this._countDown?.kill();
    game().soundController.cue('playSoundSpin');

    const turn = this.keep(gsap.timeline({ onComplete: () => this._handlerResultEndBonus() }));
    const addPass = (y: number, duration: number, prize?: number): void => {
      turn.call(() => this._shiftCells(prize));
      turn.fromTo(this._strip, { y: PASS.from }, { y, duration, ease: 'none', immediateRender: false });
    };
    turn.to(this._strip, { y: PASS.to, duration: 0.3, ease: 'back.in(2)' });
    for (const seconds of PASS_SECONDS) addPass(PASS.to, seconds);
    addPass(NumberUtils.randRange(40, 70), 1.8, this._result.prize);
  }

  /** The prize beside the pointer. */
  get shownPrize(): number {
    return this._cells[WIN_CELL]!.id;
  }

  /** Closes the curtains over the wheel. An automatic pick of what follows waits until they are open again. */
  effectHideUI(): void {
    const { displayController, componentController } = game();
    const whenOpened = (): void => {
      componentController.compoBonusHand.startAutoChooseHand();
      componentController.compoFreeSpin.startAutoChooseFree();
    };
    displayController.effectCloseCurtains(() => this.hideUI(), whenOpened);
  }

  hideUI(): void {
    const { gameBoard, soundController } = game();
    this._countDown?.kill();
    this.visible = gameBoard.isBonusSpin = false;
    for (const cell of this._cells) cell.stopEffect();
    if (!gameBoard.isFreeSpin) soundController.playSoundBGMiniGame();
  }

  private _buildStrip(): void {
    const clip = this.addChild(new Container({ x: STRIP_X, eventMode: 'none' }));
    const curved = clip.addChild(new Container());
    clip.mask = this.addChild(new Graphics().rect(STRIP_X + 20, 115, 500, 600).fill(0xffffff));
    this._strip = curved.addChild(new Container({ y: FIRST_Y }));
    this._cells = listId.map((id) => this._strip.addChild(new MonoBonusSpinItem(id)));
    this._cells.forEach((cell, index) => (cell.y = index * HEIGHT_ITEM));
    game().reelFilter.addFilterBonusSpin(curved, STRIP_X);
  }

  private _buildButton(): void {
    const [up, hover, down] = ['btnSpin', 'btnSpinHover', 'btnSpinDisable'].map((name) => texture(atlas.wheel, name));
    const style = { ...lettering('fontHanzel', 22), ...outline('#075004', 4) };
    this._btnSpin = this.addChild(new TextureButton(up!, hover, down, 'btnSpinWheel'));
    this._btnSpin.position.set(1090 - up!.width / 2, 385 - up!.height / 2);
    this._btnSpin.addChild(centredText(messageText('txtBtnSpin'), style, up!.width / 2, up!.height / 2));
    this._btnSpin.mouseclick = () => this.playEffectScroll();
  }

  /** Hands the prizes one pass down, so that the passes join without a jump. */
  private _shiftCells(prize?: number): void {
    for (let index = this._cells.length - 1; index >= 0; index--) {
      const id = this._cells[index - PASS.cells]?.id ?? listId[++this._currentIndex % listId.length]!;
      this._cells[index]!.changeItemRoll(index === WIN_CELL ? (prize ?? id) : id);
    }
  }

  private _handlerResultEndBonus(): void {
    const { displayController, requestController, gameBoard } = game();
    const { prize, coins } = this._result;
    for (const cell of this._cells) cell.playEffect();
    displayController.resetInfoBonus();
    if (isMoneyPrize(prize)) this.after(WAITS.popup, () => displayController.showEffectWinBonusSpin(coins));
    else if (prize === MonoItemIds.BONUS_FREESPIN) displayController.showStartFreeSpin();
    else {
      gameBoard.isUtilitiesSpin = true;
      requestController.sendStartUtilitySpin();
    }
    this._countDown = this.countDown(messageText('MessageAutoOffBonusSpin'), WAITS.close, () => this.effectHideUI());
  }
}
