/*
 * Runs a banner of dragon reels that announces a big win. play clears what is left of an earlier
 * run and starts round 0; each round then schedules the next, without end, until rest stops the
 * timer, the tweens and the cells.
 */
import { gsap } from 'gsap';
import { Sprite, Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { symbols } from '../symbols.ts';
import { numberStyle } from '../textStyles.ts';
import { BannerReels, reelsAt } from './BannerReels.ts';

/** The win is told from this round of the movies on. */
const roundsBeforeWin = 2;
const secondsBetweenRounds = 1;
/** Of the reels; the win covers their two rows in the middle. */
const middle = reelsAt + 295;

/** Reels full of dragons: a big win. */
export class BannerFirst extends BannerReels {
  protected readonly description = messageText('txtDescBanner1');
  private _title!: Sprite;
  private _plate!: Sprite;
  private _round?: Delay;

  protected override build(): void {
    super.build();
    // The cells must exist by now, so super.build() has to come first.
    this.showSymbols(this.cells.map(() => symbols.dragon));
    this._plate = this.addChild(new Sprite({ texture: texture(atlas.background, 'bgEffectCoinWin'), anchor: 0.5 }));
    this._plate.position.set(middle, 194);
    const style = toTextStyle({ ...numberStyle(58), align: 'center' });
    this._plate.addChild(new Text({ text: messageText('txtBetWinBanner2'), style, anchor: 0.5 }));
    this._title = this.addChild(new Sprite({ texture: texture(atlas.effect, 'BigWin_en'), anchor: 0.5 }));
    this._title.position.set(middle, 122);
    // Hides title and plate until the win, which needs both to be made already.
    this.rest();
  }

  play(): void {
    this.rest();
    this.playRound(0);
  }

  private playRound(round: number): void {
    // Rounds count from 0, so the win appears with the third one. The test for equality lets it
    // start just once in each play, and it stays until rest.
    if (round === roundsBeforeWin) this.showWin();
    for (const cell of this.cells) cell.gotoAndPlay(0);
    // All cells show the same symbol and start together, so the last one speaks for the rest.
    this.cells.at(-1)!.onComplete = () => {
      this._round = this.after(secondsBetweenRounds, () => this.playRound(round + 1));
    };
  }

  private showWin(): void {
    for (const node of [this._title, this._plate]) node.visible = true;
    // Pulses without end; only killing the tween in rest stops it.
    gsap.fromTo(
      this._title,
      { scaleX: 0.52, scaleY: 0.52 },
      { scaleX: 0.58, scaleY: 0.58, duration: 0.4, yoyo: true, repeat: -1 },
    );
    gsap.fromTo(
      this._plate,
      { scaleX: 0, scaleY: 0 },
      { scaleX: 0.6, scaleY: 0.6, duration: 0.3, ease: 'back.out(2)' },
    );
  }

  /**
   * Also called before the first round, when there is no timer yet.
   */
  rest(): void {
    this._round?.kill();
    gsap.killTweensOf([this._title, this._plate]);
    for (const node of [this._title, this._plate]) node.visible = false;
    for (const cell of this.cells) {
      // Without this, the handler of the last cell would stay in place after the banner has
      // stopped and could schedule another round.
      cell.onComplete = undefined!;
      cell.gotoAndStop(0);
    }
  }
}
