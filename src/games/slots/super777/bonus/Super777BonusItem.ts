import { gsap } from 'gsap';
import { Container, Rectangle } from 'pixi.js';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { atlas } from '../atlases.ts';
import { movie } from '../looks.ts';
import { gemFrames } from './gems.ts';
import type { Gem } from './gems.ts';

const SPEED = { rest: 0.2, hover: 0.6 };
const LATEST_FIRST_FRAME = 29;

/** A spot on the treasure map. */
export class Super777BonusItem extends Container {
  /** It has been opened. */
  isChoose = false;

  private readonly _itemBonus = movie(atlas.bonus, 'ItemBonus', SPEED.rest, { label: 'closedSpot' });
  private readonly _animationBoom = movie(atlas.bonus, 'effectBoomBonus', 0.4, { x: -30, y: -37 });
  private readonly _gem = movie(atlas.bonus, 'gemAnimatedRed', SPEED.rest, { x: 25, y: 45 });

  constructor(
    readonly indexBonus: number,
    onTap: () => void,
  ) {
    super({ label: `spot${indexBonus}` });
    this.addChild(this._itemBonus, this._animationBoom, this._gem);
    this.hitArea = new Rectangle(0, 0, this._itemBonus.width, this._itemBonus.height);
    this._animationBoom.loop = false;
    this.mouseclick = onTap;
    this.pointerOver(() => this._playClosed(SPEED.hover));
    this.pointerOut(() => this._playClosed(SPEED.rest));
    this.resetItem();
  }

  /** Lets the spot grow out of the map, after a random delay. */
  showItemBonus(): void {
    this.visible = true;
    if (!this.isChoose) this._playClosed(SPEED.rest, NumberUtils.randRange(0, LATEST_FIRST_FRAME));
    const grow = { duration: 0.4, delay: 0.1 * NumberUtils.randRange(1, 10), ease: 'back.out(3)' };
    gsap.fromTo(this, { scaleX: 0, scaleY: 0, alpha: 0 }, { ...grow, scaleX: 1, scaleY: 1, alpha: 1 });
  }

  enabledItem(enabled: boolean): void {
    this.interactButtonMode = enabled && !this.isChoose;
  }

  open(): void {
    this._showOpen(true);
    this._animationBoom.gotoAndPlay(0);
  }

  /** Takes back a pick that the server has not accepted. */
  close(): void {
    this._showOpen(false);
    this._playClosed(SPEED.rest);
  }

  /** Shows what a spot that was not opened has hidden. */
  showResultItem(gem: Gem): void {
    this._itemBonus.visible = false;
    this._itemBonus.stop();
    this._gem.visible = true;
    this._gem.textures = gemFrames(gem);
  }

  resetItem(): void {
    gsap.killTweensOf(this);
    this._showOpen(false);
    this.visible = this._gem.visible = false;
    this._gem.stop();
  }

  private _showOpen(isOpen: boolean): void {
    this.isChoose = this._animationBoom.visible = isOpen;
    this._itemBonus.visible = !isOpen;
    this._itemBonus.stop();
    this._animationBoom.stop();
    this.enabledItem(false);
  }

  private _playClosed(speed: number, frame = 0): void {
    if (!this._itemBonus.visible) return;
    this._itemBonus.animationSpeed = speed;
    this._itemBonus.gotoAndPlay(frame);
  }
}
