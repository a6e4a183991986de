import { stringText } from '../../../../core/texts.ts';
import type { TienLenTableInfo } from '../../../../net/protocol/tienlen/messages.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { UIScrolling } from '../../../../ui/kit/UIScrolling.ts';
import { UIStackContainer } from '../../../../ui/kit/UIStackContainer.ts';
import type { Delay } from '../../../shared/GameCompo.ts';
import { LOBBY, TABLE_LIST } from '../atlases.ts';
import { root } from '../game.ts';
import { at, bold, caption, columnCentres, GOLD, picture } from '../widgets/pieces.ts';
import { Rows } from '../widgets/Pool.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';
import { TienLenTableItem } from './TienLenTableItem.ts';

const [WIDTH, HEIGHT] = [1280, 550];
const FRAME_TOP = 20;
const ROWS_TOP = 62;
const COLUMNS = [0.2, 0.2, 0.4, 0.2];
const HEADS = ['txtBet', 'txtMaxBetRoom', 'txtPlaying', 'txtJackpot'];
const REFRESH_SECONDS = 10;

/** Fuller tables come first, and the cheaper ones among equally full ones. */
const byOccupancy = (a: TienLenTableInfo, b: TienLenTableInfo): number =>
  b.userCount - a.userCount || a.betCoins - b.betCoins;

export class TienLenTableList extends TienLenCompo {
  static readonly BG_WIDTH = WIDTH;
  static readonly BG_HEIGHT = HEIGHT;

  private readonly _scroll = at(0, ROWS_TOP, new UIScrolling({ width: WIDTH, height: 487 }));
  private readonly _stack = this._scroll.addChildToInner(at(0, 13, new UIStackContainer()));
  private readonly _rows = new Rows(this._stack, () => new TienLenTableItem(COLUMNS, WIDTH));
  private readonly _loading = at(WIDTH / 2, HEIGHT / 2, new MovieClip(textures(LOBBY, 'LoadingIcon')));
  private _refresh?: Delay;

  constructor() {
    super({ label: 'tableList' });
    this._drawFrame();
    this.addChild(this._scroll, this._loading);
    this._stack.space = TienLenTableItem.GAP;
    this._loading.anchor.set(0.5);
    this._loading.animationSpeed = 0.4;
    this._loading.play();
  }

  get rows(): readonly TienLenTableItem[] {
    return this._rows.shown;
  }

  /** The answer to the refresh comes here again, which keeps the refresh going. */
  updateRoom(roomId: number, tables: readonly TienLenTableInfo[], jackpotMinBet: number, jackpotCoins: number): void {
    this._loading.visible = false;
    this._loading.stop();
    this._rows.fill(tables.toSorted(byOccupancy), (row, table) =>
      row.updateInfoTable(table, jackpotMinBet, jackpotCoins),
    );
    this._stack.updatePositionChild();
    this._scroll.setScrollPosition();
    this.stopUpdateRoom();
    this._refresh = this.after(REFRESH_SECONDS, () => root().requestController.updateRoomLobby(roomId));
  }

  updateCoinJackpot(minBet: number, coins: number): void {
    for (const row of this.rows) row.updateJackpot(minBet, coins);
  }

  stopUpdateRoom(): void {
    this._refresh?.kill();
  }

  private _drawFrame(): void {
    this.addChild(Graphics.Rectangle(0, FRAME_TOP, WIDTH, HEIGHT - FRAME_TOP, 0x0c0420, 0.55, 1, 0x6a3cb8));
    const left = this.addChild(at(0, FRAME_TOP, picture(TABLE_LIST, 'bgTopLeftContent', 0)));
    this.addChild(at(left.width, FRAME_TOP, picture(TABLE_LIST, 'bgTopRightContent', 0)));
    const y = (FRAME_TOP + ROWS_TOP) / 2;
    columnCentres(COLUMNS, WIDTH).forEach((x, i) => {
      this.addChild(at(x, y, caption(stringText(`Lobby.${HEADS[i]}`), bold(20, GOLD))));
      if (i < COLUMNS.length - 1) this.addChild(at(x + (COLUMNS[i]! * WIDTH) / 2, y, picture(TABLE_LIST, 'lineItem')));
    });
  }
}
