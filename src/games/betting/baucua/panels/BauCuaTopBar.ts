import { AppInfo } from '../../../../core/AppInfo.ts';
import { messageText } from '../../../../core/texts.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { coinText } from '../../framework/amounts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { makeButton, picture, playClick } from '../game.ts';

const STYLE = { fontSize: 16, fontWeight: 'bold' } as const;

export class BauCuaTopBar extends GameCompo {
  private readonly _matchId = makeText('', STYLE, 0, 20, Anchor.LEFT);
  private readonly _minBet = makeText('', STYLE, 0, 40, Anchor.LEFT);

  protected build(): void {
    const back = makeButton(picture('BtnBack'), 'btnBack', 0, 0, () => {
      playClick();
      AppInfo.onRequestBackToLobby();
    });
    this._matchId.x = this._minBet.x = back.width + 10;
    this.addChild(back, this._matchId, this._minBet);
  }

  updateMatchId(id: number | string): void {
    this._matchId.text = `#${id}`;
  }

  updateMinBet(coin: number): void {
    this._minBet.text = `${messageText('txtMinBetMatchId')}: ${coinText(coin)}`;
  }
}
