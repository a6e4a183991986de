import { gsap } from 'gsap';
import { Container, Rectangle, Sprite, Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { changeAvatar } from '../../../../lobby/player/changeAvatar.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { canBeFullScreen, toggleFullScreen, watchFullScreen } from '../../../../ui/fullScreen.ts';
import { stage } from '../../../../ui/stage.ts';
import { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import { switches } from '../../../../ui/SecondTap.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import type { MenuEntryConfig } from '../bettingConfig.ts';
import { makeOverlay } from '../makeOverlay.ts';
import { room } from '../room.ts';
import { BettingMenuItem } from './BettingMenuItem.ts';

export interface MenuLook {
  /** Holds the button, the frame, the hover marker, the line and the icons. */
  atlas: string;
  /** Pixels between two items. */
  gap: number;
  /** How much higher than the items the frame's middle piece is. */
  frameExtra: number;
  fontSize: number;
  /** Of the line in an item. */
  lineY: number;
  /** For a button in another atlas. */
  buttonAtlas?: string;
  /** Of the hover marker; 5 without it. */
  hoverX?: number;
}

export interface MenuItem {
  /** The item's label in the scene. */
  name: string;
  icon: string;
  /** A key of the menu's texts. */
  text: string;
  /** An item without an action does nothing. */
  action?: () => void;
  /** For items that share a place; read whenever the menu refreshes. */
  isHidden?: boolean;
}

/** By the entry names of the configuration. The items of one entry share a place. */
export type MenuEntries = Record<string, MenuItem[] | undefined>;

const MARGIN = 10;
const SLIDE_SECONDS = 0.5;

/** The drop-down menu at the top right of a room. A room gives its look and adds its entries to the common ones. */
export abstract class BettingMenu extends GameCompo {
  readonly overlay = makeOverlay('menuOverlay', () => this.onClickButtonMenu());
  readonly layoutMenu = new Container({ label: 'layoutMenu' });
  btnMenu!: TextureButton;
  iconHover!: Sprite;

  private readonly _items = new Map<string, BettingMenuItem>();
  private _listHeight = 0;
  private _stopWatching?: () => void;

  protected abstract get look(): MenuLook;

  protected get configured(): MenuEntryConfig[] {
    return PreLoaderConfig.ListIconMenuVisible ?? [];
  }

  /** Read anew at each refresh, so that icons and texts follow the state of sound and screen. */
  protected get entries(): MenuEntries {
    const isMuted = AppInfo.gameSetting.IsMuteSound;
    const sound = { text: 'txtSound', action: () => this.changeSound() };
    const zoom = AppInfo.isFullScreen
      ? { icon: 'IconZoomIn', text: 'txtZoomOut' }
      : { icon: 'IconZoomOut', text: 'txtZoomIn' };
    return {
      roiphong: [{ name: 'btnLeaveRoom', icon: 'IconLeaveGame', text: 'txtExit' }],
      amthanh: [
        { ...sound, name: 'btnVolume', icon: 'IconVolume', isHidden: isMuted },
        { ...sound, name: 'btnVolumeOff', icon: 'IconVolumeOff', isHidden: !isMuted },
      ],
      caidat: [{ name: 'btnSetting', icon: 'IconSetting', text: 'txtSetting' }],
      zoom: canBeFullScreen() ? [{ ...zoom, name: 'btnZoom', action: () => this.changeZoom() }] : undefined,
      doiavatar: [
        {
          name: 'btnChangeAvatar',
          icon: 'IconChangeAvatar',
          text: 'txtChangeAvatar',
          action: () => this.selectAvatar(),
        },
      ],
      quit: [{ name: 'btnQuit', icon: 'IconHome', text: 'txtQuit', action: () => AppInfo.onRequestBackToLobby() }],
    };
  }

  protected textOf(key: string): string {
    return messageText(`ListIconMenuVisible.${key}`);
  }

  get isOpenMenu(): boolean {
    return this.overlay.visible;
  }
  set isOpenMenu(isOpen: boolean) {
    this.overlay.visible = isOpen;
  }

  protected build(): void {
    const { atlas, buttonAtlas = atlas } = this.look;
    const [up, hover, down] = ['Up', 'Hover', 'Down'].map((look) => texture(buttonAtlas, `IconMenu_${look}`));
    this.btnMenu = new TextureButton(up!, hover, down, 'btnMenu');
    this.overlay.position.set(-this.x, -this.y);
    this.layoutMenu.eventMode = 'static';
    this.btnMenu.mouseclick = () => this.onClickButtonMenu();
    switches.add(this.btnMenu);
    this.addChild(this.overlay, this.btnMenu, this.layoutMenu);
    this.drawMenu();
    this.drawLayoutMenu();
  }

  drawMenu(): void {
    const { entries } = this;
    const names = new Set(this.configured.filter(({ visible }) => visible).map(({ name }) => name));
    let y = MARGIN;
    for (const name of names) {
      const items = (Object.hasOwn(entries, name) ? entries[name] : undefined)?.map((item) =>
        this.addItemToLayout(item, y),
      );
      if (items?.[0]) y += items[0].height + this.look.gap;
    }
    this._refresh();
  }

  drawLayoutMenu(): void {
    const { layoutMenu: list, btnMenu: button } = this;
    const items = [...this._items.values()];
    const lastY = items.at(-1)?.y;
    const [top, middle, bottom] = ['Top', 'Mid', 'Bot'].map((piece) => new Sprite(this._picture(`PieceOf${piece}`)));
    Object.assign(middle!, { y: top!.height, height: list.height + this.look.frameExtra });
    bottom!.y = middle!.y + middle!.height - 1;
    for (const item of items) item.lineImage.visible = item.y !== lastY;
    this._listHeight = bottom!.y + bottom!.height;
    this.iconHover = new Sprite({ texture: this._picture('overlay'), x: this.look.hoverX ?? 5, eventMode: 'none' });
    this._parkHoverMarker();
    list.addChild(top!, middle!, bottom!, ...items, this.iconHover);
    list.hitArea = new Rectangle(0, 0, top!.width, this._listHeight);
    list.position.set(button.width - top!.width, button.height - this._listHeight);
    // The mask lies on a wrapper, so that the list can slide under it.
    const window = this.addChild(new Container({ visible: false, children: [list] }));
    window.mask = window.addChild(Graphics.Rectangle(list.x, button.height, top!.width, this._listHeight));
  }

  onClickButtonMenu(): void {
    const { layoutMenu: list, btnMenu: button } = this;
    const window = list.parent!;
    const slide = { duration: SLIDE_SECONDS, overwrite: true };
    this._parkHoverMarker();
    this.isOpenMenu = !this.isOpenMenu;
    // Items that rush past the finger must not take its tap.
    list.interactiveChildren = false;
    if (this.isOpenMenu) {
      this._refresh();
      this.parent?.addChild(this);
      window.visible = true;
      const onUpdate = (): void => void (list.interactiveChildren = button.height - list.y < MARGIN);
      gsap.to(list, { ...slide, y: button.height, ease: 'expo.out', onUpdate });
    } else {
      const onComplete = (): void => void (window.visible = false);
      gsap.to(list, { ...slide, y: button.height - this._listHeight, ease: 'back.in(0.5)', onComplete });
    }
  }

  onHoverItemMenu(item: Container): void {
    gsap.to(this.iconHover, { y: item.y, duration: 0.4, ease: 'none', overwrite: true });
  }

  changeSound(): void {
    const { soundController } = room();
    soundController.IsMuteAll = !soundController.IsMuteAll;
    this._refresh();
  }

  /** A phone's page only ever enters full screen. */
  changeZoom(): void {
    this._stopWatching ??= watchFullScreen(() => this._refresh());
    if (!stage.isMobilePage || !AppInfo.isFullScreen) toggleFullScreen();
  }

  selectAvatar(): void {
    changeAvatar(
      (picture) => AppInfo.uploadAvatar(picture),
      (refusal) => AppInfo.gameMovie?.popupController?.showPopupNotify(messageText(refusal)),
    );
  }

  /** The place of an entry in the configuration, visible or not; -1 without one. */
  returnIndexByName(name: string): number {
    return this.configured.findIndex((entry) => entry.name === name);
  }

  override destroy(): void {
    this._stopWatching?.();
    super.destroy();
  }

  private _picture(frame: string): Texture {
    return texture(this.look.atlas, frame);
  }

  protected addItemToLayout({ name, icon, text, action }: MenuItem, y: number): BettingMenuItem {
    const look = { ...this.look, line: this._picture('LineItem') };
    const item = this.layoutMenu.addChild(new BettingMenuItem(this._picture(icon), this.textOf(text), look));
    Object.assign(item, { label: name, x: MARGIN, y });
    item.mouseclick = () => action?.();
    item.mouseover = () => this.onHoverItemMenu(item);
    this._items.set(name, item);
    return item;
  }

  private _refresh(): void {
    for (const { name, icon, text, isHidden } of Object.values(this.entries).flatMap((items) => items ?? [])) {
      const item = this._items.get(name);
      item?.changeValueItem(this._picture(icon), this.textOf(text));
      if (item) item.visible = !isHidden;
    }
  }

  private _parkHoverMarker(): void {
    gsap.killTweensOf(this.iconHover);
    this.iconHover.y = -this.iconHover.height;
  }
}
