import { textures } from '../../../net/resources/Atlases.ts';
import type { PathPlace, Track } from '../../../rules/fish/paths.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';

const SPREAD = 50;
const place: PathPlace = { x: 0, y: 0, rotation: 0 };

/** One of the coins that hop out of a fish. */
export class WinCoin extends MovieClip {
  /** Where it comes down beside the fish. */
  readonly aside: number;
  private _share = 0;

  constructor(
    index: number,
    /** The way to the purse, the same for all coins of a win. */
    private readonly _way: Track,
  ) {
    super(textures('AtlasBanCaGeneral', 'CoinWin'));
    this.aside = (index % 2 ? 1 : -1) * Math.random() * SPREAD;
    this.anchor.set(0.5);
    this.animationSpeed = 1 / 6;
    this.visible = false;
  }

  appear(frame: number): void {
    this.visible = true;
    this.position.set(0, 0);
    this.scale.set(0.1);
    this.rotation = 0;
    this.gotoAndPlay(frame % this.totalFrames);
  }

  /** How much of its flight is behind it, from 0 to 1. */
  get share(): number {
    return this._share;
  }
  set share(share: number) {
    this._share = share;
    this._way.at(share, place);
    this.position.set(place.x + this.aside * (1 - share), place.y);
  }

  rest(): void {
    this.visible = false;
    this.stop();
  }
}
