import { gsap } from 'gsap';
import { Texture } from 'pixi.js';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';

export interface CoinArt {
  closed: Texture;
  /** The animation before the face shows. */
  opening: Texture[];
  /** The face of kind k is entry k - 1. */
  faces: Texture[];
}

/** The flip with which a face appears: from a horizontal scale to the coin's own. */
export interface CoinFlip {
  fromScaleX: number;
  seconds: number;
}

/** A coin that lies face down until its kind is known. */
export class PickCoin extends MovieClip {
  /** 0 while it is closed. */
  kind = 0;

  constructor(
    private readonly _art: CoinArt,
    private readonly _flip: CoinFlip,
    private readonly _size = 1,
  ) {
    super([_art.closed], { anchor: 0.5, animationSpeed: 0.2, loop: false });
    this.reset();
  }

  reset(): void {
    this.show(0);
  }

  /** Shows a face at once, as after a lost connection. */
  show(kind: number): void {
    this.kind = kind;
    this.onComplete = undefined!;
    gsap.killTweensOf(this);
    this.scale.set(this._size);
    this.textures = [kind === 0 ? this._art.closed : (this._art.faces[kind - 1] ?? Texture.EMPTY)];
    this.gotoAndStop(0);
  }

  open(kind: number): void {
    this.kind = kind;
    this.textures = this._art.opening;
    this.onComplete = () => {
      const { fromScaleX, seconds } = this._flip;
      this.show(kind);
      gsap.fromTo(this, { scaleX: fromScaleX }, { scaleX: this._size, duration: seconds, ease: 'back.out(1.2)' });
    };
    this.gotoAndPlay(0);
  }
}
