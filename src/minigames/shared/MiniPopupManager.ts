import { Container } from 'pixi.js';
import { Coin } from '../../core/utilities/coins.ts';
import type { RankRow } from '../../net/protocol/miniGames.ts';
import { ownText } from '../ownTexts.ts';
import type { OwnTextKey } from '../ownTexts.ts';
import type { ConnectedMiniGame } from './ConnectedMiniGame.ts';
import { label } from './looks.ts';
import { MiniGamePopupBase, POPUP_SIZE } from './MiniGamePopupBase.ts';
import { MiniPagedTable } from './MiniPagedTable.ts';

const CONTENT_Y = 76;

/** A title above a table. */
export class MiniTablePopup extends MiniGamePopupBase {
  readonly table: MiniPagedTable;

  constructor(game: ConnectedMiniGame, title: OwnTextKey, headings: string[], rowsOnPage = 8) {
    super(...POPUP_SIZE, game);
    this.label = `miniPopup_${title}`;
    this.addTitle(ownText(title));
    this.table = this.addChild(new MiniPagedTable(headings, rowsOnPage));
    this.table.position.set(this.popupWidth / 2, CONTENT_Y);
  }
}

export class MiniGuidePopup extends MiniGamePopupBase {
  constructor(game: ConnectedMiniGame, text: string) {
    super(...POPUP_SIZE, game);
    this.label = 'miniPopup_guide';
    this.addTitle(ownText('guide'));
    const style = { fontSize: 22, lineHeight: 33, align: 'center', wordWrap: true, wordWrapWidth: 700 } as const;
    this.addChild(label(text, style, this.popupWidth / 2, (CONTENT_Y + this.popupHeight) / 2 - 14));
  }
}

/** Creates a game's popups at their first use and shows one at a time. */
export class MiniPopupManager<Game extends ConnectedMiniGame> {
  private readonly _layer = new Container<MiniGamePopupBase>();
  private _rank?: MiniTablePopup;

  constructor(protected readonly game: Game) {
    game.addChild(this._layer);
  }

  showPopupRank(): void {
    this.open((this._rank ??= new MiniTablePopup(this.game, 'rank', ['#', ownText('player'), ownText('won')])));
    this.game.askForWinners();
  }

  updateDataRank(list: readonly RankRow[]): void {
    this._rank?.table.setRows(list.map(({ name, coinWin }, index) => [String(index + 1), name, Coin(coinWin)]));
  }

  hideAllPopup(): void {
    for (const popup of this._layer.children) if (popup.visible) popup.hide();
  }

  protected open(popup: MiniGamePopupBase): void {
    this.hideAllPopup();
    this._layer.addChild(popup).show();
  }
}
