import { Container } from 'pixi.js';
import { Coin } from '../../core/utilities/coins.ts';
import { Door } from '../../net/protocol/miniGames.ts';
import type { PastRound } from '../../net/protocol/miniGames.ts';
import { doorOf, sumOf } from '../../rules/mini/taiXiu.ts';
import { ownText } from '../ownTexts.ts';
import type { ConnectedMiniGame } from '../shared/ConnectedMiniGame.ts';
import { centred, label, YELLOW } from '../shared/looks.ts';
import { MiniGuidePopup, MiniPopupManager, MiniTablePopup } from '../shared/MiniPopupManager.ts';
import { beadTexture, doorName } from './taiXiuLooks.ts';

const BEADS = { columns: 22, rows: 2, pitch: 33, x: 54, y: 122 };
const KEPT_ROUNDS = 100;
const HISTORY_Y = 182;

/** The sums of the latest throws above the player's own rounds. */
class StatisticPopup extends MiniTablePopup {
  private readonly _beads = this.addChild(new Container());
  private readonly _counts = this.addChild(label('', { fontSize: 20, fill: YELLOW }, this.popupWidth / 2, 85));

  constructor(game: ConnectedMiniGame) {
    const headings = [ownText('round'), ownText('dice'), ownText('bet'), ownText('returned'), ownText('won')];
    super(game, 'statistics', headings, 5);
    this.table.y = HISTORY_Y;
  }

  update(throws: readonly number[][], ownRounds: readonly PastRound[]): void {
    const shown = throws.slice(-BEADS.columns * BEADS.rows);
    const count = (door: number): string =>
      `${doorName(door)}: ${shown.filter((dice) => doorOf(dice) === door).length}`;
    this._counts.text = `${count(Door.BIG)}      ${count(Door.SMALL)}`;
    for (const old of this._beads.removeChildren()) old.destroy();
    shown.forEach((dice, index) => this._addBead(dice, index));
    // The newest stands out, with its number.
    for (const part of this._beads.children.slice(-2)) part.scale.set(1.25);
    // A single row stands in the middle of the room for two.
    this._beads.y = shown.length > BEADS.columns ? 0 : BEADS.pitch / 2;
    this._beads.x = (Math.max(0, BEADS.columns - shown.length) * BEADS.pitch) / 2;
    this.table.setRows(ownRounds.toReversed().map(rowOf));
  }

  private _addBead(dice: number[], index: number): void {
    const x = BEADS.x + (index % BEADS.columns) * BEADS.pitch;
    const y = BEADS.y + Math.floor(index / BEADS.columns) * BEADS.pitch;
    const door = doorOf(dice);
    const style = { fontSize: 18, fill: door === Door.BIG ? 0xffffff : 0x000000 };
    this._beads.addChild(centred(beadTexture(door), x, y), label(String(sumOf(dice)), style, x, y));
  }
}

function rowOf({ matchID, result, myBetTai, myBetXiu, returnCoin, winCoin }: PastRound): string[] {
  const bet = `${doorName(myBetTai > 0 ? Door.BIG : Door.SMALL)} ${Coin(myBetTai + myBetXiu)}`;
  return [`#${matchID}`, result.join(' - '), bet, Coin(returnCoin), Coin(winCoin)];
}

const hasStake = ({ myBetTai, myBetXiu }: PastRound): boolean => myBetTai + myBetXiu > 0;

/** Keeps the past rounds also while no popup shows them. Both lists have the oldest first. */
export class MiniTaiXiuPopups extends MiniPopupManager<ConnectedMiniGame> {
  private _throws: number[][] = [];
  private _ownRounds: PastRound[] = [];
  private _statistic?: StatisticPopup;
  private _guide?: MiniGuidePopup;

  showPopupHelp(): void {
    this.open((this._guide ??= new MiniGuidePopup(this.game, ownText('taiXiuGuide'))));
  }

  showPopupStatistic(): void {
    this.open((this._statistic ??= new StatisticPopup(this.game)));
    this._refresh();
  }

  addListStatistic(list: readonly PastRound[]): void {
    this._throws = list.map(({ result }) => result);
    this._refresh();
  }

  updateStatistic(dice: number[]): void {
    this._throws = [...this._throws, dice].slice(-KEPT_ROUNDS);
    this._refresh();
  }

  updateListDataHistory(list: readonly PastRound[]): void {
    this._ownRounds = list.filter(hasStake).slice(-KEPT_ROUNDS);
    this._refresh();
  }

  updateHistory(round: PastRound): void {
    if (hasStake(round)) this.updateListDataHistory([...this._ownRounds, round]);
  }

  private _refresh(): void {
    if (this._statistic?.visible) this._statistic.update(this._throws, this._ownRounds);
  }
}
