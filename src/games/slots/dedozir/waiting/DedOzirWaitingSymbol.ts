import { Container } from 'pixi.js';
import type { Sprite } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import type { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { centredSprite } from '../../../shared/sceneParts.ts';
import { hideMovie, makeMovie, startMovie } from '../../lineb/motion.ts';
import { atlas } from '../atlases.ts';

const WILD_DROP = 7;

/** A symbol of a banner's board. */
export class DedOzirWaitingSymbol extends Container {
  private readonly _picture: Sprite;
  private readonly _movies: MovieClip[] = [];

  /** `code` is the symbol's id, followed by "*" if it plays its own movie or by "w" if it turns wild. */
  constructor(code: string) {
    super({ scale: 0.65 });
    const ownFrames = `item${Number.parseInt(code)}Run`;
    this._picture = this.addChild(centredSprite(textures(atlas.itemSpin, ownFrames)[0]!));
    if (code.endsWith('*')) this._addMovie(ownFrames, 0.4, 0);
    if (!code.endsWith('w')) return;
    const turn = this._addMovie('effectWild', 0.4, WILD_DROP);
    const wild = this._addMovie('item1Run', 0.2, WILD_DROP);
    turn.onComplete = () => {
      hideMovie(turn);
      startMovie(wild);
    };
  }

  private _addMovie(frames: string, speed: number, y: number): MovieClip {
    const movie = this.addChild(makeMovie(textures(atlas.itemSpin, frames), { speed, y, visible: false }));
    this._movies.push(movie);
    return movie;
  }

  playEffect(): void {
    const [first] = this._movies;
    if (!first) return;
    this._picture.visible = false;
    startMovie(first);
  }

  stopEffect(): void {
    for (const movie of this._movies) hideMovie(movie);
    this._picture.visible = true;
  }
}
