import { gsap } from 'gsap';
import { ColorMatrixFilter, Container, Graphics, Sprite } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import { CompoGun } from '../guns/CompoGun.ts';
import type { CompoBaseStation } from './CompoBaseStation.ts';
import { turnOnSeat } from './seatLayout.ts';

/** Seconds in which the ice grows or melts, and in which a stun wears off. */
const TRANSITION = 0.5;

type Affliction = 'stone' | 'ice' | 'stun';

/** A boss's attacks on a seat: stone, ice and stun. While any of them holds my seat, the room takes no input. */
export class CrowdControl {
  /** The running afflictions, each with the delay of its next step. */
  private readonly _running = new Map<Affliction, gsap.core.Tween>();
  private _stoneFilter?: ColorMatrixFilter;
  private _ice?: { container: Container; mask: Graphics };

  constructor(private readonly _seat: CompoBaseStation) {}

  turnedStone(seconds: number): void {
    this._stoneFilter ??= blackAndWhite();
    this._seat.filters = [this._stoneFilter];
    this._hold('stone', seconds, () => this.unturnedStone());
    this._seat.room.soundController.playStone();
  }

  unturnedStone(): void {
    this._seat.filters = [];
    this._release('stone');
  }

  freeze(seconds: number): void {
    this._ice ??= this._makeIce();
    this._ice.container.visible = true;
    this._growIce(1);
    this._hold('ice', seconds - TRANSITION, () => this.unfreeze());
    this._seat.room.soundController.playFrozen();
  }

  unfreeze(): void {
    const ice = this._ice;
    if (!ice) return;
    this._growIce(0);
    this._hold('ice', TRANSITION, () => {
      ice.container.visible = false;
      this._release('ice');
    });
  }

  stun(seconds = 1): void {
    const { compoGun, room } = this._seat;
    compoGun.stun();
    room.strongVibration();
    this._hold('stun', seconds - TRANSITION, () => this.unStun());
    room.soundController.playFrozen();
  }

  unStun(): void {
    this._seat.compoGun.releaseStuckEffect(CompoGun.STUNE);
    if (this._running.has('stun')) this._hold('stun', TRANSITION, () => this._release('stun'));
  }

  dispose(): void {
    for (const affliction of this._running.keys()) this._release(affliction);
    this._stoneFilter?.destroy();
  }

  private _hold(affliction: Affliction, seconds: number, next: () => void): void {
    const { room, isMe } = this._seat;
    this._running.get(affliction)?.kill();
    this._running.set(affliction, room.after(Math.max(seconds, 0), next, this));
    if (!isMe) return;
    room.displayController.firing.onMouseUpToStopFire();
    room.inputGate.hold(this);
  }

  private _release(affliction: Affliction): void {
    this._running.get(affliction)?.kill();
    this._running.delete(affliction);
    if (this._running.size) return;
    this._seat.room.stopDelays(this);
    this._seat.room.inputGate.release(this);
  }

  /** `height` is from 0 to 1. */
  private _growIce(height: number): void {
    gsap.to(this._ice!.mask.scale, { y: height, duration: TRANSITION, ease: 'steps(10)', overwrite: true });
  }

  private _makeIce(): { container: Container; mask: Graphics } {
    const ice = new Sprite({ texture: texture('AtlasBattleBossMedusa', 'Ice'), anchor: { x: 0.5, y: 1 } });
    const mask = new Graphics().rect(-ice.width / 2, -ice.height, ice.width, ice.height).fill(0xffffff);
    mask.scale.y = 0;
    ice.mask = mask;
    const container = new Container({ label: 'ice', eventMode: 'none', children: [ice, mask] });
    return { container: this._seat.addChild(turnOnSeat(container, this._seat.layout, 10, 25)), mask };
  }
}

function blackAndWhite(): ColorMatrixFilter {
  const filter = new ColorMatrixFilter();
  filter.blackAndWhite(false);
  return filter;
}
