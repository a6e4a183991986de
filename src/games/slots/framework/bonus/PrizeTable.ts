import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import type { PointData, Texture } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { PickCoin } from './PickCoin.ts';
import type { CoinArt } from './PickCoin.ts';

export interface PrizeRow {
  /** Middles of its coins. */
  slots: PointData[];
  slotSize: number;
  prize: PointData & { style: TextStyleRecord };
  rate: PointData & { scale: number };
}

export interface PrizeTableLook {
  rows: PrizeRow[];
  coin: CoinArt;
  /** "x" and the digits from 0, for the rates. */
  times: Texture;
  digits: Texture[];
}

interface Row {
  slots: PickCoin[];
  prize: Text;
}

const gap = 2;

/** What each kind of coin pays, and how many of it have been found. */
export class PrizeTable extends Container {
  private readonly _rows: Row[] = [];

  constructor(private readonly look: PrizeTableLook) {
    super({ label: 'prizeTable', eventMode: 'none' });
    look.rows.forEach(({ slots, slotSize, prize }, index) => {
      const text = this.addChild(new Text({ style: toTextStyle(prize.style), anchor: 0.5 }));
      text.position.copyFrom(prize);
      const coins = slots.map((place) => {
        const closed = look.coin.faces[index] ?? look.coin.closed;
        const slot = this.addChild(new PickCoin({ ...look.coin, closed }, slotSize));
        slot.position.copyFrom(place);
        return slot;
      });
      this._rows.push({ slots: coins, prize: text });
    });
    this.reset();
  }

  /** `rates` multiply the coins, the first row first. Their labels are drawn once and then stay. */
  show(coins: number, rates: readonly number[]): void {
    const hasLabels = this._rows.some(({ prize }) => prize.text);
    rates.slice(0, this._rows.length).forEach((rate, index) => {
      this._rows[index]!.prize.text = Coin(coins * rate);
      if (!hasLabels) this.drawRate(rate, this.look.rows[index]!.rate);
    });
  }

  private drawRate(rate: number, { x, y, scale }: PrizeRow['rate']): void {
    const { times, digits } = this.look;
    let right = x;
    for (const texture of [times, ...Array.from(String(rate), (digit) => digits[Number(digit)]!)]) {
      const sprite = this.addChild(new Sprite({ texture, scale, x: right, y }));
      right += sprite.width + gap;
    }
  }

  /** Only a shade of each row's kind can be seen. */
  reset(): void {
    for (const slot of this._rows.flatMap(({ slots }) => slots)) {
      slot.reset();
      slot.tint = 0x4a4468;
    }
  }

  /** The next place for a coin of this kind. */
  placeFor(kind: number): PickCoin | undefined {
    return this._rows[kind - 1]?.slots.find((slot) => !slot.kind);
  }

  /** The row that has won, until the table is reset. */
  celebrate(kind: number): void {
    const row = this._rows[kind - 1];
    if (!row) return;
    for (const node of [...row.slots, row.prize]) {
      const size = node.scale.x * 1.2;
      gsap.to(node, { scaleX: size, scaleY: size, duration: 0.3, ease: 'sine.inOut', yoyo: true, repeat: 7 });
    }
  }
}
