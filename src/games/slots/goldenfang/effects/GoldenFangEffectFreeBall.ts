import { gsap } from 'gsap';
import type { BitmapText } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import type { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Lantern } from '../../lineb/dragons/DragonArt.ts';
import { makeMovie, scaled, thereAndBack } from '../../lineb/motion.ts';
import { bitmapLabel } from '../../lineb/bitmapLabel.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';

const NUMBER_Y = -15;

/** The lantern that counts the collected dragons. Its origin is its centre. */
export class GoldenFangEffectFreeBall extends SlotCompo implements Lantern {
  private _movies!: MovieClip;
  private _txtNumber!: BitmapText;

  protected build(): void {
    this.eventMode = 'none';
    this._movies = this.addChild(makeMovie(textures(atlas.popup, 'BodyBall'), { speed: 1 / 4 }));
    this._txtNumber = this.addChild(bitmapLabel('GoldenFangNumberDragon', 86, 0, NUMBER_Y));
    this._txtNumber.label = 'txtNumberDragon';
    this.addChild(makeMovie(textures(atlas.effect, 'fire'), { speed: 1 / 4, y: NUMBER_Y }));
    this.hide();
  }

  /** Swells, plays its animation and shows the count. `onShown` then runs once. */
  override show(onShown: () => void): void {
    this.visible = true;
    this._txtNumber.text = '';
    this._movies.onComplete = () => {
      this._movies.onComplete = undefined;
      this.showNumberDragon();
      onShown();
    };
    const swell = { ...scaled(1.5), ...thereAndBack, duration: 0.2, ease: 'none', overwrite: true };
    gsap.fromTo(this, scaled(1), { ...swell, onComplete: () => this.flare() });
  }

  showNumberDragon(): void {
    this.visible = true;
    this.setValueNumber(game().gameBoard.totalDragon);
  }

  flare(): void {
    this._movies.gotoAndPlay(0);
  }

  setValueNumber(count: number): void {
    this._txtNumber.text = String(count);
  }
}
