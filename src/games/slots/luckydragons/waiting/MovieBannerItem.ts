import { Container } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { MoviePlusFree } from '../../parts/freespins/MoviePlusFree.ts';
import { atlas } from '../atlases.ts';
import { symbols } from '../symbols.ts';

/** Not a symbol of the reels: the badge that counts free spins. */
export const BADGE = 13;

/** A symbol on a banner. A scatter shows a plus when it plays. */
export class MovieBannerItem extends Container {
  readonly isFree: boolean;
  readonly item: MovieClip;
  private readonly _itemPlus?: MoviePlusFree;

  constructor(id: number) {
    super();
    this.isFree = id === symbols.scatter;
    const frames = textures(atlas.item, id === BADGE ? 'numberScatterRun' : `item${id}Run`);
    const look = { anchor: 0.5, scale: this.isFree ? 0.35 : 0.75, loop: false, animationSpeed: 0.2 };
    this.item = this.addChild(new MovieClip(frames, look));
    if (this.isFree) this._itemPlus = this.item.addChild(new MoviePlusFree(textures(atlas.item, 'plusFreeRun')));
  }

  set onComplete(call: () => void) {
    this.item.onComplete = call;
  }

  gotoAndPlay(frame: number): void {
    this.item.gotoAndPlay(frame);
    this._itemPlus?.playMovie();
  }
}
