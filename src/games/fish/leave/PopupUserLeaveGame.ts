import { NineSliceSprite, Text } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { PopupHandler, PopupOwner } from '../../../core/ports/popups.ts';
import { isSeason, isSkin } from '../../../core/skin.ts';
import { listText, messageText } from '../../../core/texts.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { BOMB } from '../../../rules/fish/fishTypes.ts';
import { Graphics } from '../../../ui/extensions/Graphics.ts';
import { outline, toTextStyle } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { sliceBorders } from '../../../ui/sliceBorders.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { LabelButton } from '../../../ui/widgets/LabelButton.ts';
import { PopupBase } from '../../../ui/widgets/PopupBase.ts';
import { SpriteButton } from '../../../ui/widgets/SpriteButton.ts';
import { TextureButton } from '../../../ui/widgets/TextureButton.ts';
import type { BanCa } from '../room/BanCa.ts';
import { seasonFont } from './StatisticItem.ts';
import type { Ratio } from './StatisticItem.ts';
import { StatisticPages } from './StatisticPages.ts';
import type { Paging } from './StatisticPages.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    ListFishRatio?: Ratio[];
    ListBossRatio?: Ratio[];
  }
}

const ATLAS = 'AtlasPopupBrisa';
const [WIDTH, HEIGHT] = [1200, 700];
const MIDDLE = WIDTH / 2;
const BOARD = { y: 100, width: 1009, height: 542 };
/** What can be seen of the pages. */
const WINDOW = { left: 20, top: 50, right: 1050, bottom: 600 };
const COUNT_PAGING: Paging = { pageWidth: 875, gap: 150, width: 2000, bossPageY: 0 };
const RATIO_PAGING: Paging = { pageWidth: 1000, gap: 180, width: 2180, bossPageY: 20 };
const COIN_LINE_Y = 590;
/** The middles of the balance, the winnings and the gems, when all three are shown. */
const COIN_LINE_WITH_GEMS = [205, 535, 840];
const BUTTON_SCALE = 0.8;

/** What the player has caught during the visit, before leaving; or what each fish pays. */
export class PopupUserLeaveGame extends PopupBase {
  /** Made at each showing: the pictures belong to the room, and the popup outlives it. */
  private _pages?: StatisticPages;
  private _window!: Graphics;
  private _title!: Text;
  private _coinLine: Text[] = [];
  private _exit!: LabelButton;
  private _cancel!: LabelButton;
  private _onLeave?: PopupHandler;

  constructor(owner: PopupOwner) {
    super(WIDTH, HEIGHT, listText('Popup_Statistic'), undefined, owner);
    this.name = 'popupUserLeaveGame';
    this.on('visibleChanged', (isSeen) => {
      if (!isSeen) this.hideItems();
    });
  }

  override initBackGround(): void {
    super.initBackGround();
    if (this.backgroundTitle) this.backgroundTitle.visible = false;
    if (this.btnClose) this.btnClose.visible = false;
    const panel = new NineSliceSprite({ texture: texture(ATLAS, 'bgPopup4v'), ...sliceBorders(90) });
    panel.setSize(WIDTH, HEIGHT);
    const board = new NineSliceSprite({ texture: texture(ATLAS, 'bgContent'), ...sliceBorders(40) });
    board.setSize(BOARD.width, BOARD.height);
    board.position.set(MIDDLE - BOARD.width / 2, BOARD.y + (isSkin('D') ? 15 : 0));
    board.visible = !isSkin('A');
    this.bgPopup = this.bg?.addChild(panel);
    this.bg?.addChild(board);
  }

  override initHeader(): void {
    this.txtHeader = this._write(MIDDLE, headerY(), {
      fontFamily: fontName('UTMHELVETINS'),
      fontSize: 35,
      fontWeight: 'bold',
      fill: ['#fff6b0', '#ffd02a', '#ff9a1a', '#fff0a0'],
    });
  }

  override initContent(): void {
    const { left, top, right, bottom } = WINDOW;
    this._window = this.addChild(Graphics.Rectangle(left, top, right - left, bottom - top, 0xffffff, 1));
    this._window.visible = false;
    this._title = this._writeTitle();
    const coinStyle = { fontFamily: seasonFont('Arial'), fontSize: 25, fontWeight: 'bold', fill: 0xffffff } as const;
    this._coinLine = COIN_LINE_WITH_GEMS.map((x) => this._write(x, COIN_LINE_Y, coinStyle));
    this._addButtons();
  }

  /** A handler that isn't given stays from the last time. */
  showStatistical(onAgree?: PopupHandler, _onDisagree?: PopupHandler): void {
    const room = AppInfo.gameMovie as BanCa;
    const { listFishUserKill, listBossUserKill } = room.gameBoard;
    this._onLeave = onAgree ?? this._onLeave;
    const pages = new StatisticPages(COUNT_PAGING);
    for (const item of pages.listItem) item.showCount(listFishUserKill.get(item.type));
    // Some bosses are caught like fish, and counted among them.
    for (const item of pages.listItemBoss) {
      item.showCount((listBossUserKill.get(item.type) ?? 0) + (listFishUserKill.get(item.type) ?? 0));
    }
    this._showCoinLine(coinLineOf(room));
    this._open('Popup_Statistic', pages, this._exit);
  }

