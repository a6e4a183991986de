import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { addCompo } from '../../../shared/sceneParts.ts';
import { hideMovie, makeMovie, startMovie } from '../../lineb/motion.ts';
import { atlas } from '../atlases.ts';
import { BannerBase } from './BannerBase.ts';
import { BOARD_SIZE, DedOzirWaitingCoinWin } from './DedOzirWaitingCoinWin.ts';
import { DedOzirWaitingFrame } from './DedOzirWaitingFrame.ts';

const CORNER = { x: 113, y: 100 };

/** Demonstrates the merge: a board full of one hero turns into a single large one. */
export class GreenBanner extends BannerBase {
  protected readonly seconds = 6;

  private readonly _hero = new Sprite({
    texture: texture(atlas.background, 'bannerGeneralBlue'),
    ...CORNER,
    scale: { x: 0.707, y: 0.74 },
  });
  private readonly _fire = makeMovie(textures(atlas.freeSpin, 'fireExplode'), { speed: 0.2 });
  private _coinWin!: DedOzirWaitingCoinWin;

  protected build(): void {
    this.addChild(
      new DedOzirWaitingFrame({ caption: 'txtDesBannerGreen', heroes: { frame: 'ListHeroGreen', x: 55, y: 45 } }),
    );
    this.addBoard(105, Array<string>(3).fill('3 3 3 3 3'));
    this.addChild(this._hero, this._fire);
    this._coinWin = addCompo(this, new DedOzirWaitingCoinWin(), CORNER);
    this._fire.position.set(CORNER.x + BOARD_SIZE.width / 2, CORNER.y + BOARD_SIZE.height / 2);
    this._fire.scale.set(0.825, 0.8);
    this._fire.onComplete = () => {
      gsap.to(this._fire, { alpha: 0, duration: 0.5, onComplete: () => hideMovie(this._fire) });
      this._coinWin.playEffect();
    };
  }

  protected override writeScript(script: gsap.core.Timeline): void {
    const onStart = (): void => {
      this._fire.alpha = 1;
      startMovie(this._fire);
      this.board.visible = false;
    };
    script.to(this._hero, { alpha: 1, duration: 1, onStart }, 1);
  }

  override rest(): void {
    super.rest();
    this._hero.alpha = 0;
    gsap.killTweensOf(this._fire);
    hideMovie(this._fire);
    this._coinWin.stopFireLoop();
  }
}
