import { slot } from '../slot.ts';
import { SlotButton } from './SlotButton.ts';

/** Steps to the next higher level, and from the highest to the lowest. */
export class BtnTangTienCuoc extends SlotButton {
  protected act(): void {
    const { board } = this;
    if (!this.display.checkBetCoin().pass) return;
    const next = (board.currentIndexMoneyBet + 1) % board.betList.length;
    if (next > 0 && board.limit <= board.stakeOf(board.betList[next]!)) slot().popupController.showTooFewCoins();
    else this.bar.chooseBet(next);
  }
}

/** Steps to the next lower level that the player can pay, and from the lowest to the highest. */
export class BtnGiamTienCuoc extends SlotButton {
  protected act(): void {
    const { board } = this;
    const { pass, currentIndexMoneyBet: highest } = this.display.checkBetCoin();
    if (!pass) return;
    const { currentIndexMoneyBet: index, betList } = board;
    if (index > 0) return this.bar.chooseBet(Math.min(index - 1, highest));
    const last = betList.length - 1;
    if (board.limit <= board.stakeOf(betList[last]!)) slot().popupController.showTooFewCoins();
    else this.bar.chooseBet(last);
  }
}

/** Steps to more lines, and from the most to the fewest. */
export class BtnTangDongCuoc extends SlotButton {
  protected act(): void {
    const { board } = this;
    if (!this.display.checkLine().pass) return;
    const { lineCounts, totalRowBet, betCoin } = board;
    const more = lineCounts.find((count) => count > totalRowBet) ?? lineCounts[0]!;
    if (more > totalRowBet && board.limit <= board.stakeOf(betCoin, more)) return;
    this.bar.chooseLines(more);
  }
}

/** Steps to fewer lines, and from the fewest to the most. */
export class BtnGiamDongCuoc extends SlotButton {
  protected act(): void {
    const { board } = this;
    const { pass, totalRowBet: most } = this.display.checkLine();
    if (!pass) return;
    const { lineCounts, totalRowBet, betCoin } = board;
    const fewer = lineCounts.findLast((count) => count < totalRowBet);
    if (fewer !== undefined) return this.bar.chooseLines(board.stakeOf(betCoin, fewer) <= board.limit ? fewer : most);
    const last = lineCounts.at(-1)!;
    if (board.stakeOf(betCoin, last) > board.limit) slot().popupController.showTooFewCoins();
    else this.bar.chooseLines(last);
  }
}

/** Chooses the largest bet that the player can pay. */
export class BtnBetAll extends SlotButton {
  protected override readonly pressedScale = 0.9;

  /** As many lines as possible, then the highest level; undefined when nothing can be paid. */
  protected get largestBet(): { index: number; count: number } | undefined {
    const { board } = this;
    for (const count of [...board.betAllCounts].reverse()) {
      const index = board.betList.findLastIndex((level) => board.stakeOf(level, count) <= board.limit);
      if (index >= 0) return { index, count };
    }
    return undefined;
  }

  protected act(): void {
    const bet = this.largestBet;
    if (!bet) return this.display.refuseBet();
    this.bar.chooseLines(bet.count);
    this.bar.chooseBet(bet.index);
  }
}
