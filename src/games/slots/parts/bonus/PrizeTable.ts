import { Container, Sprite, Text } from 'pixi.js';
import type { PointData, Texture } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { PickCoin } from './PickCoin.ts';
import type { CoinArt, CoinFlip } from './PickCoin.ts';

export interface PrizeRow {
  /** Centres of the row's slots. */
  slots: PointData[];
  /** Scale of a slot. */
  slotSize: number;
  prize: PointData & { style: TextStyleRecord };
  rate: PointData & { scale: number };
}

export interface PrizeTableLook {
  rows: PrizeRow[];
  coin: CoinArt;
  /** Replaces the usual flips of the slots and of the picked coins. */
  flip?: CoinFlip;
  /** The pictures from which a rate is put together: "x", and the digits from 0. */
  times: Texture;
  digits: Texture[];
}

const SLOT_FLIP = { fromScaleX: 0.1, seconds: 0.4 };
const DIGIT_GAP = 2;

/** One row for each kind of coin: its prize, and a slot for each coin of that kind that has been found. */
export class PrizeTable extends Container {
  private readonly _rows: { slots: PickCoin[]; prize: Text }[];

  constructor(private readonly _look: PrizeTableLook) {
    super({ label: 'prizeTable', eventMode: 'none' });
    this._rows = _look.rows.map(({ slots, slotSize, prize: { x, y, style } }, row) => ({
      prize: this.addChild(new Text({ style: toTextStyle(style), anchor: 0.5, x, y })),
      slots: slots.map((place, column) => {
        const slot = this.addChild(new PickCoin(_look.coin, _look.flip ?? SLOT_FLIP, slotSize));
        slot.label = `coinSmall${row * slots.length + column}`;
        slot.position.copyFrom(place);
        return slot;
      }),
    }));
  }

  /** Shows each row's prize, `shownCoins` times its rate. The rates' labels are drawn at the first call only. */
  show(shownCoins: number, rates: readonly number[]): void {
    const hasLabels = this._rows.some(({ prize }) => prize.text);
    rates.slice(0, this._rows.length).forEach((rate, index) => {
      this._rows[index]!.prize.text = Coin(shownCoins * rate);
      if (!hasLabels) this._drawRate(rate, this._look.rows[index]!.rate);
    });
  }

  private _drawRate(rate: number, { x, y, scale }: PrizeRow['rate']): void {
    const { times, digits } = this._look;
    let right = x;
    for (const texture of [times, ...Array.from(String(rate), (digit) => digits[Number(digit)]!)]) {
      const sprite = this.addChild(new Sprite({ texture, scale, x: right, y }));
      right += sprite.width + DIGIT_GAP;
    }
  }

  reset(): void {
    for (const { slots } of this._rows) for (const slot of slots) slot.reset();
  }

  /** The first closed slot in the row of a kind. */
  slotFor(kind: number): PickCoin | undefined {
    return this._rows[kind - 1]?.slots.find((slot) => !slot.kind);
  }
}
