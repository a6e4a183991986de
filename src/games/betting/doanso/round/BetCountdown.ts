import { gsap } from 'gsap';
import { Countdown } from '../../../../core/Countdown.ts';
import { outline } from '../../../../ui/extensions/text.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { centredSprite } from '../../../shared/sceneParts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { LAST_SECONDS } from '../../framework/round/BetCountdown.ts';
import { DoanSoConstants as C } from '../DoanSoConstants.ts';
import { boardPicture, game } from '../game.ts';
import { BOLD } from '../looks.ts';

const DEFAULT_SECONDS = 30;
const [WHITE, RED] = [0xffffff, 0xff0000];
const STYLE = { ...BOLD, fontSize: 58, ...outline(RED, 3) } as const;
const HAND_TURN = { rotation: 360, duration: 120, ease: 'none', repeat: -1 };

/** The clock of the betting time. Unlike the other rooms' it has a hand, and stays on screen between counts. */
export class BetCountdown extends GameCompo {
  /** The seconds shown. */
  countDown = 0;
  private readonly _hand = centredSprite(boardPicture('Clock'), 0, -5);
  private readonly _number = makeText('0', STYLE, 2, -6, Anchor.CENTRE);
  private readonly _timer = new Countdown(
    (left) => left < this.countDown && this.onTick(left),
    () => game().receiveController?.onTimeOver(),
  );

  protected build(): void {
    this.eventMode = 'none';
    this.addChild(centredSprite(boardPicture('BGClock')), this._hand, this._number);
  }

  override show(seconds?: number): void {
    this.hide();
    this.countDown = Math.max(0, Math.ceil(seconds || DEFAULT_SECONDS));
    Object.assign(this._number, { text: this.countDown, visible: true });
    this._number.style.fill = this.countDown > LAST_SECONDS + 1 ? WHITE : RED;
    this._hand.rotation = 0;
    gsap.to(this._hand, { ...HAND_TURN });
    this._timer.start(this.countDown);
  }

  onTick(secondsLeft = this.countDown - 1): void {
    this.countDown = Math.max(0, secondsLeft);
    this._number.text = this.countDown;
    if (this.countDown === 0 || this.countDown > LAST_SECONDS) return;
    this._number.style.fill = RED;
    game().soundController.cue(C.SOUND_TIME_OUT);
  }

  /** Hides only the number, and stops the hand. */
  override hide(): void {
    this._timer.stop();
    this._number.visible = false;
    gsap.killTweensOf(this._hand);
  }

  override destroy(): void {
    this._timer.stop();
    super.destroy();
  }
}
