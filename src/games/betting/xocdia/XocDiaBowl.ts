import { gsap } from 'gsap';
import { Container, Point, Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { NumberUtils } from '../../../core/utilities/NumberUtils.ts';
import { BEADS } from '../../../rules/betting/xocdia.ts';
import { GameCompo } from '../../shared/GameCompo.ts';
import { beadPicture, game, tablePicture } from './game.ts';

const EASE = 'power1.out';
const LID = { closedRise: 5, liftedY: -200, closeSeconds: 0.3, liftSeconds: 1 };
/** Of the beads' area from the bowl's corner, and between two beads. */
const BEAD = { x: 22, y: 20, gap: 5 };

const SHAKE_SCALE = 1.2;
const GROW_SECONDS = 0.5;
const SWING_SECONDS = 0.05;
const SHRINK_AT = 1.55;
/** Pixels from the rest position, one swing after the other. */
const SWINGS = [-80, 40, -70, 30, -70, 30, -70, 30, -60, 20, -60, 20, -60, 20, -60, 20, -60];
const JITTER = { pixels: 5, frames: 30, seconds: 0.5 };
/** The table stays dim this long after the lid is up. */
const DIM_SECONDS = 0.5;

/** The plate with four beads under its lid. */
export class XocDiaBowl extends GameCompo {
  private readonly _plate = new Sprite(tablePicture('DiaBody'));
  private readonly _lid = new Sprite({ texture: tablePicture('DiaHead'), label: 'lid' });
  private readonly _beads = Array.from({ length: BEADS }, () => new Sprite({ label: 'bead', visible: false }));
  /** Holds the parts, so that the jitter and the swings don't overwrite each other. */
  private readonly _body = new Container();
  private readonly _rest = new Point();

  private _result = 0;
  private _beadPoints?: PointData[];
  /** From a result until the lid has closed again. */
  private _isArmed = false;
  private _motion?: gsap.core.Animation;
  private _addToStrip?: () => void;

  /** The middle of the resting bowl on the stage. */
  get middleX(): number {
    return this._rest.x + this._plate.width / 2;
  }

  private get _centredY(): number {
    return (this._plate.height - this._lid.height) / 2;
  }

  protected build(): void {
    this.eventMode = 'none';
    this._lid.position.set((this._plate.width - this._lid.width) / 2, this._centredY);
    this.addChild(this._body).addChild(this._plate, ...this._beads, this._lid);
  }

  updatePosition(x: number, y: number): void {
    this._rest.set(x, y);
    this.position.set(x, y);
  }

  /** An open bowl is closed first. */
  shake(): void {
    if (this._isArmed) return this.reset();
    this._standStill();
    const { x, y } = this._rest;
    const growth = (SHAKE_SCALE - 1) / 2;
    const grown = { x: x - growth * this._plate.width, y: y - growth * this._plate.height };
    const timeline = gsap.timeline({ defaults: { duration: GROW_SECONDS, ease: EASE } });
    timeline.to(this, grown, 0).to(this.scale, { x: SHAKE_SCALE, y: SHAKE_SCALE }, 0).add(this._jitter(), 0);
    [...SWINGS.map((swing) => x + swing), grown.x].forEach((to, index) => {
      timeline.to(this, { x: to, duration: SWING_SECONDS }, GROW_SECONDS + index * SWING_SECONDS);
    });
    this._motion = this.keep(timeline.to(this, { x, y }, SHRINK_AT).to(this.scale, { x: 1, y: 1 }, SHRINK_AT));
    game().soundController.playMusicXocDiaXDV();
  }

  /** Closes the lid, then shakes. */
  reset(): void {
    this._standStill();
    const onComplete = (): void => this.tweenDiskResetComplete();
    const y = this._centredY - LID.closedRise;
    this._motion = gsap.to(this._lid, { y, duration: LID.closeSeconds, ease: EASE, onComplete });
  }

  tweenDiskResetComplete(): void {
    this._isArmed = false;
    this.shake();
  }

  /** Closes the lid at once. */
  cancelEffect(): void {
    this._standStill();
    this._lid.y = this._centredY - LID.closedRise;
    this._isArmed = false;
  }

  /** Takes the result and begins the round's reveal; the lid stays down until `showResultEnd`. */
  showResult(result: number): void {
    const { reveal, componentController, displayController } = game();
    this._standStill();
    this._result = result;
    this._beadPoints = undefined;
    this._lid.y = this._centredY;
    this._isArmed = true;
    componentController.compoCountDownTimer.hide();
    reveal.begin();
    this._addToStrip = reveal.owe(() => displayController.containerResult.compoResult.updateResult(result));
  }

  showResultEnd(): void {
    this.runEffectShowResult();
    this.drawBeadRedAndWhite();
  }

  runEffectShowResult(): void {
    const { reveal, displayController: display } = game();
    display.containerBoard.showHighLine(this._result);
    display.visibleMaskForEffect(true);
    this._addToStrip?.();
    reveal.keep(gsap.to(this._lid, { y: LID.liftedY, duration: LID.liftSeconds, ease: EASE }));
    reveal.after(LID.liftSeconds, () =>
      game().componentController.compoPhinhAnimation.handleResultEffect(this._result),
    );
    reveal.after(LID.liftSeconds + DIM_SECONDS, () => game().displayController.visibleMaskForEffect(false));
  }

  /** Red beads fill the places from the top left to the bottom right. */
  drawBeadRedAndWhite(): void {
    this._beads.forEach((bead, index) => (bead.texture = beadPicture(index < this._result)));
    this._beadPoints ??= this.randomPosition();
    this._beadPoints.forEach(({ x, y }, index) => {
      Object.assign(this._beads[index]!, { x: x + BEAD.x, y: y + BEAD.y, visible: true });
    });
  }

  /** One point in each quarter of the lid's middle, so that the beads never overlap. */
  randomPosition(): PointData[] {
    const within = (size: number, beadSize: number, half: number): number =>
      NumberUtils.randRange(((1 + half) * size) / 4, ((2 + half) * size) / 4 - beadSize - BEAD.gap);
    return this._beads.map(({ width, height }, index) => ({
      x: within(this._lid.width, width, index % 2),
      y: within(this._lid.height, height, Math.floor(index / 2)),
    }));
  }

  /** One frame of the jitter with which a shake begins. */
  onShakeRun(frame: number): void {
    const side = frame % 2 ? -1 : 1;
    const offset = frame < JITTER.frames ? side * JITTER.pixels : 0;
    this._body.position.set(offset, -offset);
  }

  private _jitter(): gsap.core.Tween {
    const count = { frame: 0 };
    const onUpdate = (): void => this.onShakeRun(Math.floor(count.frame));
    return gsap.to(count, { frame: JITTER.frames, duration: JITTER.seconds, ease: 'none', onUpdate });
  }

  /** Ends a shake or a closing, and puts the bowl on its place. */
  private _standStill(): void {
    this._motion?.kill();
    this._body.position.set(0);
    this.position.copyFrom(this._rest);
    this.scale.set(1);
  }
}
