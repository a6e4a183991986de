import { gsap } from 'gsap';
import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { setNonEvent } from '../../../../ui/touch.ts';
import { TablePart } from '../parts.ts';

interface Animation {
  /** The frame list; its atlas has the same name after "AtlasBaccarat". */
  frames: string;
  /** Frames in a sixtieth of a second. */
  speed: number;
  /** The frame of a throw at which the card leaves the hand. */
  cardFrame?: number;
}

const IDLE: Animation = { frames: 'DealerIdle', speed: 0.3 };
const INVITE_BETS: Animation = { frames: 'DealerInviteBets', speed: 0.5 };
const PULL_OUT: Animation = { frames: 'DealerPullOut', speed: 0.5 };
const LEFT: Animation = { frames: 'DealerLeft', speed: 0.7, cardFrame: 13 };
const LEFT_AHEAD: Animation = { frames: 'DealerLeftAhead', speed: 0.7, cardFrame: 11 };
const RIGHT: Animation = { frames: 'DealerRight', speed: 0.7, cardFrame: 11 };
const RIGHT_AHEAD: Animation = { frames: 'DealerRightAhead', speed: 0.7, cardFrame: 11 };

/** The throw for each card of a hand. */
const THROWS = { player: [LEFT_AHEAD, LEFT_AHEAD, LEFT], banker: [RIGHT_AHEAD, RIGHT_AHEAD, RIGHT] };

/** The figure behind the table. It idles, invites bets, and tells when a dealt card leaves its hand. */
export class DealerCharacter extends TablePart {
  private readonly _movie = this.addChild(new MovieClip());
  /** An invitation or a deal is running, which the idle must not replace. */
  private _isBusy = false;
  private _onCardOut?: () => void;
  private _onThrowOver?: () => void;
  private _nextIdle?: gsap.core.Tween;

  constructor() {
    super();
    setNonEvent(this);
    this._movie.anchor.set(0.5);
    this._movie.loop = false;
    this.playIdle();
  }

  playIdle(): void {
    if (this._isBusy) return;
    this._play(IDLE, () => {
      this._nextIdle = gsap.delayedCall(2 + 2 * Math.random(), () => this.playIdle());
    });
  }

  playInviteBets(): void {
    this._isBusy = true;
    this._play(INVITE_BETS, () => this._rest());
  }

  playPullOut(cardIndex: number, isPlayer: boolean, onCardOut: () => void, onThrowOver: () => void): void {
    this._isBusy = true;
    this._onCardOut = onCardOut;
    this._onThrowOver = onThrowOver;
    const next = THROWS[isPlayer ? 'player' : 'banker'][cardIndex];
    this._play(PULL_OUT, () => next && this._throw(next));
  }

  playLeft(): void {
    this._throw(LEFT);
  }

  playLeftAhead(): void {
    this._throw(LEFT_AHEAD);
  }

  playRight(): void {
    this._throw(RIGHT);
  }

  playRightAhead(): void {
    this._throw(RIGHT_AHEAD);
  }

  /** Back to the idle; the callbacks of a running deal are dropped. */
  cancelDeal(): void {
    this._onCardOut = this._onThrowOver = undefined;
    this._rest();
  }

  override dispose(): void {
    this._nextIdle?.kill();
    super.dispose();
  }

  private _rest(): void {
    this._isBusy = false;
    this.playIdle();
  }

  private _throw(animation: Animation): void {
    this._play(animation, () => {
      // A throw with too few frames must still give its card, or the hand would never complete.
      this._releaseCard();
      const onThrowOver = this._onThrowOver;
      this._onThrowOver = undefined;
      this._isBusy = false;
      onThrowOver?.();
    });
  }

  private _releaseCard(): void {
    const onCardOut = this._onCardOut;
    this._onCardOut = undefined;
    onCardOut?.();
  }

  private _play({ frames, speed, cardFrame = Infinity }: Animation, onEnd: () => void): void {
    this._nextIdle?.kill();
    this._movie.onFrameChange = (frame) => {
      if (frame >= cardFrame) this._releaseCard();
    };
    this._movie.onComplete = onEnd;
    this._movie.animationSpeed = speed;
    this._movie.textures = textures(`AtlasBaccarat${frames}`, frames);
  }
}