  showRatio(): void {
    const { ListFishRatio, ListBossRatio } = PreLoaderConfig;
    const pages = new StatisticPages(RATIO_PAGING, [BOMB]);
    for (const item of pages.listItem) item.showRatio(ListFishRatio?.find(({ type }) => type === item.type));
    for (const item of pages.listItemBoss) item.showRatio(ListBossRatio?.find(({ type }) => type === item.type));
    this._showCoinLine([]);
    this._open('Popup_FactorFish', pages, this._cancel);
  }

  hideItems(): void {
    this._pages?.destroy({ children: true });
    this._pages = undefined;
    this._window.visible = false;
  }

  private _open(header: string, pages: StatisticPages, button: LabelButton): void {
    this.hideItems();
    this._pages = this.addChildAt(pages, this.getChildIndex(this._window));
    this._window.visible = true;
    pages.mask = this._window;
    pages.onTurn = (pageIndex) => (this._title.text = listText(pageIndex ? 'Boss' : 'Fish'));
    pages.turn(0);
    this.txtHeader!.text = listText(header);
    this._exit.captionText.text = listText('Exit').toUpperCase();
    this._cancel.captionText.text = listText('Cancel').toUpperCase();
    for (const one of [this._exit, this._cancel]) one.visible = one === button;
    this.show();
  }

  private _showCoinLine(texts: readonly string[]): void {
    const button = this._exit.texture.width * BUTTON_SCALE;
    const places = texts.length > 2 ? COIN_LINE_WITH_GEMS : [MIDDLE - 1.5 * button, MIDDLE + button];
    this._coinLine.forEach((line, i) => {
      line.text = texts[i] ?? '';
      line.x = places[i] ?? 0;
    });
  }

  private _leave(): void {
    this.hide();
    this._onLeave?.();
  }

  private _addButtons(): void {
    this._exit = this._addButton('btnExit', () => this._leave());
    this._cancel = this._addButton('btnCancel', () => this.hide());
    const height = this._exit.texture.height * BUTTON_SCALE;
    this._exit.y = HEIGHT - height / 2 - 18;
    this._cancel.y = HEIGHT - height / 2 - 15;
    const close = this.addChild(new SpriteButton(texture(ATLAS, 'btnClose'), 'btnClose'));
    close.useTween = close.useTweenDown = false;
    close.position.set(WIDTH - close.width / 2 - 60, 30 - close.height / 2);
    close.mouseclick = (event) => this.btnCloseClick(event);
    this._addArrow('btnPrevious', 20, () => this._pages?.turn(-1));
    this._addArrow('btnNext', WIDTH - 20, () => this._pages?.turn(1)).rotation = Math.PI;
  }

  private _addButton(name: string, onTap: () => void): LabelButton {
    const style = { fontFamily: 'Arial', fontSize: 35, fontWeight: '600', fill: 0xffffff } as const;
    const button = this.addChild(new LabelButton(texture(ATLAS, 'btnBrisa'), '', style));
    button.name = name;
    button.scale.set(BUTTON_SCALE);
    button.x = MIDDLE;
    button.pointerTap(onTap);
    return button;
  }

  private _addArrow(name: string, x: number, onTap: () => void): TextureButton {
    const [up, hover, down] = ['UP', 'HOVER', 'DOWN'].map((look) => texture('AtlasButton', `BtnOpenMenu_${look}`));
    const arrow = this.addChild(new TextureButton(up!, hover, down, name));
    arrow.pivot.set(up!.width / 2, up!.height / 2);
    arrow.position.set(x, HEIGHT / 2);
    arrow.mouseclick = onTap;
    return arrow;
  }

  private _writeTitle(): Text {
    const [y, fontSize] = isSeason('LunarYear') ? [170, 40] : [75, 25];
    return this._write(MIDDLE, y, {
      fontFamily: seasonFont(fontName('TahomaBold')),
      fontWeight: 'bold',
      fontSize,
      fill: '#fff6b0',
      ...outline('#5a1020', 4),
    });
  }

  private _write(x: number, y: number, style: TextStyleRecord): Text {
    return this.addChild(new Text({ anchor: 0.5, x, y, style: toTextStyle(style), eventMode: 'none' }));
  }
}

/** The middle of the header: 5 pixels below that of other popups, and for skin A 20 higher again. */
function headerY(): number {
  if (isSkin('A')) return 35;
  return isSeason('LunarYear') ? 5 : 30;
}

function coinLineOf({ gameBoard, seats }: BanCa): string[] {
  const { coin = 0, gem, state } = seats.myBaseStation ?? {};
  // During a match the seat shows points, not coins.
  if (state?.isInMatch) return [];
  const texts = [
    `${PreLoaderConfig.currency ?? messageText('currency')}: ${Coin(coin)}`,
    `${listText('FishCoin')}: ${Coin(gameBoard.totalCoinFish)}`,
  ];
  return gem ? [...texts, `${listText('TotalGem')}: ${Coin(gem.value)}`] : texts;
}
