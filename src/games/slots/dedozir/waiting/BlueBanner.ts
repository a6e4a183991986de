import { Container, Texture } from 'pixi.js';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { addCompo, centredSprite, centredText } from '../../../shared/sceneParts.ts';
import { hideMovie, makeMovie, scaled, startMovie, thereAndBack } from '../../lineb/motion.ts';
import { atlas } from '../atlases.ts';
import { numberStyle } from '../textStyles.ts';
import { BannerBase } from './BannerBase.ts';
import { DedOzirWaitingCoinWin, DEMO_WIN } from './DedOzirWaitingCoinWin.ts';
import { DedOzirWaitingFrame } from './DedOzirWaitingFrame.ts';

/** The covers' places from the middle of their board: rows of three, two and three. */
const COVERS = [
  [-240, -170],
  [0, -170],
  [240, -170],
  [-120, 0],
  [120, 0],
  [-240, 170],
  [0, 170],
  [240, 170],
] as const;
const [OPENED_X, OPENED_Y] = COVERS[3];
const METER_SCALE = 0.7;
/** As a share of the meter's height, the same as in the gift game. */
const TEXT_Y = 0.41;
/** At this frame the fire is large enough to hide the change of boards. */
const FIRE_PEAK = 12;
const PULSE = { ...scaled(1.5), ...thereAndBack, duration: 0.5 };

/** Demonstrates the gift game: the meter fills, a cover opens and the prize is shown. */
export class BlueBanner extends BannerBase {
  protected readonly seconds = 14.4;

  private readonly _frame = new DedOzirWaitingFrame(
    { caption: 'txtDes0Waiting1', captionSize: 28, heroes: { frame: 'listHeroBlue', y: 45 } },
    'txtDes1Waiting1',
  );
  private readonly _collect = centredSprite(texture(atlas.effect, 'CollectMiniGame'));
  private readonly _meter = new Container({ scale: METER_SCALE });
  private readonly _bgCoin = makeMovie(textures(atlas.effect, 'BoderCollectCoin'), {
    speed: 0.2,
    anchor: { x: 0, y: 0 },
  });
  private readonly _textCollect = centredText('', numberStyle(15, 'yellow'));
  private readonly _textCoin = centredText('', numberStyle(26, 'yellow'));
  private readonly _coverBoard = new Container({ x: 357, y: 232, scale: { x: 0.556, y: 0.47 } });
  private readonly _effectCover = makeMovie(textures(atlas.effect, 'CoverShow'), {
    x: OPENED_X,
    y: OPENED_Y,
    speed: 0.3,
    scale: 1.3,
  });
  private readonly _txtEffectCover = centredText('x100', numberStyle(30, 'yellow', 4), OPENED_X, OPENED_Y);
  private readonly _fire = makeMovie(textures(atlas.effect, 'fireDragon'), {
    y: 220,
    speed: 0.3,
    scale: 2,
    anchor: { x: 0, y: 0.5 },
  });
  private _coinWin!: DedOzirWaitingCoinWin;

  protected build(): void {
    this.addChild(this._frame);
    this.addBoard(103, ['5* 6 9 3* 4*', '11 3* 7 5* 6', '3* 3* 4* 5* 3*']);
    const { width, height } = this._bgCoin;
    this._textCollect.position.set(width * 0.12, height * TEXT_Y);
    this._textCoin.position.set(width * 0.57, height * TEXT_Y);
    this._meter.addChild(this._bgCoin, this._textCollect, this._textCoin);

    const pictures = textures(atlas.effect, 'CoverMiniGame');
    const covers = COVERS.map(([x, y], index) => centredSprite(pictures[index] ?? Texture.EMPTY, x, y));
    this._coverBoard.addChild(
      centredSprite(texture(atlas.background, 'contentWaiting')),
      ...covers,
      this._effectCover,
      this._txtEffectCover,
    );
    this._fire.x = this._fire.width / 5;
    this._fire.onFrameChange = (frame) => {
      if (frame >= FIRE_PEAK) this._showCovers();
    };
    this.addChild(this._meter, this._collect, this._coverBoard, this._fire);
    this._coinWin = addCompo(this, new DedOzirWaitingCoinWin(), { x: 115, y: 100 });
  }

  protected override writeScript(script: gsap.core.Timeline): void {
    const at = (seconds: number, step: () => unknown): unknown => script.call(() => void step(), undefined, seconds);
    // The gift flies to the meter and fills it.
    script.to(this._collect, { ...scaled(1), duration: 0.5 }, 2);
    script.to(this._collect, { rotation: 10, duration: 2, ease: 'none' }, 2);
    script.to(this._collect, { x: 425, y: 75, ...scaled(0), duration: 1, ease: 'power3.in' }, 3);
    at(4, () => (this._textCollect.text = '40/40'));
    script.to(this._textCollect, { ...scaled(1.1), duration: 0.5, yoyo: true, repeat: 2 }, 4);

    // The gift game opens.
    at(5.5, () => startMovie(this._bgCoin));
    script.to(this._meter, { x: 170, duration: 1 }, 5.5);
    script.to(this._textCollect, { alpha: 0, duration: 0.5 }, 5.5);
    at(6, () => startMovie(this._fire));
    at(7, () => this._frame.changeText(true));
    at(7.3, () => hideMovie(this._fire));
    // On a slow phone the fire may not have reached its peak by then.
    at(7.3, () => this._showCovers());

    // A cover opens and pays.
    at(7.8, () => startMovie(this._effectCover));
    at(8.4, () => hideMovie(this._effectCover));
    script.set(this._txtEffectCover, { alpha: 1 }, 8.4);
    script.to(this._txtEffectCover, PULSE, 8.4);
    at(9.4, () => (this._textCoin.text = DEMO_WIN));
    script.to(this._textCoin, PULSE, 9.4);
    at(10.9, () => this._coinWin.playEffect());
  }

  private _showCovers(): void {
    this._coverBoard.visible = true;
    this.board.visible = false;
  }

  override rest(): void {
    super.rest();
    this._coinWin.stopFireLoop();
    this._frame.changeText(false);
    this._collect.position.set(350, 230);
    this._collect.scale.set(0);
    this._collect.rotation = this._txtEffectCover.alpha = 0;
    this._meter.position.set(this._bgCoin.width * METER_SCALE, this._bgCoin.height * METER_SCALE);
    this._bgCoin.gotoAndStop(0);
    this._textCollect.text = '39/40';
    this._textCollect.alpha = 1;
    this._textCoin.text = '500.000';
    for (const text of [this._textCollect, this._textCoin, this._txtEffectCover]) text.scale.set(1);
    hideMovie(this._fire);
    hideMovie(this._effectCover);
    this._coverBoard.visible = false;
  }
}
