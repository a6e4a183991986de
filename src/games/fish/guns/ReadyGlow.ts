import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';

/** Seconds for a turn; the two halos pass each other. */
const TURNS = { HaloDark: -9, HaloLight: 6 };

/** Rays behind my boss gun: its next shot is the special one. */
export class ReadyGlow extends Container {
  private readonly _turns: gsap.core.Tween[];

  constructor() {
    super({ label: 'readyGlow', eventMode: 'none', visible: false });
    this._turns = Object.entries(TURNS).map(([frame, seconds]) => {
      const halo = this.addChild(new Sprite({ texture: texture('AtlasBaseStation', frame), anchor: 0.5, scale: 2.4 }));
      const rotation = Math.sign(seconds) * 2 * Math.PI;
      return gsap.to(halo, { rotation, duration: Math.abs(seconds), ease: 'none', repeat: -1, paused: true });
    });
  }

  show(isOn: boolean): void {
    if (isOn === this.visible) return;
    this.visible = isOn;
    for (const turn of this._turns) turn.paused(!isOn);
    if (isOn)
      gsap.fromTo(this.scale, { x: 0, y: 0 }, { x: 1, y: 1, duration: 0.4, ease: 'back.out(2)', overwrite: true });
  }
}
