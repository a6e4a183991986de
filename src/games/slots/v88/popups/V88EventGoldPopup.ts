import { Container, Sprite } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import type { GoldRank } from '../../../../net/protocol/v88.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { game } from '../game.ts';
import { whiteStyle } from '../textStyles.ts';
import { V88GoldRankRow } from './V88GoldRankRow.ts';
import { popupPicture, V88PopupBase } from './V88PopupBase.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The title and the column heads of the gold hour's top list. */
    EventGold: Record<'title' | 'colStt' | 'colNickName' | 'colRank' | 'colCoin', string>;
  }
}

const ROW_OVERLAP = 3;
const TITLE_STYLE: TextStyleRecord = {
  ...whiteStyle(46),
  fill: 0xff0000,
  stroke: 0xffffff,
  strokeThickness: 4,
  lineJoin: 'miter',
  miterLimit: 2,
};

/** The top list of the gold hour. */
export class V88EventGoldPopup extends V88PopupBase {
  readonly contentTable = new Container({ label: 'contentTable', x: 140, y: 100, eventMode: 'none' });

  protected makeContent(): Container[] {
    const { appRealWidth: width, appRealHeight: height } = AppInfo;
    return [
      new Sprite({ texture: popupPicture('BgLeft'), width, height }),
      centredText(PreLoaderConfig.EventGold.title, TITLE_STYLE, width / 2, 40),
      this.contentTable,
    ];
  }

  override show(): void {
    super.show();
    this.removeListTopRank();
    this.addListUserTopRank(game().gameBoard.listUserTopRank);
  }

  override hide(): void {
    super.hide();
    this.removeListTopRank();
  }

  addListUserTopRank(ranks: readonly GoldRank[]): void {
    const { colStt, colNickName, colRank, colCoin } = PreLoaderConfig.EventGold;
    this._addRow(new V88GoldRankRow([colStt, colNickName, colRank, colCoin], 'header'));
    ranks.forEach(({ nina, rnk, wcoin }, index) => {
      const number = index + 1;
      const stripe = number % 2 === 0 ? 'even' : 'odd';
      const coins = Coin(game().gameBoard.setBetRate(wcoin));
      this._addRow(
        new V88GoldRankRow([String(number), nina, rnk, coins], nina === AppInfo.MyInfo.nickName ? 'own' : stripe),
      );
    });
  }

  private _addRow(row: V88GoldRankRow): void {
    row.y = this.contentTable.height - ROW_OVERLAP;
    this.contentTable.addChild(row);
  }

  removeListTopRank(): void {
    for (const row of this.contentTable.removeChildren()) row.destroy({ children: true });
  }
}
