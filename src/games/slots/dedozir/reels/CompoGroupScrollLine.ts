import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import type { WinRecord } from '../../../../net/protocol/slots.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import type { Cell } from '../../../../rules/slots/board.ts';
import { cellsOfStack, heroStacks, LIST_HERO_ID, offerOf, wildHeroCells } from '../../../../rules/slots/heroes.ts';
import type { HeroStack } from '../../../../rules/slots/heroes.ts';
import { lineCells } from '../../../../rules/slots/lineWins.ts';
import { sortByWin } from '../../../../rules/slots/sortByWin.ts';
import { BOUNCING_MOTION } from '../../framework/reels/ReelLook.ts';
import type { ColumnSpin, ReelLook } from '../../framework/reels/ReelLook.ts';
import { WinClass } from '../../framework/SlotBoardBase.ts';
import { FREE_SPIN_PAUSE } from '../../lineb/LineBDisplayBase.ts';
import { firstRowOf } from '../../lineb/reels/LineBColumnBase.ts';
import { LineBReelGroupBase } from '../../lineb/reels/LineBReelGroupBase.ts';
import { DRAGON } from '../../lineb/symbols.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { DedOzirHeroSymbol } from './DedOzirHeroSymbol.ts';
import { ScrollLine } from './ScrollLine.ts';

const STEP_SECONDS = 1.5;
const SECONDS_BEFORE_TOTAL = 3;
/** Each reel makes this many passes more than the one before it. */
const PASSES_PER_REEL = 2;
const OPENING_HERO = 4;

/** Five reels that pay on lines. Winning heroes merge, and in free spins the chosen heroes turn wild. */
export class CompoGroupScrollLine extends LineBReelGroupBase<ScrollLine> {
  protected readonly Column = ScrollLine;
  protected readonly look: ReelLook = {
    atlas: atlas.itemSpin,
    columns: [0, 152, 306, 462, 616],
    firstRow: firstRowOf(atlas.itemSpin),
    rows: 3,
    pitch: ScrollLine.HEIGHT_ITEM,
    window: { x: -72, y: 8, width: 774, height: 394 },
    motion: BOUNCING_MOTION,
  };

  private readonly _listItemSpecial: DedOzirHeroSymbol[] = [];

  protected override build(): void {
    super.build();
    this.setDefaultItem(OPENING_HERO, DRAGON);
    this.addPhucBorder(textures(atlas.effect, 'item2Border'), 202);
  }

  override resetItem(): void {
    super.resetItem();
    game().componentController.compoBetLine.resetHighLight();
    for (const symbol of this._listItemSpecial) symbol.stopEffectItem();
  }

  protected spinOf(reel: number): ColumnSpin {
    const column = this.listLineScroll[reel]!;
    return {
      passes: this.passesOf(reel) + PASSES_PER_REEL * reel,
      onStop: () => column.playPhucSounds(),
      onSettled: () => {
        column.playEffectWild();
        if (!this.playPhucBorderMovie(reel)) game().soundController.silence('playPhucQuay');
      },
    };
  }

  // The wins

  /** A jackpot has had its explosion, and is only counted up. */
  playAnimationWinLineStep(): void {
    const { gameBoard: board, displayController: display } = game();
    const seconds = board.jackpotWin > 0 ? 0 : this._showLines();
    display.tweenCoinWin(board.coinWin);
    if (board.isStartFreeSpin) display.schedule(seconds, () => display.goOn('wins'));
    else if (board.isEndFree) display.schedule(seconds + SECONDS_BEFORE_TOTAL, () => display.goOn('wins'));
    else if (board.isFreeSpin) display.goOn('wins', seconds || FREE_SPIN_PAUSE);
    else {
      if (board.typeWin !== WinClass.normal) display.effectBigWin.showEffectBigWin(board.typeWin === WinClass.big);
      display.goOn('wins', seconds);
    }
  }

  /** All lines together, and then each alone. Returns the seconds until the last one begins. */
  private _showLines(): number {
    const { gameBoard: board, displayController: display } = game();
    const wins = sortByWin(board.resultData.filter(({ id = 0 }) => PreLoaderConfig.Line[id - 1]));
    const cells = board.isFreeSpin ? [] : wins.flatMap((win) => this._cellsOf(win));
    if (board.isFreeSpin) this._playEffectWildInFreeSpin();
    else {
      for (const stack of heroStacks(this.shown, cells)) this._mergeHeroes(stack);
      display.showEffectCollectMiniGame();
    }
    this.winSteps.add(0, () => this._playAllItem(wins, cells));
    wins.forEach((win, index) => this.winSteps.add((index + 1) * STEP_SECONDS, () => this._addClassWin(win)));
    this.playWinSteps(!board.isFreeSpin && wins.length > 0);
    return wins.length * STEP_SECONDS;
  }

  private _cellsOf({ sbid, id = 0 }: WinRecord): Cell[] {
    return lineCells(this.shown, PreLoaderConfig.Line[id - 1] ?? [], sbid, DRAGON);
  }

  private _playAllItem(wins: WinRecord[], cells: Cell[]): void {
    for (const cell of this.bringOut(this.cellsAt(cells))) cell.playWin();
    for (const { id = 0 } of wins) game().componentController.compoBetLine.highLight(id);
  }

  /** A wild on the first reel shows no line of another symbol. */
  private _addClassWin(win: WinRecord): void {
    const { compoBetLine, groupMatrixLineWin: box } = game().componentController;
    const { sbid, wcoin, id = 0 } = win;
    const run = this._cellsOf(win);
    const cells = run[0] && this.cellAt(run[0]).type === sbid ? run : [];
    compoBetLine.resetHighLight();
    compoBetLine.highLight(id);
    box.resetData();
    this.playCells(cells);
    if (cells.length === 0) return;
    box.changItemResult(sbid, cells.length);
    box.updateTextLine(id, wcoin);
  }

  // Heroes

  playHeroMovies(): void {
    for (const cell of this.visibleCells) if (LIST_HERO_ID.includes(cell.type)) cell.playMovie();
  }

  private _playEffectWildInFreeSpin(): void {
    for (const cell of wildHeroCells(this.shown, offerOf(game().gameBoard.typeFreeSpin)))
      this.cellAt(cell).playMovieInFreeSpin();
  }

  private _mergeHeroes(stack: HeroStack): void {
    const { hero, size, reel } = stack;
    const { columns } = this.look;
    const symbol = this._takeHeroSymbol();
    const { y, itemIcon } = this.cellAt(stack);
    symbol.position.set(size === 6 ? (columns[reel + 1]! - columns[reel]!) / 2 : 0, y - itemIcon.height / 3);
    this.listLineScroll[reel]!.addChild(symbol).updateItem(hero, size);
    for (const cell of cellsOfStack(stack)) this.cellAt(cell).itemIcon.visible = false;
  }

  private _takeHeroSymbol(): DedOzirHeroSymbol {
    const free = this._listItemSpecial.find((symbol) => !symbol.visible);
    if (free) return free;
    const symbol = new DedOzirHeroSymbol();
    this._listItemSpecial.push(symbol);
    return symbol;
  }
}
