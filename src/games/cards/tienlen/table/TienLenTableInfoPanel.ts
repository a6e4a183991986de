import { stringText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { BUTTONS } from '../atlases.ts';
import { at, bold, caption, LEFT_MIDDLE, outlined, picture, WHITE, YELLOW } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

const GAP = 5;

const line = (fill = WHITE) => caption('', outlined(bold(18, fill), 3, 0x06361a), 0);

/** The table's number, its turn time and its bet. */
export class TienLenTableInfoPanel extends TienLenCompo {
  tableId = 0;
  tableKind = 0;
  betCoin = 0;

  private readonly _matchInfo = this.addChild(line());
  private readonly _matchTime = this.addChild(line());
  private readonly _icon = this.addChild(picture(BUTTONS, 'CoinGoldUserInfo', LEFT_MIDDLE));
  private readonly _betCoin = this.addChild(at(this._icon.width + GAP, 0, line(YELLOW)));

  updateInfo(tableId: number, tableKind: number, turnSeconds: number, bet: number): void {
    this.visible = tableId >= 0;
    this.tableId = tableId;
    this.tableKind = tableKind;
    this.betCoin = bet;
    this._matchInfo.text = this._title;
    this._matchTime.text = `${stringText('txtRule')}: ${turnSeconds}s`;
    this._betCoin.text = bet === 0 ? stringText('txtFreeBoard') : Coin(bet);
    this._matchTime.y = this._matchInfo.height + GAP;
    this._betCoin.y = this._matchTime.y + this._matchTime.height + GAP;
    this._icon.y = this._betCoin.y + this._betCoin.height / 2;
  }

  updateMatchId(matchId: number): void {
    if (matchId) this._matchInfo.text = `${this._title} - ${stringText('txtMatch')}: ${matchId}`;
  }

  private get _title(): string {
    return `${stringText('txtBoard')}: ${this.tableId}`;
  }
}
