import { soundLoadedObservable, Sounds } from '../../../core/sound/Sounds.ts';
import { shuffleArray } from '../../../core/utilities/lists.ts';

const TRACK = 'bgmusic';
/** Comes with the room's sounds. */
const FIRST_TRACK = 'bgmusic1';
/** Music of other screens. */
const NOT_OURS = ['Sanh_bgmusic', 'SevenSea_bgmusic'];

interface Player {
  playSound(name: string, options: { volume: number; isMusic: boolean; complete: () => void }): void;
  stopSound(name: string): void;
}

/** The room's music: its tracks in shuffled order, paused while a boss plays its own. */
export class Playlist {
  /** Softer while something else is to be heard. */
  volume = 1;
  private readonly _holders = new Set<object>();
  private _tracks: string[] = [];
  private _at = -1;

  constructor(private readonly _player: Player) {}

  /** Now, or as soon as the room's sounds are there. */
  readonly start = (): void => {
    soundLoadedObservable.removeCallback(this._onSoundsLoaded);
    if (!Sounds.has(FIRST_TRACK)) {
      soundLoadedObservable.add(this._onSoundsLoaded);
      return;
    }
    this._tracks = shuffleArray([...Sounds.keys()].filter((name) => name.includes(TRACK) && !NOT_OURS.includes(name)));
    this._next();
  };

  /** The music stays off until every owner has called `playGameBGSound`. */
  stopGameBGSound(owner: object): void {
    this._holders.add(owner);
    const track = this._tracks[this._at];
    if (track) this._player.stopSound(track);
    this._at = -1;
  }

  playGameBGSound(owner: object): void {
    if (this._holders.delete(owner)) this._next();
  }

  dispose(): void {
    soundLoadedObservable.removeCallback(this._onSoundsLoaded);
    this._tracks = [];
  }

  /** Sounds of other screens may arrive first. */
  private readonly _onSoundsLoaded = (): void => {
    if (Sounds.has(FIRST_TRACK)) this.start();
  };

  private readonly _next = (): void => {
    if (this._holders.size || !this._tracks.length) return;
    this._at++;
    if (this._at >= this._tracks.length) {
      this._at = 0;
      shuffleArray(this._tracks);
    }
    this._player.playSound(this._tracks[this._at]!, { volume: this.volume, isMusic: true, complete: this._next });
  };
}
