import { Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';

/** From the top; each stands directly under the one before. */
const plates = { frames: ['BgGrand', 'BgMajor', 'BgMinor', 'BgMini'], x: 960, y: 160 };

/** The candy machine with the jackpot plates, and the children beside the board. They move during a cascade. */
export class CandyEffectBackground extends SlotCompo {
  itemMachine!: MovieClip;
  itemChildren!: MovieClip;

  protected build(): void {
    this.eventMode = 'none';
    this.itemMachine = this._addMovie('Machine', 955, 0, 0.2);
    if (PreLoaderConfig.EnableCoinJackpot) this._addPlates();
    this.itemChildren = this._addMovie('children', 35, 425, 0.5);
  }

  playGirl(): void {
    this.itemMachine.gotoAndPlay(0);
    this.itemChildren.gotoAndPlay(0);
  }

  stopGirl(): void {
    this.itemMachine.gotoAndStop(0);
    this.itemChildren.gotoAndStop(0);
  }

  private _addPlates(): void {
    let y = plates.y;
    for (const frame of plates.frames) {
      y += this.addChild(new Sprite({ texture: texture(atlas.machine, frame), x: plates.x, y })).height;
    }
  }

  private _addMovie(list: string, x: number, y: number, speed: number): MovieClip {
    return this.addChild(new MovieClip(textures(atlas.machine, list), { x, y, animationSpeed: speed }));
  }
}
