import type { Texture } from 'pixi.js';
import { MovieClip } from '../extensions/MovieClip.ts';
import { PressEffect } from '../press/PressEffect.ts';
import { PressState, watchPress } from '../press/PressState.ts';
import type { PressLook } from '../press/PressState.ts';
import { stage } from '../stage.ts';
import { SingleUseCompo } from './SingleUseCompo.ts';

const TIME = 0.1;

/** A button whose looks are movies. It grows a little under the pointer. */
export class MovieButton extends SingleUseCompo {
  /** It alone takes the pointer. */
  readonly movie: MovieClip;
  callBackMouseClick?: () => void;
  callBackMouseHover?: () => void;
  callBackMouseOut?: () => void;

  private readonly _press = new PressState();

  constructor(
    public upTexture: Texture[],
    public hoverTexture = upTexture,
    public downTexture = upTexture,
    /** For owners that show it while the button may not be used. */
    public disableTexture = upTexture,
    name = '',
  ) {
    super();
    this.name = name;
    this.movie = this.addChild(new MovieClip(upTexture));
    if (!upTexture.length) {
      console.error('upTexture not empty or null');
      return;
    }
    this.movie.animationSpeed = 0.1;
    this.movie.play();
    this.movie.interactButtonMode = true;
    const middle = () => ({ x: this.movie.texture.width / 2, y: this.movie.texture.height / 2 });
    const effect = new PressEffect(this.movie, middle);
    watchPress(this.movie, (event) => {
      const look = this._press.next(event);
      this.movie.textures = this._picturesOf(look);
      // Under a finger a smaller button would not be seen.
      if (look === 'down') effect.play(stage.isMobilePage ? 1.1 : 0.9, TIME);
      else if (event === 'hover') effect.play(1.1, TIME);
      else effect.reset(TIME);
      if (event === 'hover') this.callBackMouseHover?.();
      if (event === 'out') this.callBackMouseOut?.();
    });
    this.movie.pointerTap(() => this.callBackMouseClick?.());
  }

  private _picturesOf(look: PressLook): Texture[] {
    if (look === 'down') return this.downTexture;
    return look === 'hover' ? this.hoverTexture : this.upTexture;
  }
}
