import { gsap } from 'gsap';
import { Container, NineSliceSprite, Sprite, Text } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { PopupHandler, PopupOwner } from '../../../core/ports/popups.ts';
import { isSkin } from '../../../core/skin.ts';
import { listText } from '../../../core/texts.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import { BOMB } from '../../../rules/fish/fishTypes.ts';
import { Graphics } from '../../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import { ScrollArea } from '../../../ui/themed/ScrollArea.ts';
import { LabelButton } from '../../../ui/widgets/LabelButton.ts';
import { PopupBase } from '../../../ui/widgets/PopupBase.ts';
import { SpriteButton } from '../../../ui/widgets/SpriteButton.ts';
import type { BanCa } from '../room/BanCa.ts';
import { statisticFont, StatisticItem } from './StatisticItem.ts';
import type { Ratio } from './StatisticItem.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Fish types that aren't told of. */
    ListIDFishHide?: number[];
    ListBossInRoom?: number[];
    ListFishRatio?: Ratio[];
    ListBossRatio?: Ratio[];
  }
}

const ATLAS = 'AtlasPopupBrisa';
const FISH_TYPES = 30;
const PAGE = { x: 100, y: 112, width: 1000, height: 490 };
const COINS_WIDTH = 700;
/** A drag this long turns the page. */
const SWIPE = 250;

const titleOf = (page: number): string => listText(page ? 'Boss' : 'Fish');

/** What the player has caught during his visit, before he leaves; or what each fish pays. */
export class PopupUserLeaveGame extends PopupBase {
  private _fish: StatisticItem[] = [];
  private _bosses: StatisticItem[] = [];
  private _pages!: Container;
  private _title!: Text;
  private _coins!: Text;
  private _exit!: LabelButton;
  private _page = 0;
  private _onLeave?: PopupHandler;

  constructor(owner: PopupOwner) {
    super(1200, 700, listText('Popup_Statistic'), undefined, owner);
    this.name = 'popupUserLeaveGame';
  }

  override initBackGround(): void {
    super.initBackGround();
    if (this.backgroundTitle) this.backgroundTitle.visible = false;
    if (this.btnClose) this.btnClose.visible = false;
    const panel = new NineSliceSprite({ texture: texture(ATLAS, 'bgPopup4v'), ...sides(90) });
    panel.setSize(this._w, this._h);
    const board = new NineSliceSprite({ texture: texture(ATLAS, 'bgContent'), ...sides(40) });
    board.setSize(PAGE.width + 40, PAGE.height + 10);
    board.position.set(PAGE.x - 20, PAGE.y - (isSkin('D') ? -10 : 5));
    board.visible = !isSkin('A');
    this.bgPopup = this.bg?.addChild(panel);
    this.bg?.addChild(board);
  }

  override initHeader(): void {
    const plate = this.addChild(new Sprite({ texture: texture('AtlasPopupLanguage', 'Bgtitle'), anchor: 0.5 }));
    plate.position.set(this._w / 2, 28);
    plate.scale.set(1.5, 1);
    this.txtHeader = this._write(34, this._w / 2, 24, ['#fff6b0', '#ffd02a', '#ff9a1a', '#fff0a0']);
  }

  override initContent(): void {
    this._title = this._write(26, this._w / 2, 88, ['#fff6b0', '#ffd86a']);
    this._coins = this._write(24, 90, 640, ['#ffffff', '#ffffff']);
    this._coins.anchor.set(0, 0.5);
    this._fillPages();
    this._addArrow('btnPrevious', 48, -1);
    this._addArrow('btnNext', this._w - 48, 1).scale.x = -1;
    this._exit = this.addChild(
      new LabelButton(texture(ATLAS, 'btnBrisa'), '', {
        fontFamily: 'Arial',
        fontSize: 34,
        fontWeight: '600',
        fill: 0xffffff,
      }),
    );
    this._exit.name = 'btnExit';
    this._exit.scale.set(0.8);
    this._exit.position.set(this._w / 2 + 330, 643);
    this._exit.pointerTap(() => this._leave());
    const close = this.addChild(new SpriteButton(texture(ATLAS, 'btnClose'), 'btnClose'));
    close.position.set(this._w - 74, -2);
    close.mouseclick = (event) => this.btnCloseClick(event);
  }

