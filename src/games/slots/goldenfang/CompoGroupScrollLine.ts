import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import type { ColumnSpin, ReelLook } from '../framework/reels/ReelLook.ts';
import { LineBReelGroup } from '../lineb/LineBReelGroup.ts';
import { luck } from '../lineb/symbolKind.ts';
import { atlas } from './atlases.ts';
import { game } from './game.ts';
import { ScrollLine } from './ScrollLine.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Passes of a reel after two bringers of luck, beside those of the reel before it. */
    NumberRepeatWhenTwoPhuc: number;
    /** Passes of the spin in which the dragons come back. */
    NumberRepeatSpinDragon: number;
  }
}

const reelLook: ReelLook = {
  atlas: atlas.item,
  columns: [0, 174, 344, 519, 694],
  firstRow: 74,
  rows: 3,
  pitch: 150,
  window: { x: -86, y: -3, width: 890, height: 454 },
  motion: { pass: 0.1, from: 0, to: 2, drop: 1.05, settle: { seconds: 0.2, ease: 'back.out(3)' } },
};

const slowPass = 0.16;
const slowSettle = 0.6;

export class CompoGroupScrollLine extends LineBReelGroup<ScrollLine> {
  protected readonly look = reelLook;
  /** Burns around the reel that may bring the third piece of luck. */
  private _border!: MovieClip;

  protected override build(): void {
    super.build();
    this.listLineScroll.forEach((column, index) => column.setItemFirst(index % 2 ? 1 : luck));
    this._border = this.addChild(new MovieClip(textures(atlas.effect, 'item2Border')));
    this._border.anchor.set(0.5);
    this._border.y = 224;
    this._border.animationSpeed = 0.25;
    this._border.visible = false;
  }

  protected makeColumn(index: number): ScrollLine {
    return new ScrollLine(index, this.look);
  }

  /** After two reels with luck the others keep the player waiting. */
  protected spinOf(reel: number): ColumnSpin {
    const { isSpinDragon } = game().gameBoard;
    const { NumberRepeatSpinDragon, NumberRepeatScroll, NumberRepeatWhenTwoPhuc } = PreLoaderConfig;
    const waiting = [0, 1, 2, 3].filter((before) => before < reel && this.luckUpTo(before) >= 2).length;
    return {
      passes: (isSpinDragon ? NumberRepeatSpinDragon : NumberRepeatScroll) + waiting * NumberRepeatWhenTwoPhuc,
      delay: reel * 0.1,
      ...(waiting > 0 && { settleSeconds: slowSettle }),
      onStop: () => this.awaitLuck(reel),
      onSettled: () => this.greetLuck(reel),
    };
  }

  private luckUpTo(reel: number): number {
    return this.board.listResult.slice(0, reel + 1).filter((symbols) => symbols.includes(luck)).length;
  }

  private awaitLuck(reel: number): void {
    const next = this.listLineScroll[reel + 1];
    this._border.visible = next !== undefined && this.luckUpTo(reel) >= 2;
    if (!next || !this._border.visible) return;
    game().soundController.cue('luckNear');
    this._border.x = next.x;
    this._border.gotoAndPlay(0);
    next.changePass(slowPass);
  }

  private greetLuck(reel: number): void {
    const column = this.listLineScroll[reel]!;
    if (game().gameBoard.isSpinDragon) column.showDragons();
    if (column.playEffectWild() > 0) game().soundController.cue('luck');
  }

  /** The dragons of free spins shine before they are gone. */
  protected override beforeNextSpin(then: () => void): void {
    if (game().gameBoard.isSpinDragon || !this.dragons.length) {
      then();
      return;
    }
    this.raise();
    for (const place of this.dragons) this.addGlow(place);
    this.after(1.3, () => {
      this.lower();
      then();
    });
  }

  private addGlow(place: { reel: number; row: number }): void {
    const { x, y } = this.placeOf(place);
    const glow = this.addChild(new Sprite({ texture: textures(atlas.item, 'item1LightSt')[0]!, anchor: 0.5 }));
    glow.position.set(x - this.x, y - this.y);
    gsap.to(glow, { scaleX: 1.1, scaleY: 1.1, duration: 0.3 });
    gsap.to(glow, { alpha: 0, scaleX: 1, scaleY: 1, delay: 0.3, duration: 1, onComplete: () => glow.destroy() });
  }
}
