/*
 * Runs the middle of the table through a round. `startCountDown` shows the remaining time.
 * `showResult` then plays one sequence: the balancing word blinks, the throw fades in and runs,
 * and its end uncovers the dice and notifies `onShown`. Both begin with `resetUI`, so either can
 * interrupt the other at any moment.
 */
import { Container, Texture } from 'pixi.js';
import { Countdown } from '../../core/Countdown.ts';
import { Observable } from '../../core/Observable.ts';
import type { ResultCoin } from '../../net/protocol/miniGames.ts';
import { hastenLatePictures } from '../../net/resources/LatePicture.ts';
import { MovieClip } from '../../ui/extensions/MovieClip.ts';
import { miniFrames, miniText } from '../MiniGameResources.ts';
import { centred, label, mirroredQuarters, setFitted, SHADOW } from '../shared/looks.ts';
import { MiniCompo } from '../shared/MiniCompo.ts';
import { taiXiuTexture } from './taiXiuLooks.ts';

export interface ShownResult {
  idBetWin: number;
  listResult: number[];
  resultCoin: ResultCoin;
}

const DICE_ATLAS = 'AtlasTaiXiuMiniEffectDice';
const DICE_PLACES = [
  { x: -34, y: 28, rotation: Math.PI / 5.5 },
  { x: 0, y: -26, rotation: -Math.PI / 13 },
  { x: 32, y: 25, rotation: -Math.PI / 24 },
];
const CLOCK_SIZE = 40;
/**
 * The last times, from 00:05 down to 00:00, are red.
 */
const RED_BELOW_SECONDS = 6;
const BALANCING = { fontSize: 60, width: 150, blinks: 3 };

/** Counts the betting time down, and then shows the balancing word, the throw and the dice. */
export class MiniTaiXiuClock extends MiniCompo {
  /** Seconds of the fade from the text to the dice. */
  static readonly TimeTweenHideClock = 0.5;

  /** From `showResult` until the next count-down. */
  isShowResult = false;

  private readonly _frame = mirroredQuarters(taiXiuTexture('bgLock'));
  private readonly _text = label(MiniTaiXiuClock.convertTime(0), { fontSize: CLOCK_SIZE, ...SHADOW });
  private readonly _throw = new MovieClip(miniFrames(DICE_ATLAS, 'effectDice'));
  private readonly _dice = new Container({
    label: 'miniTaiXiuDice',
    children: DICE_PLACES.map((place) => Object.assign(centred(Texture.EMPTY), place)),
  });
  private readonly _countdown = new Countdown((left) => this._showTime(left));
  readonly onShown = new Observable<ShownResult>();

  constructor() {
    super({ label: 'miniTaiXiuClock' });
    // The clip must not loop, as the dice appear only when it completes.
    Object.assign(this._throw, { anchor: 0.5, scale: 1.1, animationSpeed: 0.9, loop: false });
    this.addChild(this._frame, this._text, this._throw, this._dice);
    // The count-down is no child of this container, so it has to be stopped separately.
    this.once('destroyed', () => this._countdown.stop());
    this.resetUI();
  }

  static convertTime(seconds: number): string {
    // 75 gives 01:15. Expects whole seconds, since a fraction would show up in the second part.
    return [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':');
  }

  get isRunning(): boolean {
    return this._countdown.isRunning;
  }

  /**
   * True from the end of the throw until the next `resetUI`.
   */
  get isDiceShown(): boolean {
    return this._dice.visible;
  }

  /** Also ends a result that is still being shown. */
  startCountDown(seconds: number): void {
    this.resetUI();
    // Starts one second lower, after rounding: 20.4 begins at 19. With 1.2 nothing is left to
    // count, and 00:00 is shown at once.
    const first = Math.max(0, Math.round(seconds) - 1);
    if (first > 0) this._countdown.start(first);
    else this._showTime(0);
  }

  showResult(listResult: number[], idBetWin: number, resultCoin: ResultCoin): void {
    const fade = { duration: MiniTaiXiuClock.TimeTweenHideClock, ease: 'none' };
    // Has to come before the flag is set, because it clears the flag.
    this.resetUI();
    // They come while the word blinks, so that the first throw is seen too.
    hastenLatePictures(DICE_ATLAS);
    this.isShowResult = true;
    setFitted(this._text, miniText('big_small_key_balance'), BALANCING.fontSize, BALANCING.width);
    this._throw.onComplete = () => this._showDice({ idBetWin, listResult, resultCoin });
    // The word fades out three times, one second each. Then `'<'` starts the throw's fade together
    // with the word's last one, and the clip plays when both end, after 3.5 seconds.
    this.play('sequence')
      .to(this._text, { alpha: 0, duration: 1, repeat: BALANCING.blinks - 1 })
      .fromTo(this._text, { alpha: 1 }, { alpha: 0, ...fade, immediateRender: false })
      .set(this._throw, { visible: true }, '<')
      .fromTo(this._throw, { alpha: 0 }, { alpha: 1, ...fade }, '<')
      .call(() => this._throw.gotoAndPlay(1));
  }

  resetUI(): void {
    this.stop('sequence');
    this._countdown.stop();
    this.isShowResult = false;
    Object.assign(this._text, { alpha: 1, tint: 0xffffff, text: MiniTaiXiuClock.convertTime(0) });
    // Fitting the balancing word has changed the font size, which the time must not inherit.
    this._text.style.fontSize = CLOCK_SIZE;
    this._throw.gotoAndStop(0);
    this._throw.visible = this._dice.visible = false;
  }

  updateSkinOmbrel(): void {
    this._frame.visible = false;
  }

  private _showTime(secondsLeft: number): void {
    this._text.text = MiniTaiXiuClock.convertTime(secondsLeft);
    this._text.tint = secondsLeft < RED_BELOW_SECONDS ? 0xff0000 : 0xffffff;
  }

  private _showDice(result: ShownResult): void {
    const faces = miniFrames(DICE_ATLAS, 'diceResult');
    this._dice.children.forEach((die, index) => {
      // Results count from 1 and frames from 0, so a 6 takes `faces[5]`. A result without a frame
      // leaves its die empty.
      Object.assign(die, { texture: faces[result.listResult[index]! - 1] ?? Texture.EMPTY });
    });
    this._dice.visible = true;
    this._throw.gotoAndStop(0);
    // Comes last, so listeners already find `isDiceShown` true.
    this.onShown.notifyObservers(result);
  }
}
