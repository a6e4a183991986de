import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import type { Cell } from '../../../../rules/slots/board.ts';
import { cellsWhere, heartMoves, isHeart, triggerHearts } from '../../../../rules/slots/hearts.ts';
import type { HeartMove } from '../../../../rules/slots/hearts.ts';
import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import type { CompoGroupScrollLine } from '../reels/CompoGroupScrollLine.ts';
import { BonusCurtain, CURTAIN_CLOSE_SECONDS } from './BonusCurtain.ts';
import { COnfigParticleExplode, ConfigParticleStartBonus, starArt } from './bonusParticles.ts';
import { CompoGroupScrollBonus, dimName } from './CompoGroupScrollBonus.ts';
import { CompoLineLock } from './CompoLineLock.ts';
import { RemainSpinBar } from './RemainSpinBar.ts';
import { ScrollItemBonus } from './ScrollItemBonus.ts';

const CENTRE = { x: 640, y: 360 };
/** In seconds. */
const TIMES = { stars: 1.5, glide: 0.5, beforeExplosion: 1, explosion: 0.5, firstTurn: 1, betweenTurns: 1.5 };

const heartName = ({ reel, row }: Cell): string => `itemHeart${reel}${row + 2}`;

/** The hold-and-spin bonus: hearts stay, the other cells roll again, and the server counts the turns. */
export class DiamondHeartBonusGame extends SlotCompo {
  compoGroupScroll!: CompoGroupScrollBonus;
  compoLineLock!: CompoLineLock;

  private readonly _hearts = new Container({ label: 'hearts' });
  private _curtain!: BonusCurtain;
  private _bar!: RemainSpinBar;
  private _stars!: ParticleArtEffect;
  private _burst!: ParticleArtEffect;
  private _explosion!: Sprite;
  /** The next turn can be asked for. */
  awaitsRequest = false;
  private _nextTurn?: Delay | undefined;

  protected build(): void {
    const placeOf = (cell: Cell) => this._reels.placeOf(cell);
    this.visible = false;
    this.eventMode = 'none';
    this._curtain = this.addChild(new BonusCurtain());
    this.compoGroupScroll = this.addChild(new CompoGroupScrollBonus(placeOf));
    this.compoLineLock = this.addChild(new CompoLineLock(placeOf));
    this._bar = this.addChild(new RemainSpinBar());
    this._stars = this.addChild(new ParticleArtEffect(starArt, ConfigParticleStartBonus));
    this.addChild(this._hearts);
    const explosion = new Sprite({ texture: texture(atlas.bonus, 'Explode'), anchor: 0.5, ...CENTRE, visible: false });
    this._explosion = this.addChild(explosion);
    this._burst = this.addChild(new ParticleArtEffect(starArt, COnfigParticleExplode));
    for (const part of [this.compoGroupScroll, this._stars, this._burst]) part.init();
  }

  // The opening

  addRemainSpinBonus(count: number): void {
    this._bar.reset(count);
  }

  override show(): void {
    this.visible = true;
    this._stars.playParticle(0, 0);
    this._createItemFake();
    game().soundController.cue('playSoundStartBonusDiamond');
    this.after(TIMES.stars, () => this._effectShowBonus());
  }

  /** The hearts that have opened the bonus. */
  checkItemFake(): Cell[] {
    return triggerHearts(game().gameBoard.listResult);
  }

  private _createItemFake(): void {
    for (const cell of this.checkItemFake()) {
      const { type, value } = this._reels.cellAt(cell);
      this._addHeart(cell, type, value);
    }
    this._reels.stopEffectAllItem();
  }

  private _effectShowBonus(): void {
    game().displayController.hideAllItemScrollLine();
    this._curtain.close();
    this._bar.rise(() => this.setItemRemainActive());
    this.after(CURTAIN_CLOSE_SECONDS, () => {
      this._stars.stopParticle();
      this._moveHeart(heartMoves(this.checkItemFake(), game().gameBoard.listHeartSwap));
    });
  }

  private _moveHeart(moves: HeartMove[]): void {
    // All are looked up before any is renamed, because one may move to the cell that another leaves.
    const moving = moves.map((move) => ({ ...move, heart: this._heartAt(move.from)! }));
    for (const { heart, to } of moving) {
      heart.label = heartName(to);
      gsap.to(heart, { x: this._reels.placeOf(to).x, duration: TIMES.glide, ease: 'none' });
    }
    this._reels.moveHearts(moves);
    const arrival = moves.length > 0 ? TIMES.glide : 0;
    this.after(arrival, () => this._lockHearts());
    this.after(arrival + TIMES.beforeExplosion, () => this._effectExplodeAfterMergeHeart());
  }

