import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import type { Text } from 'pixi.js';
import { gameToShown } from '../../../../core/money.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { countAmount } from '../../../../core/utilities/countAmount.ts';
import { fitWidth, outline } from '../../../../ui/extensions/text.ts';
import { setNonEvent } from '../../../../ui/touch.ts';
import { font, makeSprite, makeText, PALE_GOLD } from '../parts.ts';

export const PROFILE_ATLAS = 'AtlasBaccaratProfile';

/** A balance that counts to each new amount. It ends at its origin. */
export class CoinCounter extends Container {
  readonly text: Text;

  private _shown = 0;

  constructor(
    fontSize: number,
    private readonly _maxWidth: number,
  ) {
    super();
    const style = { fontFamily: font('MyriadProRegular'), fontSize, fill: PALE_GOLD };
    this.text = this.addChild(makeText('0', style, { anchor: { x: 1, y: 0.5 } }));
  }

  countTo(amount: number, animate = true): void {
    const count = { from: this._shown, to: amount, seconds: animate ? 0.5 : 0, ease: 'power1.out' };
    countAmount(this, count, (coins) => this._show(coins));
  }

  private _show(amount: number): void {
    this._shown = amount;
    this.text.text = Coin(gameToShown(amount));
    fitWidth(this.text, this._maxWidth);
  }
}

/** The amount stands left of the badge's middle, so as wide as the left half allows it leaves the right end free. */
const BADGE_TEXT = { x: -15, y: 2 };
const BADGE_MARGIN = 10;

/** Announces a win above a place. Losses are not shown. */
export class WinBadge extends Container {
  private readonly _background = this.addChild(makeSprite(PROFILE_ATLAS, 'BgChangeCoin', { anchor: 0.5 }));
  private readonly _text = this.addChild(
    makeText(
      '',
      {
        fontFamily: font('MyriadProRegular'),
        fontSize: 30,
        fontWeight: 'bold',
        fill: 0xffff00,
        ...outline(0xb03e12, 4),
      },
      BADGE_TEXT,
    ),
  );
  private readonly _room = this._background.width + 2 * (BADGE_TEXT.x - BADGE_MARGIN);
  private _showing?: gsap.core.Timeline;

  constructor() {
    super({ label: 'winBadge', visible: false });
    setNonEvent(this);
    this.once('destroyed', () => void this._showing?.kill());
  }

  play(amount: number): void {
    if (!(amount > 0)) return;
    this.stop();
    this.alpha = 1;
    this.visible = true;
    this._text.visible = false;
    this._text.text = `+${Coin(gameToShown(amount))}`;
    fitWidth(this._text, this._room);
    this._showing = gsap
      .timeline({ onComplete: () => this.stop() })
      .fromTo(this._background, { scaleX: 0.8 }, { scaleX: 1, duration: 0.5, ease: 'back.out(2)' })
      .call(() => void (this._text.visible = true))
      .to(this, { alpha: 0, duration: 1, ease: 'none' }, '+=2');
  }

  stop(): void {
    this._showing?.kill();
    this.visible = false;
  }
}
