import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { Atlas, textures } from '../../../net/resources/Atlases.ts';
import { loadEmotion } from '../../../net/resources/fishRooms.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import type { CompoBaseStation } from './CompoBaseStation.ts';

/** By seat, from the seat's origin on the screen. */
const PLACES = [
  { x: 160, y: -120 },
  { x: -165, y: -120 },
  { x: -155, y: 130 },
  { x: 158, y: 125 },
];
const SECONDS = 3;
const SPEED = 0.2;

/** An animated face beside a seat. Its atlas is loaded when it is first asked for. */
export class SeatEmotion {
  private _movie?: MovieClip;
  /** The emotion asked for last; an atlas that arrives for another one shows nothing. */
  private _wanted?: number;

  constructor(private readonly _seat: CompoBaseStation) {}

  async showEmotion(id: number): Promise<void> {
    const atlas = `AtlasEmotion${id}`;
    this._wanted = id;
    if (!Atlas.has(atlas)) await loadEmotion(`${atlas}.json`);
    if (this._wanted !== id || !Atlas.has(atlas)) return;
    const { room } = this._seat;
    this._movie ??= this._makeMovie();
    this._movie.textures = textures(atlas, `emotion${id}MC`);
    this._movie.visible = true;
    this._movie.gotoAndPlay(0);
    room.stopDelays(this);
    room.after(PreLoaderConfig.CompoChat?.timeShowEmotion ?? SECONDS, () => this.hideEmotion(), this);
  }

  hideEmotion(): void {
    this._wanted = undefined;
    this._seat.room.stopDelays(this);
    if (!this._movie) return;
    this._movie.gotoAndStop(0);
    this._movie.visible = false;
  }

  private _makeMovie(): MovieClip {
    const movie = this._seat.addChild(
      new MovieClip([], { label: 'emotion', eventMode: 'none', anchor: 0.5, animationSpeed: SPEED }),
    );
    movie.position.copyFrom(PLACES[this._seat.basePosition] ?? PLACES[0]!);
    return movie;
  }
}
