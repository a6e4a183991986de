import { Container } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { Configs } from '../../core/Configs.ts';
import { miniFont, miniText, ownTexture } from '../MiniGameResources.ts';
import { GOLD, label, mirroredHalves, restyle, setFitted, SHADOW, YELLOW } from '../shared/looks.ts';
import { MiniCompo } from '../shared/MiniCompo.ts';
import { MiniJackpotBox } from '../shared/MiniJackpotBox.ts';
import { MiniPokerBetChooser } from './MiniPokerBetChooser.ts';
import { pokerTexture } from './pokerTexture.ts';

const NOTE_SIZE = 24;
/** The waiting line's width limit: with every button of the bar, and more for each that is switched off. */
const WAITING_LIMIT = { base: 100, perButton: 80 };
const TITLE = { fill: GOLD, stroke: 0x04301f, strokeThickness: 8, ...SHADOW };

/** The panel's frame with its title, the jackpot box, the waiting line and the note line. */
export class MiniPokerBackground extends MiniCompo {
  private readonly _picture = this.addChild(new Container());
  private readonly _firstWord = label(`${miniText('key_mini')} `, { fontSize: 28, ...TITLE });
  private readonly _secondWord = label(miniText('mini_poker_key_poker'), { fontSize: 28, ...TITLE });
  private readonly _jackpot = new MiniJackpotBox(pokerTexture('bgJackpot'), 25);
  private readonly _waiting = label('', { fontSize: 15 }, 0, -125);
  private readonly _note = label('', { fontSize: NOTE_SIZE, fill: YELLOW, ...SHADOW }, 0, 33);
  private _half!: Texture;
  private _isSkinOmbrel = false;

  constructor() {
    super();
    this.addChild(this._firstWord, this._secondWord, this._jackpot, this._waiting, this._note);
    this._firstWord.anchor.x = 1;
    this._secondWord.anchor.x = 0;
    this._setPicture('bgPoker');
    this._layOut(-12, 15, this._jackpot.height / 2);
    this._jackpot.startSweep(({ width }, light) => [-light - width, light - width / 2]);
  }

  /** Of the picture alone, by which the panel places its parts. */
  get size(): { width: number; height: number } {
    return { width: 2 * this._half.width, height: this._half.height };
  }

  updateCoinTypeJackpot(bets: number[]): void {
    this._jackpot.updateTierBets(bets);
  }

  updateCoinJackpot(amounts: number[], bet: number): void {
    this._jackpot.updateAmounts(amounts, bet);
  }

  updateJackpot(bet: number): void {
    this._jackpot.showAmountFor(bet);
  }

  updateTextWaiting(text: string): void {
    this._waiting.text = text;
    if (this._isSkinOmbrel) return;
    const hidden = Object.values(Configs.MiniPokerConfig.ConfigButton ?? {}).filter((isOn) => !isOn).length;
    const limit = WAITING_LIMIT.base + hidden * WAITING_LIMIT.perButton;
    this._waiting.x = Math.min(0, (limit - this._waiting.width) / 2);
  }

  updateNote(text: string): void {
    const hasManyBets = (Configs.MiniPokerConfig.ListBet?.length ?? 0) > MiniPokerBetChooser.MAX_COLUMN;
    const { width } = this._half;
    setFitted(this._note, text, NOTE_SIZE, hasManyBets ? width - 20 : 2 * width - 40);
  }

  updateSkinOmbrel(): void {
    this._isSkinOmbrel = true;
    this._setPicture('bgPokerOmbrel');
    this._waiting.position.set(180, 80);
    this._note.position.set(-40, -60);
    this._jackpot.updateSkinOmbrel();
    restyle(this._firstWord, { fontSize: 40, ...TITLE });
    restyle(this._secondWord, { fontSize: 40, fontFamily: miniFont('UTM-Androgyne'), ...TITLE });
    this._layOut(22, 30, 82);
  }

  private _setPicture(frame: string): void {
    this._half = ownTexture(frame);
    for (const old of this._picture.removeChildren()) old.destroy({ children: true });
    this._picture.addChild(mirroredHalves(this._half));
  }

  /** All three count from the picture's top-left corner; `boxLeft` is the jackpot box's left edge. */
  private _layOut(titleY: number, boxLeft: number, boxY: number): void {
    const { width, height } = this._half;
    this._firstWord.y = this._secondWord.y = titleY - height / 2;
    this._jackpot.position.set(boxLeft - width + pokerTexture('bgJackpot').width / 2, boxY - height / 2);
  }
}
