import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { asOf, now } from '../../../../core/clock.ts';
import { messageText } from '../../../../core/texts.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { BauCuaConstants as C } from '../BauCuaConstants.ts';
import { game, picture, START_ATLAS } from '../game.ts';
import { BauCuaDicePlate, REST } from './BauCuaDicePlate.ts';

/** Seconds from the start of a round. */
const SHAKE = { appears: 0.4, comes: 0.8, begins: 1.3, ends: 3.3, move: 0.5, y: 360, speed: 0.2 };
/** Seconds from the result. */
const RESULT = { plateReturns: 2.8, chipsMove: 3.3 };

const play = (id: number): void => game().soundController.cue(id);

/** Shakes the dice before betting, and shows them after it. */
export class BauCuaDealer extends GameCompo {
  static readonly START = 1;
  static readonly END_MO = 2;
  static readonly END_DONG = 3;

  state?: number;
  readonly itemResult = new BauCuaDicePlate();
  readonly animStart = new MovieClip();
  private readonly _notice = new Container({ label: 'bgNotifyBet', x: 500, y: 120, visible: false });
  private _shake?: gsap.core.Timeline;
  private _startedAt = 0;

  protected build(): void {
    const words = messageText('txtWaittingStart').toUpperCase();
    this.eventMode = 'none';
    Object.assign(this.animStart, {
      textures: textures(START_ATLAS, 'animStart'),
      anchor: 0.5,
      animationSpeed: SHAKE.speed,
      loop: true,
    });
    this._notice.addChild(
      new Sprite(picture('BgNotifyBet')),
      makeText(words, { fontSize: 20, stroke: 0, strokeThickness: 4 }, 120, 6, Anchor.TOP),
    );
    this.addChild(this.itemResult, this.animStart, this._notice);
    this.itemResult.init();
    this.stopShaking();
  }

  Start(): void {
    const bowl = this.animStart;
    this.stopShaking();
    this.state = BauCuaDealer.START;
    this._startedAt = now();
    this._shake = this.keep(gsap.timeline({ defaults: { duration: SHAKE.move }, onComplete: () => this._endShake() }))
      .to(bowl, { y: SHAKE.y }, SHAKE.comes)
      .to(bowl.scale, { x: 1, y: 1 }, SHAKE.comes)
      .call(() => this._rattle(), [], SHAKE.begins)
      .call(() => bowl.gotoAndStop(0), [], SHAKE.ends)
      .to(bowl, { y: REST.y }, SHAKE.ends)
      .to(bowl.scale, { x: REST.scale, y: REST.scale }, SHAKE.ends);
  }

  End(): void {
    this.state = BauCuaDealer.END_MO;
    this.itemResult.parseData(game().gameBoard.resultXiNgau);
    this.onTimerComplete();
  }

  EndUp(): void {
    this.state = BauCuaDealer.END_DONG;
    this.onTimerComplete();
    this.state = BauCuaDealer.START;
  }

  /** The betting time counts from when the shake should have ended; the start may have waited in a phone that slept. */
  private _endShake(): void {
    const late = now() - this._startedAt - (SHAKE.ends + SHAKE.move);
    asOf(late, () => this.onTimerComplete());
  }

  onTimerComplete(): void {
    if (this.state === BauCuaDealer.START) game().displayController.openBetting();
    else if (this.state === BauCuaDealer.END_MO) this._openPlate();
    else game().componentController.compoGroupPhinhBet.movePhinhThua();
  }

  enableBgNotifyBet(): void {
    this._notice.visible = true;
  }

  disableBgNotifyBet(): void {
    this._notice.visible = false;
  }

  stopShaking(): void {
    this._shake?.kill();
    Object.assign(this.animStart, REST).gotoAndStop(0);
  }

  /** The closed bowl takes the place of the last round's plate. */
  reset(): void {
    this.stopShaking();
    this.itemResult.close();
    this._shake = undefined;
    gsap.set(this.animStart, { visible: true, delay: SHAKE.appears });
  }

  private _rattle(): void {
    this.animStart.gotoAndPlay(0);
    play(C.SOUND_ROLL);
  }

  private _openPlate(): void {
    const { reveal, displayController, componentController: parts, gameBoard } = game();
    const plate = this.itemResult;
    const writeHistory = reveal.owe(() => displayController.writeHistory());
    gsap.killTweensOf(this.animStart);
    this.animStart.visible = false;
    plate.show();
    play(C.SOUND_MO_DIA);
    plate.tweenOpenTo(() => {
      play(C.SOUND_XO_KET_QUA);
      plate.tweenShow(() => {
        parts.compoMd5?.setTextMD5Key(gameBoard.keyValue);
        parts.compoGroupItemBet.showHighlightItem();
        writeHistory();
      });
    });
    reveal.after(RESULT.plateReturns, () => plate.tweenHide(() => play(C.SOUND_UP_DIA)));
    reveal.after(RESULT.chipsMove, () => this.EndUp());
  }
}
