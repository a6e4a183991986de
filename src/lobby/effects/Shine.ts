import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { texture } from '../../net/resources/Atlases.ts';
import { OWN_ATLAS } from '../../net/resources/ownPictures.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';

export interface ShineBox {
  x: number;
  y: number;
  width: number;
  height: number;
  radius: number;
}

const WAY_SECONDS = 0.9;

/** A streak of light that runs over a button or a picture. */
export class Shine extends Container {
  private readonly streak: Sprite;

  constructor({ x, y, width, height, radius }: ShineBox) {
    super({ label: 'shine', eventMode: 'none', visible: false });
    this.position.set(x, y);
    this.streak = new Sprite({ texture: texture(OWN_ATLAS, 'sweep'), anchor: { x: 0.5, y: 0 } });
    this.streak.blendMode = 'add';
    this.streak.height = height;
    const mask = Graphics.RoundedRect(0, 0, width, height, radius, 0xffffff);
    this.addChild(this.streak, mask);
    this.mask = mask;
    this.way = width;
  }

  private readonly way: number;

  /** Once, or again and again with a pause of so many seconds. */
  play(pause = 0, delay = 0): void {
    this.stop();
    const [from, to] = [-this.streak.width / 2, this.way + this.streak.width / 2];
    gsap.fromTo(
      this.streak,
      { x: from },
      {
        x: to,
        duration: WAY_SECONDS,
        ease: 'sine.inOut',
        delay,
        repeat: pause ? -1 : 0,
        repeatDelay: pause,
        onStart: () => void (this.visible = true),
        onComplete: () => void (this.visible = false),
      },
    );
  }

  stop(): void {
    gsap.killTweensOf(this.streak);
    this.visible = false;
  }
}
