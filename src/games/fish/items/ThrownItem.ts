import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { NumberUtils } from '../../../core/utilities/NumberUtils.ts';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import type { BanCa } from '../room/BanCa.ts';

const ATLAS = 'AtlasEffectsInGame';
const FLIGHT = { near: 0.5, atMe: 1 };
const SPLASHED = 2;

export type Missile = 'Tomato' | 'Brick';
const SPLASHES = { Tomato: 'TomatoExplode', Brick: 'BrokenGlass' };

/** One of the things that fly in a throw. It goes when it has landed. */
export class ThrownItem extends Container {
  private readonly _icon: MovieClip;

  constructor(
    private readonly _room: BanCa,
    private readonly _missile: Missile,
  ) {
    super({ label: 'thrownItem', eventMode: 'none', visible: false });
    this._icon = this.addChild(new MovieClip(textures(ATLAS, `Icon${_missile}`), { anchor: 0.5 }));
  }

  /** From one player to another. */
  fly(from: PointData, to: PointData, delay: number): void {
    this.position.copyFrom(from);
    this._fly(to, FLIGHT.near, delay, () => this.destroy());
  }

  /** A throw at the own player: it flies out of the screen towards the viewer and splashes. */
  flyAtMe(from: PointData, to: PointData, delay: number): void {
    this.position.copyFrom(from);
    this.scale.set(0);
    this.alpha = 0.5;
    const size = Math.random() * NumberUtils.randRange(1, 3) + 0.5;
    gsap.to(this, { alpha: 1, duration: FLIGHT.atMe, delay, ease: 'none' });
    gsap.to(this.scale, { x: size, y: size, duration: FLIGHT.atMe, delay, ease: 'none' });
    this._fly(to, FLIGHT.atMe, delay, () => this._showComplete());
  }

  override destroy(): void {
    if (this.destroyed) return;
    this._room.stopDelays(this);
    super.destroy({ children: true });
  }

  private _fly({ x, y }: PointData, duration: number, delay: number, land: () => void): void {
    const rotation = Math.PI * NumberUtils.randRange(20, 50);
    gsap.to(this.position, { x, y, duration, delay, ease: 'none' });
    gsap.to(this, { rotation, duration, delay, ease: 'none' });
    this._room.after(delay, () => (this.visible = true), this);
    this._room.after(delay + duration, land, this);
  }

  private _showComplete(): void {
    const frame = SPLASHES[this._missile];
    this._room.shake({ from: -2, to: 3, seconds: 0.1, strength: 20, jumps: 30 });
    if (this._missile === 'Tomato') this._room.soundController.playTomatoExplode();
    else this._room.soundController.playBrokenGlass();
    // A brick stays in the broken glass.
    this._icon.visible = this._missile === 'Brick';
    const size = NumberUtils.randRange(2, 4);
    const splash = this.addChildAt(new Sprite({ texture: texture(ATLAS, frame), anchor: 0.5 }), 0);
    gsap.fromTo(splash, { alpha: 0 }, { alpha: 1, duration: 0.2, ease: 'power1.in' });
    gsap.fromTo(splash.scale, { x: 0.2, y: 0.2 }, { x: size, y: size, duration: 0.2, ease: 'power1.in' });
    gsap.to(this, { alpha: 0, duration: 0.2, delay: SPLASHED, overwrite: true });
    this._room.after(SPLASHED + 0.2, () => this.destroy(), this);
  }
}
