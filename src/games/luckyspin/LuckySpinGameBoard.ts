export class LuckySpinGameBoard {
  /** The smallest value on the wheel, by which the heaps of coins are measured. */
  minValueCoin = 1;
  winItemID?: number;
}
