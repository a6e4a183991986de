import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import type { Sprite } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';

const CENTRE = { x: 640, y: 360 };
/** While it flares, the symbol stands this far above the centre of its fire. */
const LIGHT_LIFT = 3;

function makeMovie(list: string, loop: boolean): MovieClip {
  return new MovieClip(textures(atlas.item, list), { anchor: 0.5, animationSpeed: 1 / 8, loop });
}

/** A scatter that leaves its reel and flies to the centre of the screen. */
export class ItemScatter extends Container {
  private readonly _fire = this.addChild(makeMovie('fireScatterRun', true));
  private readonly _effectLight = this.addChild(makeMovie('scatterRun', false));

  /** Takes the place and the size of a symbol on the reels. */
  cover(symbol: Sprite): void {
    const { width, height } = this._effectLight.texture;
    this.visible = true;
    this.scale.set(symbol.texture.width / width, symbol.texture.height / height);
    this.position.copyFrom(this.parent!.toLocal({ x: 0, y: 0 }, symbol));
    this._fire.visible = false;
    this._effectLight.y = 0;
    this._effectLight.gotoAndStop(0);
  }

  /** Flies to the centre. With `onFlared` it flares up there; otherwise it just goes. */
  playEffectItemFree(onFlared?: () => void): void {
    const onComplete = (): void => (onFlared ? this.tweenEffectLight(onFlared) : this.hideItem());
    gsap.to(this, { ...CENTRE, duration: 1.4, ease: 'none', onComplete });
  }

  tweenEffectLight(onFlared: () => void): void {
    game().soundController.cue('playSoundOngDia');
    this._fire.visible = true;
    this._effectLight.y = -LIGHT_LIFT;
    for (const movie of [this._fire, this._effectLight]) movie.gotoAndPlay(0);
    const onComplete = (): void => {
      this.hideItem();
      onFlared();
    };
    gsap.to(this, { scaleX: 1, scaleY: 1, duration: 1, ease: 'none' });
    gsap.to(this, { scaleX: 0, scaleY: 0, delay: 1.8, duration: 0.4, ease: 'none', onComplete });
  }

  hideItem(): void {
    this.visible = false;
    this._fire.stop();
  }
}
