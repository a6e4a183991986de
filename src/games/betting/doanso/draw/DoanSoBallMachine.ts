import { gsap } from 'gsap';
import { Container, Graphics, Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import { stage } from '../../../../ui/stage.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { components, EFFECT_ATLAS, effectPicture, game } from '../game.ts';
import { DrawnBall } from './DrawnBall.ts';
import { Drum, DRUM } from './Drum.ts';

const PICTURE_Y = 88;
const SLIDE = { duration: 0.2, ease: 'none' };
const DEFAULT_SECONDS = 10;
/** The first balls show each picture once; the others take one of the first five. */
const BALL_PICTURES = 6;
/** Pixels by which a ball is drawn below its body. */
const SPRITE_DROP = 9;
/** Without a back, the list of results would shine through the glass. */
const BACK = { radius: 98, color: 0x0a2a44 };

const ballCount = (): number => Math.floor((PreLoaderConfig.NumberBall ?? 0) / (stage.isMobilePage ? 2 : 1));

/** The drawing machine: it slides in, tumbles its balls while the result comes out, and slides away. */
export class DoanSoBallMachine extends GameCompo {
  readonly bgBall = new Sprite({ texture: effectPicture('LotteryResult'), y: PICTURE_Y, label: 'bgBall' });
  /** Kept from round to round. */
  readonly listItemBall: DrawnBall[] = [];
  private readonly _drum = new Drum(ballCount());
  private readonly _drumSprites = new Container<Sprite>();
  private readonly _inside = new Container();
  private _course?: gsap.core.Animation;

  protected build(): void {
    const pictures = textures(EFFECT_ATLAS, 'ball');
    for (const index of this._drum.balls.keys()) {
      const picture = index < BALL_PICTURES ? index : NumberUtils.randRange(0, BALL_PICTURES - 2);
      this._drumSprites.addChild(new Sprite({ texture: pictures[picture % pictures.length], anchor: 0.5 }));
    }
    this.eventMode = 'none';
    const back = new Graphics().circle(DRUM.centre.x, DRUM.centre.y + SPRITE_DROP, BACK.radius).fill(BACK.color);
    this._inside.addChild(back, this._drumSprites);
    this.addChild(this._inside, this.bgBall);
    this._park();
  }

  /** One draw, which tumbles for these seconds. */
  tweenBoxBall(seconds?: number): void {
    const { soundController } = game();
    const duration = seconds || DEFAULT_SECONDS;
    const time = { passed: 0, shaken: 0 };
    const onUpdate = (): void => {
      this._shake(1000 * (time.passed - time.shaken));
      time.shaken = time.passed;
    };
    soundController.playMusicKhiDatSo();
    soundController.playMusicXoSo();
    this.bgBall.visible = true;
    this._course?.kill();
    this._course = this.keep(gsap.timeline({ onComplete: () => this.stopBoxBall() }))
      .to(this.bgBall, { x: 0, ...SLIDE })
      .to(time, { passed: duration, duration, ease: 'none', onUpdate });
  }

  stopBoxBall(): void {
    components().containerBoardInfo.setTextMD5Key(game().gameBoard.keyMatch);
    this._stopTumbling();
    this._course = gsap.to(this.bgBall, { x: -this.bgBall.width, ...SLIDE, onComplete: () => this._park() });
  }

  /** Ends a running draw at once. */
  cancelDraw(): void {
    this._stopTumbling();
    this._park();
  }

  /** The ball for this place of the result, waiting in the machine's mouth. */
  createBall(index: number, number: number, isSpecial: boolean): DrawnBall {
    let ball = this.listItemBall[index];
    if (!ball || ball.isUse) this.listItemBall.push((ball = new DrawnBall()));
    ball.prepare(number, isSpecial);
    return isSpecial ? this.addChild(ball) : this.addChildAt(ball, 0);
  }

  hideItemBall(): void {
    for (const ball of this.listItemBall) ball.isUse = ball.visible = false;
    components().compoPhinhAnimation.stopEffectStar();
  }

  private _shake(milliseconds: number): void {
    const { _drum: drum, _drumSprites: sprites } = this;
    drum.shake(milliseconds);
    this._inside.visible = true;
    drum.balls.forEach(({ position, angle }, index) => {
      const sprite = sprites.children[index]!;
      sprite.position.set(position.x, position.y + SPRITE_DROP);
      sprite.rotation = angle;
    });
  }

  private _stopTumbling(): void {
    const { soundController } = game();
    this._course?.kill();
    soundController.stopMusicKhiDatSo();
    soundController.stopMusicXoSo();
    this._inside.visible = false;
    this._drum.rest();
  }

  private _park(): void {
    this.bgBall.x = -this.bgBall.width;
    this.bgBall.visible = this._inside.visible = false;
  }
}
