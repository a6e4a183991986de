import { gsap } from 'gsap';
import { Container, Graphics } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';

const STAGE_Y = 400;
/** The part of the animation that lies in the reels' window, measured from its centre. */
const WINDOW = { top: -240, height: 405, extraWidth: 3 };

/** The light that bursts over a reel whose scatter has won free spins. */
export class ItemEffectScatter extends Container {
  private readonly _movie = this.addChild(
    new MovieClip(textures(atlas.item, 'winFreeRun'), { anchor: 0.5, animationSpeed: 0.25, loop: false }),
  );

  constructor() {
    super({ y: STAGE_Y, visible: false });
    const width = this._movie.width + WINDOW.extraWidth;
    this.mask = this.addChild(new Graphics().rect(1 - width / 2, WINDOW.top, width, WINDOW.height).fill(0xffffff));
  }

  playEffectScrollFree(onEnd?: () => void): void {
    const onComplete = (): void => {
      this.visible = false;
      onEnd?.();
    };
    game().soundController.cue('playSoundSpecialEffect');
    this.visible = true;
    this.alpha = 1;
    this._movie.onComplete = () => void gsap.to(this, { alpha: 0, duration: 0.4, ease: 'none', onComplete });
    this._movie.gotoAndPlay(0);
  }
}
