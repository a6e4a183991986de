import { gsap } from 'gsap';
import { textures } from '../../../net/resources/Atlases.ts';
import { lockPlace } from '../../../rules/fish/fishTables.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import type { EntityFish } from './EntityFish.ts';

const SECONDS_A_TURN = 4;

/** The mark on a fish that somebody aims at. It is made at first use and stays with the fish. */
export class FishLock {
  private _mark?: MovieClip;
  private _isShown = false;

  constructor(private readonly _fish: EntityFish) {}

  get isLocked(): boolean {
    return this._isShown;
  }

  /** Shows the mark while any gun aims at the fish. */
  refresh(): void {
    const { seats } = this._fish.room;
    if (seats.listBaseStation.some(({ compoGun }) => compoGun.lockFishID === this._fish.id)) this._show();
    else this._hide();
  }

  /** Nobody aims at the fish any more: neither I, nor a gun, nor a bullet on its way. */
  unLock(): void {
    this._fish.room.displayController.firing.forget(this._fish);
    this._hide();
  }

  private _show(): void {
    if (this._isShown) return;
    this._isShown = true;
    const mark = (this._mark ??= this._makeMark());
    mark.visible = true;
    mark.gotoAndPlay(0);
    gsap.fromTo(
      mark,
      { rotation: 0 },
      { rotation: 2 * Math.PI, duration: SECONDS_A_TURN, ease: 'none', repeat: -1, overwrite: true },
    );
  }

  private _hide(): void {
    this._isShown = false;
    if (!this._mark) return;
    gsap.killTweensOf(this._mark);
    this._mark.visible = false;
    this._mark.stop();
  }

  private _makeMark(): MovieClip {
    const mark = new MovieClip(textures('AtlasGun', 'gunLock'));
    mark.name = 'lockSprite';
    mark.anchor.set(0.5);
    mark.animationSpeed = 0.3;
    mark.position.set(...lockPlace(this._fish.type));
    return this._fish.addChild(mark);
  }
}
