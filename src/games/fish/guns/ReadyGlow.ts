import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';

const TURN = 6;

/** Rays behind my boss gun: its next shot is the special one. */
export class ReadyGlow extends Container {
  private readonly _turn: gsap.core.Tween;

  constructor() {
    super({ label: 'readyGlow', eventMode: 'none', visible: false });
    const rays = this.addChild(
      new Sprite({ texture: texture('AtlasBaseStation', 'HaloLight'), anchor: 0.5, scale: 2.1 }),
    );
    this._turn = gsap.to(rays, { rotation: 2 * Math.PI, duration: TURN, ease: 'none', repeat: -1, paused: true });
  }

  show(isOn: boolean): void {
    if (isOn === this.visible) return;
    this.visible = isOn;
    this._turn.paused(!isOn);
    if (isOn)
      gsap.fromTo(this.scale, { x: 0, y: 0 }, { x: 1, y: 1, duration: 0.4, ease: 'back.out(2)', overwrite: true });
  }
}