  showStatistical(onAgree?: PopupHandler, _onDisagree?: PopupHandler): void {
    const { gameBoard, seats } = AppInfo.gameMovie as BanCa;
    this._onLeave = onAgree;
    this._open('Popup_Statistic', 'Exit');
    for (const item of this._fish) item.showCount(gameBoard.listFishUserKill.get(item.type));
    for (const item of this._bosses) item.showCount(gameBoard.listBossUserKill.get(item.type));
    const { coin = 0, gem, state } = seats.mine ?? {};
    const gems = gem?.value;
    // During a match they would be points.
    const lines = state?.isInMatch
      ? []
      : [`${PreLoaderConfig.currency}: ${Coin(coin)}`, `${listText('FishCoin')}: ${Coin(gameBoard.totalCoinFish)}`];
    if (gems !== undefined) lines.push(`${listText('TotalGem')}: ${Coin(gems)}`);
    this._coins.text = lines.join('      ');
    // Large fortunes would run under the button.
    this._coins.scale.set(1);
    this._coins.scale.set(Math.min(1, COINS_WIDTH / this._coins.width));
  }

  showRatio(): void {
    const { ListFishRatio, ListBossRatio } = PreLoaderConfig;
    this._onLeave = undefined;
    this._open('Popup_FactorFish', 'Cancel', [BOMB]);
    for (const item of this._fish) item.showRatio(ListFishRatio?.find(({ type }) => type === item.type));
    for (const item of this._bosses) item.showRatio(ListBossRatio?.find(({ type }) => type === item.type));
    this._coins.text = '';
  }

  private _open(header: string, button: string, hidden: readonly number[] = []): void {
    this.txtHeader!.text = listText(header);
    this._exit.captionText.text = listText(button).toUpperCase();
    this._exit.position.x = this._w / 2 + (this._onLeave ? 330 : 0);
    this._leaveOut(hidden);
    this._turnTo(0, 0);
    this.show();
  }

  private _leave(): void {
    this.hide();
    this._onLeave?.();
  }

  private _fillPages(): void {
    const { ListIDFishHide = [], ListBossInRoom = [] } = PreLoaderConfig;
    const types = Array.from({ length: FISH_TYPES }, (_, type) => type).filter(
      (type) => !ListIDFishHide.includes(type),
    );
    this._fish = types.map((type) => new StatisticItem(type, textures('AtlasFish', `fish${type}Swim`)[0]!, 70));
    this._bosses = ListBossInRoom.map(
      (type) => new StatisticItem(type, texture('AtlasEffectsInGame', `Boss${type}Icon`), 120),
    );
    const pages = [this._fish, this._bosses].map((items, i) => {
      const page = new Container({ x: i * PAGE.width });
      page.addChild(Graphics.Rectangle(0, 0, PAGE.width, PAGE.height, 0, 0), ...items);
      return page;
    });
    layOut(this._bosses, { columns: 4, left: 95, top: 75, width: 238, height: 118 });
    this._pages = new Container();
    this._pages.addChild(...pages);
    const area = this.addChild(new ScrollArea(this._pages, { scrollY: false }));
    Object.assign(area, PAGE);
    let from = 0;
    area.onScrollStart = (x) => (from = x);
    area.onScrollStop = (x) => this._turnTo(this._page + (Math.abs(from - x) < SWIPE ? 0 : Math.sign(from - x)));
  }

  /** The others close up. */
  private _leaveOut(types: readonly number[]): void {
    for (const item of this._fish) item.visible = !types.includes(item.type);
    const shown = this._fish.filter(({ visible }) => visible);
    layOut(shown, { columns: 5, left: 90, top: 46, width: 196, height: 80 });
  }

  /** Stays where there is no such page. */
  private _turnTo(page: number, duration = 0.2): void {
    this._page = Math.min(Math.max(page, 0), 1);
    this._title.text = titleOf(this._page);
    gsap.to(this._pages.position, { x: -this._page * PAGE.width, duration, ease: 'none', overwrite: true });
  }

  private _addArrow(name: string, x: number, step: number): SpriteButton {
    const arrow = this.addChild(new SpriteButton(texture('AtlasButton', 'BtnOpenMenu_UP'), name));
    arrow.anchor.set(0.5);
    arrow.position.set(x, 350);
    arrow.mouseclick = () => this._turnTo(this._page + step);
    return arrow;
  }

  private _write(fontSize: number, x: number, y: number, fill: string[]): Text {
    const style = toTextStyle({
      fontFamily: statisticFont(),
      fontWeight: 'bold',
      fontSize,
      fill,
      stroke: '#5a1020',
      strokeThickness: 4,
      lineJoin: 'round',
    });
    return this.addChild(new Text({ anchor: 0.5, x, y, style, eventMode: 'none' }));
  }
}

const sides = (width: number) => ({ leftWidth: width, topHeight: width, rightWidth: width, bottomHeight: width });

interface Grid {
  columns: number;
  /** The middle of the first one. */
  left: number;
  top: number;
  /** From one to the next. */
  width: number;
  height: number;
}

function layOut(items: readonly StatisticItem[], { columns, left, top, width, height }: Grid): void {
  items.forEach((item, i) => item.position.set(left + width * (i % columns), top + height * Math.floor(i / columns)));
}
