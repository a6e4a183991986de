import { gsap } from 'gsap';
import type { Container } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';

const centre = { x: 640, y: 360 };
const speed = 1 / 8;

/** A scatter that has left its reel and flies to the middle of the screen. */
export class ItemScatter extends MovieClip {
  constructor() {
    super(textures(atlas.item, 'scatterRun'));
    this.anchor.set(0.5);
    this.animationSpeed = speed;
    this.loop = false;
  }

  /** Lies exactly over a symbol on the reels. */
  cover(symbol: Container & { texture: { width: number } }): void {
    this.visible = true;
    this.alpha = 1;
    this.scale.set(symbol.texture.width / this.texture.width);
    this.position.copyFrom(this.parent!.toLocal({ x: 0, y: 0 }, symbol));
    this.gotoAndStop(0);
  }

  /** The last one flares up in the middle, and then calls back. */
  fly(isLast: boolean, onEnd: () => void): void {
    gsap.to(this, {
      ...centre,
      duration: 1.4,
      ease: 'sine.in',
      onComplete: () => {
        if (isLast) this.flare(onEnd);
        else this.visible = false;
      },
    });
  }

  private flare(onEnd: () => void): void {
    game().soundController.cue('lastScatter');
    this.textures = textures(atlas.item, 'fireScatterRun');
    this.loop = true;
    gsap.to(this, { scaleX: 1, scaleY: 1, duration: 1, ease: 'back.out(1.4)' });
    const onComplete = (): void => this.goOut(onEnd);
    gsap.to(this, { scaleX: 0, scaleY: 0, delay: 1.8, duration: 0.4, ease: 'back.in(1.4)', onComplete });
  }

  private goOut(onEnd: () => void): void {
    this.visible = false;
    this.textures = textures(atlas.item, 'scatterRun');
    this.loop = false;
    this.gotoAndStop(0);
    onEnd();
  }
}