  /** A bonus that is resumed has more hearts than those that opened it. */
  private _lockHearts(): void {
    const { listResultBonus, listRateBonus, listDataLock } = game().gameBoard;
    for (const cell of cellsWhere(listResultBonus, isHeart)) {
      const { reel, row } = cell;
      if (!this._heartAt(cell)) this._addHeart(cell, listResultBonus[reel]![row]!, listRateBonus[reel]?.[row]);
    }
    this.compoLineLock.drawALlSquare(listDataLock);
  }

  private _effectExplodeAfterMergeHeart(): void {
    this._explosion.visible = true;
    const grown = { scaleX: 5, scaleY: 5, alpha: 0.5, duration: TIMES.explosion, ease: 'none' };
    gsap.fromTo(this._explosion, { scaleX: 0.1, scaleY: 0.1, alpha: 0.9 }, grown);
    this._burst.playParticle(CENTRE.x, CENTRE.y);
    this.after(TIMES.explosion, () => {
      this._explosion.visible = false;
      this._burst.stopParticle();
      this._curtain.open();
      this.compoGroupScroll.showListScroll();
      this.hideBlurItemHeart();
      game().soundController.cue('playBGBonusDiamond');
      this.after(TIMES.firstTurn, () => this.awaitNextTurn(0));
    });
  }

  // The turns

  /** Asks for the next turn after `seconds`, or at the player's tap. Without `seconds` only a tap asks. */
  awaitNextTurn(seconds?: number): void {
    const { gameBoard, displayController, componentController } = game();
    if (gameBoard.isEndBonus) {
      this.after(seconds ?? 0, () => displayController.showResultBonus());
      return;
    }
    this.awaitsRequest = true;
    this._nextTurn =
      seconds === undefined ? undefined : this.after(seconds, () => componentController.compoButton.btnSpin.spin());
    displayController.updateControls();
  }

  /** False, and nothing sent, unless the last turn has been shown. */
  requestTurn(): boolean {
    if (!this.awaitsRequest) return false;
    this.awaitsRequest = false;
    this._nextTurn?.kill();
    const { displayController, requestController } = game();
    displayController.updateControls();
    requestController.sendTurningBonusGameDiamond();
    return true;
  }

  /** Frames, lamps and values follow the last roll, or they would give the result away. */
  playTurn(): void {
    this.compoGroupScroll.playEffectScrolllBonus(() => {
      this.hideBlurItemHeart();
      this.compoLineLock.drawALlSquare(game().gameBoard.listDataLock);
      this.setItemRemainActive();
      this.updateListRateHeart();
      this.awaitNextTurn(TIMES.betweenTurns);
    });
  }

  /** A heart that has landed gets a standing heart, whose value shows with the next update. */
  createItemFakeAtPosition(type: number, cell: Cell): void {
    if (this._heartAt(cell)) return;
    this._addHeart(cell, type);
    game().soundController.cue('playSoundShowHeartDiamond');
  }

  setItemRemainActive(remaining = game().gameBoard.miniGamePoint): void {
    this._bar.light(remaining);
  }

  updateListRateHeart(): void {
    game().gameBoard.listRateBonus.forEach((rates, reel) => {
      rates.forEach((rate, row) => this._heartAt({ reel, row })?.playEffectChangeRating(rate));
    });
  }

  hideBlurItemHeart(): void {
    for (const cell of game().gameBoard.listDataLock.flat()) {
      this.hideBlurAtPosition(cell.row, cell.reel);
      this.compoGroupScroll.setHiddenItemRollBonus(cell);
    }
  }

  hideBlurAtPosition(row: number, column: number): void {
    const dim = this.compoGroupScroll.getChildByLabel(dimName({ reel: column, row }));
    if (dim) dim.visible = false;
  }

  // The end

  leave(): void {
    game().displayController.resumeMusic();
    game().displayController.endBonusGame();
  }

  clearAllItem(): void {
    for (const heart of this._hearts.removeChildren()) heart.destroy();
    this.compoLineLock.clearListSquare();
    this.compoGroupScroll.clearListScroll();
    this.awaitsRequest = false;
    this.hide();
    game().displayController.showAllItemScrollLine();
  }

  private get _reels(): CompoGroupScrollLine {
    return game().componentController.compoGroupScrollLine;
  }

  private _heartAt(cell: Cell): ScrollItemBonus | null {
    return this._hearts.getChildByLabel(heartName(cell)) as ScrollItemBonus | null;
  }

  private _addHeart(cell: Cell, type: number, rate?: number): void {
    const heart = this._hearts.addChild(new ScrollItemBonus());
    heart.label = heartName(cell);
    heart.position.copyFrom(this._reels.placeOf(cell));
    heart.init();
    heart.changeIcon(type, rate);
    heart.playSpecialEffect();
  }
}
