import { slot } from '../slot.ts';
import { SlotButton } from './SlotButton.ts';

/** The next higher stake; after the highest the lowest. */
export class BetUpButton extends SlotButton {
  protected act(): void {
    const { board } = this;
    if (!this.display.checkBetCoin().pass) return;
    const last = board.betList.length - 1;
    const next = board.currentIndexMoneyBet < last ? board.currentIndexMoneyBet + 1 : 0;
    // Back at the lowest there is nothing to check.
    if (next > 0 && board.myCoin <= board.betList[next]! * board.totalRowBet) slot().popupController.showTooFewCoins();
    else this.bar.chooseBet(next);
  }
}

/** The next lower stake that the player can pay; after the lowest the highest. */
export class BetDownButton extends SlotButton {
  protected act(): void {
    const { board } = this;
    const { pass, currentIndexMoneyBet: highest } = this.display.checkBetCoin();
    if (!pass) return;
    const { currentIndexMoneyBet: index, betList } = board;
    if (index > 0) {
      this.bar.chooseBet(Math.min(index - 1, highest));
      return;
    }
    const last = betList.length - 1;
    if (board.myCoin <= betList[last]! * board.totalRowBet) slot().popupController.showTooFewCoins();
    else this.bar.chooseBet(last);
  }
}

/** More lines; after the most the fewest. */
export class LinesUpButton extends SlotButton {
  protected act(): void {
    const { board } = this;
    if (!this.display.checkLine().pass) return;
    const { lineCounts, totalRowBet, betCoin } = board;
    const more = lineCounts.find((count) => count > totalRowBet) ?? lineCounts[0]!;
    if (more > totalRowBet && board.myCoin <= betCoin * more) return;
    this.bar.chooseLines(more);
  }
}

/** Fewer lines; after the fewest the most. */
export class LinesDownButton extends SlotButton {
  protected act(): void {
    const { board } = this;
    const { pass, totalRowBet: most } = this.display.checkLine();
    if (!pass) return;
    const { lineCounts, totalRowBet, betCoin } = board;
    const fewer = lineCounts.findLast((count) => count < totalRowBet);
    if (fewer !== undefined) {
      this.bar.chooseLines(betCoin * fewer <= board.myCoin ? fewer : most);
      return;
    }
    const last = lineCounts.at(-1)!;
    if (betCoin * last > board.myCoin) slot().popupController.showTooFewCoins();
    else this.bar.chooseLines(last);
  }
}

/** The largest bet that the player can pay: as many lines as possible, then the highest stake. */
export class BetAllButton extends SlotButton {
  protected act(): void {
    const { board } = this;
    const most = board.lineCounts.at(-1) ?? 0;
    for (let lines = most; lines >= 0; lines--) {
      const index = board.betList.findLastIndex((bet) => bet * lines <= board.myCoin);
      if (index < 0) continue;
      board.totalRowBet = lines;
      this.bar.chooseBet(index);
      this.bar.chooseLines(lines);
      return;
    }
  }
}
