import { Rectangle } from 'pixi.js';
import type { NineSliceSprite, Sprite, Text } from 'pixi.js';
import { stringText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { isFreeKind, isSoloKind, seatCountOf } from '../../../../net/protocol/tienlen/constants.ts';
import type { TienLenTableInfo } from '../../../../net/protocol/tienlen/messages.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { REACTION } from '../../../../ui/SecondTap.ts';
import { TABLE_LIST } from '../atlases.ts';
import { root } from '../game.ts';
import { at, bold, caption, columnCentres, GOLD, nineSlice, picture, plain, YELLOW } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

const BAR_INSET = 5;

/** One table of the lobby's list: bet, minimum coins, players and jackpot. A tap joins it. */
export class TienLenTableItem extends TienLenCompo {
  static readonly GAP = 5;

  private readonly _bet: Text;
  private readonly _minCoins: Text;
  private readonly _solo: Text;
  private readonly _bar: Sprite;
  private readonly _barFill: NineSliceSprite;
  private readonly _jackpot: Text;
  private _table?: TienLenTableInfo;
  /** Another one may have come here under a finger on its way. */
  private _seen?: TienLenTableInfo;
  /** The one that a finger came down on: the list may be filled anew before it is lifted. */
  private _pressed?: TienLenTableInfo;

  constructor(columns: readonly number[], width: number) {
    super();
    const { height } = texture(TABLE_LIST, 'bgItem');
    const centres = columnCentres(columns, width);
    const y = height / 2;
    this.addChild(nineSlice(TABLE_LIST, 'bgItem', [width, height], 10));
    centres.forEach((x, i) => {
      this.addChild(at(x + (columns[i]! * width) / 2, y, picture(TABLE_LIST, 'lineItem'))).height = height;
    });

    const [betX = 0, minCoinsX = 0, playersX = 0, jackpotX = 0] = centres;
    this._bet = this.addChild(at(betX, y, caption('', bold(26, YELLOW))));
    this._minCoins = this.addChild(at(minCoinsX, y, caption('', plain(24))));
    this._bar = this.addChild(at(playersX, y, picture(TABLE_LIST, 'bgTotalUser')));
    const left = playersX - this._bar.width / 2;
    const fillHeight = texture(TABLE_LIST, 'totalUser').height;
    const fill = nineSlice(TABLE_LIST, 'totalUser', [0, fillHeight], fillHeight / 2, 0);
    this._barFill = this.addChild(at(left + BAR_INSET, y - fillHeight / 2, fill));
    this._solo = this.addChild(
      at(left - 12, y, caption(stringText('txtSoloBoard'), bold(20, 0x6fe3ff), { x: 1, y: 0.5 })),
    );
    this._jackpot = this.addChild(at(jackpotX, y, caption('', bold(24, GOLD))));

    // Half the gap above and below belongs to it.
    this.hitArea = new Rectangle(0, -TienLenTableItem.GAP / 2, width, height + TienLenTableItem.GAP);
    this.interactButtonMode = true;
    this.on('added', () => (this._seen = undefined));
    this.mousedown = () => (this._pressed = this._seen ?? this._table);
    this.mouseclick = () => this._join();
  }

  get getCoin(): number {
    return this._table?.betCoins ?? 0;
  }

  get totalUser(): number {
    return this._table?.userCount ?? 0;
  }

  get getIdTable(): number {
    return this._table?.tableId ?? 0;
  }

  updateInfoTable(table: TienLenTableInfo, jackpotMinBet: number, jackpotCoins = 0): void {
    this._table = table;
    this.after(REACTION / 1000, () => (this._seen = table));
    this.label = `table${table.tableId}`;
    const isFree = isFreeKind(table.tableKind);
    this._bet.text = isFree ? stringText('txtFreeBoard') : Coin(table.betCoins);
    this._minCoins.text = Coin(isFree ? 0 : table.minCoins);
    this._solo.visible = isSoloKind(table.tableKind);
    const occupancy = table.userCount / seatCountOf(table.tableKind);
    this._barFill.visible = occupancy > 0 && occupancy <= 1;
    this._barFill.width = (this._bar.width - 2 * BAR_INSET) * occupancy;
    this.updateJackpot(jackpotMinBet, jackpotCoins);
  }

  updateJackpot(minBet: number, coins = 0): void {
    this._jackpot.visible = this.getCoin > minBet && coins > 0;
    this._jackpot.text = Coin(coins);
  }

  private _join(): void {
    const table = this._pressed ?? this._table;
    if (table) root().requestController.joiningRoomById(table.tableId, table.betCoins, table.tableKind);
  }
}
