import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';

/** How the doors move. Times are seconds. */
export interface DoorMotion {
  close: { duration: number; ease: string };
  /** `delay` is the time for which the doors stay shut. */
  open: { delay: number; duration: number; ease: string };
}

export const USUAL_DOOR_MOTION: DoorMotion = {
  close: { duration: 1, ease: 'power1.out' },
  open: { delay: 0.5, duration: 1, ease: 'power1.out' },
};

/** Two doors that close over the screen, so that the scene behind them can be changed, and open again. */
export abstract class DoorTransitionBase extends SlotCompo {
  protected abstract get doors(): { left: Texture; right: Texture };
  protected readonly motion: DoorMotion = USUAL_DOOR_MOTION;

  protected leftDoor!: Sprite;
  protected rightDoor!: Sprite;

  /** The x of each door's left edge, open and shut. */
  protected get places(): Record<'left' | 'right', { open: number; shut: number }> {
    const width = AppInfo.appRealWidth;
    return { left: { open: -this.leftDoor.width, shut: 0 }, right: { open: width, shut: width / 2 } };
  }

  protected build(): void {
    const { left, right } = this.doors;
    this.leftDoor = this.addChild(new Sprite({ texture: left, eventMode: 'static' }));
    this.rightDoor = this.addChild(new Sprite({ texture: right, eventMode: 'static' }));
    this.visible = false;
  }

  /** Runs the whole transition. */
  protected close(onShut: () => void, onOpen: () => void): void {
    const { left, right } = this.places;
    this.visible = true;
    this._move(this.rightDoor, right);
    this._move(this.leftDoor, left, onShut, () => {
      this.visible = false;
      onOpen();
    });
  }

  private _move(door: Sprite, x: { open: number; shut: number }, onShut?: () => void, onOpen?: () => void): void {
    const open = (): void => {
      onShut?.();
      gsap.to(door, { x: x.open, ...this.motion.open, onComplete: () => onOpen?.() });
    };
    gsap.killTweensOf(door);
    gsap.fromTo(door, { x: x.open }, { x: x.shut, ...this.motion.close, onComplete: open });
  }
}
