import { gsap } from 'gsap';
import { stopTweensOf } from '../../../core/tweens.ts';
import { textures } from '../../../net/resources/Atlases.ts';
import { lockPlace } from '../../../rules/fish/fishTables.ts';
import { GIFT_BOX } from '../../../rules/fish/fishTypes.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import { canBeLocked, isAimed } from '../room/LockChoice.ts';
import type { EntityFish } from './EntityFish.ts';

const SECONDS_A_TURN = 4;

/** The marks on a fish that may be chosen, and on one that somebody aims at. They stay with the fish. */
export class FishLock {
  /** The mark rests on the fish's origin and doesn't turn. */
  isStill = false;
  /** While the player chooses a fish, a sign on it invites the tap. */
  isOffered = true;
  private _mark?: MovieClip;
  private _isLock = false;
  private _offer?: MovieClip;
  private _isPointedAt = false;
  private _isLifted = false;

  constructor(private readonly _fish: EntityFish) {}

  /** Shows the mark while any gun aims at the fish. */
  refresh(): void {
    const { seats } = this._fish.room;
    if (seats.listBaseStation.some(({ compoGun }) => compoGun.lockFishID === this._fish.id)) this.lock();
    else this._hide();
  }

  lock(): void {
    if (this._isLock) return;
    this._isLock = true;
    const mark = (this._mark ??= this._makeMark());
    mark.visible = true;
    if (this.isStill) return;
    mark.gotoAndPlay(0);
    gsap.fromTo(
      mark,
      { rotation: 0 },
      { rotation: 2 * Math.PI, duration: SECONDS_A_TURN, ease: 'none', repeat: -1, overwrite: true },
    );
  }

  /** Nobody aims at the fish any more: neither I, nor a gun, nor a bullet on its way. */
  unLock(): void {
    this._fish.room.displayController.firing.forget(this._fish);
    this._hide();
    this.unreadyForLock();
  }

  /** A fish that has left the view can't be aimed at. */
  refreshIsLock(): void {
    if (this._isLock && !this._fish.hasInView) this.unLock();
  }

  /** The player may choose this fish with a tap. */
  readyForLock(): void {
    const fish = this._fish;
    this._lift();
    fish.eventMode = 'static';
    fish.cursor = 'pointer';
    fish.mouseclick = (event) =>
      fish.room.displayController.lockChoice.onMousecClickToClock(fish, isAimed(event, this._isPointedAt));
    fish.mouseover = () => (this._isPointedAt = true);
    fish.mouseout = () => (this._isPointedAt = false);
    if (!this.isOffered || !canBeLocked(fish)) return;
    this._offer ??= this._makeOffer();
    this._offer.visible = true;
    this._offer.play();
    this.keepUpright();
  }

  /** A tap makes this fish the target of my lightning. `unreadyForLock` ends it. */
  readyForFireLightning(): void {
    const fish = this._fish;
    this._lift();
    fish.eventMode = 'static';
    fish.cursor = 'pointer';
    fish.mouseclick = () => (fish.room.gameBoard.fishLightning = fish);
  }

  unreadyForLock(): void {
    const fish = this._fish;
    if (fish.eventMode === 'none') return;
    this._letDown();
    fish.eventMode = 'none';
    fish.mouseclick = fish.mouseover = fish.mouseout = undefined;
    if (!this._offer) return;
    this._offer.visible = false;
    this._offer.stop();
  }

  /** However the fish turns. */
  keepUpright(): void {
    if (this._offer?.visible) this._offer.rotation = -this._fish.rotation;
  }

  /** Touches don't reach the members of a flock. */
  private _lift(): void {
    const { shoal, layerFish } = this._fish.room;
    if (this._fish.parent !== shoal.members) return;
    this._isLifted = true;
    layerFish.addChild(this._fish);
  }

  private _letDown(): void {
    const { shoal, layerFish } = this._fish.room;
    if (this._isLifted && this._fish.parent === layerFish) shoal.members.addChild(this._fish);
    this._isLifted = false;
  }

  private _hide(): void {
    this._isLock = false;
    if (!this._mark) return;
    stopTweensOf(this._mark);
    this._mark.visible = false;
    this._mark.stop();
  }

  private _makeOffer(): MovieClip {
    const look = { y: this._fish.type === GIFT_BOX ? 65 : 0, anchor: 0.5, alpha: 0.7, animationSpeed: 0.25 };
    return this._fish.addChild(new MovieClip(textures('AtlasBaseStation', 'lockInFish'), look));
  }

  private _makeMark(): MovieClip {
    const look = { label: 'lockSprite', anchor: 0.5, animationSpeed: 0.3 };
    const mark = new MovieClip(textures('AtlasGun', 'gunLock'), look);
    if (!this.isStill) mark.position.set(...lockPlace(this._fish.type));
    return this._fish.addChild(mark);
  }
}
