import { gsap } from 'gsap';
import { Texture } from 'pixi.js';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';

export interface CoinArt {
  /** Face down. */
  closed: Texture;
  /** Spins until it is open. */
  opening: Texture[];
  /** What it can show, by its kind from 1. */
  faces: Texture[];
}

/** A coin that lies face down until it is known what it shows. */
export class PickCoin extends MovieClip {
  /** 0 as long as nobody knows. */
  kind = 0;

  constructor(
    private readonly art: CoinArt,
    private readonly size = 1,
  ) {
    super([art.closed]);
    this.anchor.set(0.5);
    this.animationSpeed = 0.3;
    this.loop = false;
    this.reset();
  }

  reset(): void {
    this.kind = 0;
    this.onComplete = undefined!;
    this.showStill(this.art.closed);
  }

  /** At once, as after a lost connection. */
  show(kind: number): void {
    this.kind = kind;
    this.onComplete = undefined!;
    this.showStill(this.art.faces[kind - 1] ?? Texture.EMPTY);
  }

  open(kind: number, onOpen?: () => void): void {
    this.kind = kind;
    gsap.killTweensOf(this);
    this.scale.set(this.size);
    this.textures = this.art.opening;
    this.loop = false;
    this.onComplete = () => {
      this.show(kind);
      gsap.fromTo(this, { scaleX: -this.size }, { scaleX: this.size, duration: 0.5, ease: 'back.out(1.2)' });
      onOpen?.();
    };
    this.gotoAndPlay(0);
  }

  /** What was found has arrived here. */
  land(kind: number): void {
    this.show(kind);
    gsap.fromTo(this, { scaleX: this.size * 1.7 }, { scaleX: this.size, duration: 0.4, ease: 'back.out(3)' });
    gsap.fromTo(this, { scaleY: this.size * 1.7 }, { scaleY: this.size, duration: 0.4, ease: 'back.out(3)' });
  }

  private showStill(picture: Texture): void {
    gsap.killTweensOf(this);
    this.alpha = 1;
    this.tint = 0xffffff;
    this.scale.set(this.size);
    this.textures = [picture];
    this.gotoAndStop(0);
  }
}
