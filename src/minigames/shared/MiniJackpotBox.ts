import { Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { Coin } from '../../core/utilities/coins.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { lastingSnapshot } from '../../ui/space/snapshot.ts';
import { GENERAL_ATLAS, miniFont, miniText } from '../MiniGameResources.ts';
import { centred, GOLD, label, restyle, setFitted, YELLOW } from './looks.ts';
import { MiniCompo } from './MiniCompo.ts';

const SWEEP_SECONDS = 5;
/** The part of the box's width that the word may take. */
const WORD_SHARE = 0.4;
const MARGIN = 12;
/** At least this much stays free between the word and the amount. */
const GAP = 7;

/** Where the light starts and ends, from the middle of the box. `word.x` is the word's middle. */
export type SweepWay = (word: { x: number; width: number }, lightWidth: number) => [from: number, to: number];

/** The jackpot word with its light sweep, and the amount of the tier that a bet belongs to. */
export class MiniJackpotBox extends MiniCompo {
  private readonly _background: Sprite;
  private readonly _word: Text;
  private readonly _amount = label('0', { fontSize: 20, fill: YELLOW });
  private _amountLook = { fontSize: 20, width: 0 };
  private _light?: Sprite;
  private _tierBets: readonly number[] = [];
  private _amounts?: readonly number[];
  private _bet = 0;

  constructor(background: Texture, wordSize: number) {
    super({ label: 'miniJackpot' });
    this._background = centred(background);
    this._word = label('', { fontFamily: miniFont('SFUMachine'), fill: GOLD });
    this.addChild(this._background, this._word, this._amount);
    this._layOut(wordSize, MARGIN, 20);
  }

  /** The bets of the jackpots may come after their amounts. */
  updateTierBets(bets: readonly number[]): void {
    this._tierBets = bets;
    this.showAmountFor(this._bet);
  }

  updateAmounts(amounts: readonly number[], bet: number): void {
    this._amounts = amounts;
    this.showAmountFor(bet);
  }

  showAmountFor(bet: number): void {
    this._bet = bet;
    if (!this._amounts) return;
    const tier = this._tierBets.findLastIndex((lowest) => lowest <= bet);
    const amount = tier < 0 ? 0 : this._amounts[tier];
    const { fontSize, width } = this._amountLook;
    if (typeof amount === 'number') setFitted(this._amount, Coin(amount), fontSize, width);
  }

  /** The light is seen only through the word's letters. */
  startSweep(way: SweepWay): void {
    const { _word: word } = this;
    const letters = lastingSnapshot(
      new Text({ text: word.text, style: word.style, anchor: 0.5 }),
      word.getLocalBounds().rectangle,
    );
    const light = (this._light = this.addChild(centred(texture(GENERAL_ATLAS, 'light'))));
    light.mask = this.addChild(new Sprite({ texture: letters, anchor: 0.5, position: word.position }));
    const [from, to] = way(word, light.width);
    const motion = { x: to, duration: SWEEP_SECONDS, ease: 'none' };
    this.play('sweep', { repeat: -1 }).fromTo(light, { x: from }, motion);
  }

  updateSkinOmbrel(background = this._background.texture): void {
    this.stop('sweep');
    if (this._light) this._light.visible = false;
    this._background.texture = background;
    restyle(this._word, { fontFamily: miniFont('UTM-Aurora'), fill: GOLD });
    this._layOut(30, 20, 25, 65);
  }

  /** Without `amountX` the amount stands in the middle of the room beside the word. */
  private _layOut(wordSize: number, wordInset: number, amountSize: number, amountX?: number): void {
    const { width } = this._background;
    setFitted(this._word, miniText('key_jackpot').toUpperCase(), wordSize, width * WORD_SHARE);
    const wordEnd = -width / 2 + wordInset + this._word.width;
    const right = width / 2 - MARGIN;
    this._word.x = wordEnd - this._word.width / 2;
    this._amount.x = amountX ?? (wordEnd + right) / 2;
    this._amountLook = {
      fontSize: amountSize,
      width: 2 * Math.min(right - this._amount.x, this._amount.x - wordEnd - GAP),
    };
    this._amount.style.fontSize = amountSize;
  }
}
