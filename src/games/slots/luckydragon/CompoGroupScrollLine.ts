import { Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { LineReelGroup } from '../framework/reels/LineReelGroup.ts';
import type { ColumnSpin, ReelLook } from '../framework/reels/ReelLook.ts';
import { atlas } from './atlases.ts';
import { game } from './game.ts';
import { ScrollLine } from './ScrollLine.ts';
import { symbols } from './symbols.ts';

export const reelLook: ReelLook = {
  atlas: atlas.item,
  columns: [90, 232, 375, 520, 665],
  firstRow: 45,
  rows: 4,
  pitch: 98,
  window: { x: -73, y: -5, width: 838, height: 402 },
  motion: {
    pass: 0.15,
    from: -1,
    to: 2,
    drop: -1,
    windUp: { secondsPerPass: 0.01, ease: 'back.in(2)' },
    settle: { seconds: 0.4, ease: 'back.out(3)' },
  },
};

const winCues = {
  [symbols.wild]: 'wild',
  [symbols.scatter]: 'scatter',
  [symbols.dragon]: 'dragon',
  4: 'phoenix',
  5: 'tiger',
} as const;

export class CompoGroupScrollLine extends LineReelGroup<ScrollLine> {
  protected readonly look = reelLook;
  private _background!: Sprite;

  protected override build(): void {
    this._background = this.addChild(new Sprite());
    this._background.position.set(-115, -48);
    this.setBGScrollNormal();
    super.build();
  }

  protected makeColumn(index: number): ScrollLine {
    return new ScrollLine(index, this.look);
  }

  /**
   * A dragon on the first reel makes all reels turn longer, and each further dragon stops with a blow
   * as long as no reel before it was without a dragon or a wild.
   */
  protected spinOf(index: number): ColumnSpin {
    const { listResult } = this.board;
    const has = (reel: number, ...wanted: number[]): boolean =>
      listResult[reel]?.some((symbol) => wanted.includes(symbol)) ?? false;
    const passes = PreLoaderConfig.NumberRepeatScroll;
    if (!has(0, symbols.dragon)) return { passes: 1.5 * index + passes };
    const isUnbroken = listResult.slice(0, index).every((_, reel) => has(reel, symbols.dragon, symbols.wild));
    const spin = { passes: 4 * index + passes };
    if (!isUnbroken || !has(index, symbols.dragon)) return spin;
    return { ...spin, settleSeconds: 0.1, onStop: () => this.effectDragonInScroll() };
  }

  private effectDragonInScroll(): void {
    game().soundController.cue('dragon');
    game().componentController.compoBackground.effectDragonInScroll();
    this.shake();
  }

  setBGScrollNormal(): void {
    this._background.texture = texture(atlas.background, 'BgScrollLine');
  }
  setBGScrollInFree(): void {
    this._background.texture = texture(atlas.background, 'BgScrollLineFree');
  }

  protected override playSymbolSound(symbol: number): void {
    game().soundController.cue(winCues[symbol as keyof typeof winCues] ?? 'win');
  }

  protected override showWins(): void {
    super.showWins();
    const { isStartFreeSpin, isBounsGame } = this.board;
    const { displayController } = game();
    displayController.isShowing = isStartFreeSpin || isBounsGame || this.addsFreeSpins;
    // Free spins themselves collect nothing, and the bonus game waits until they have shown what they add.
    if (isBounsGame && !this.addsFreeSpins) this.enterBonusGame();
  }

  override playAnimationSpecialEffects(): void {
    game().displayController.freeSpinTrigger.play();
  }

  override playTurningFakeHideStartFree(): void {
    game().displayController.freeSpinTrigger.playReturn();
  }

  private get addsFreeSpins(): boolean {
    const { isFreeSpin, totalFreeSpin, locationItemScatter } = this.board;
    return isFreeSpin && totalFreeSpin > 0 && locationItemScatter.length > 0;
  }

  protected override playAnimationScatterInFreeSpin(): void {
    if (!this.addsFreeSpins) return;
    const { displayController } = game();
    displayController.hideLineWin();
    displayController.extraSpins.play(this.board.locationItemScatter, () => {
      if (this.board.isBounsGame) this.enterBonusGame();
      else displayController.goOn();
    });
  }

  protected override collectBonusPoints(): void {
    for (const cell of this.visibleCells) if (symbols.beasts.includes(cell.type)) cell.playMovieBonusGame();
    game().displayController.effectCollectMiniGame?.showEffect();
  }

  private enterBonusGame(): void {
    if (this.board.isFreeSpin) this.collectBonusPoints();
    game().displayController.startBonusGame();
  }
}
