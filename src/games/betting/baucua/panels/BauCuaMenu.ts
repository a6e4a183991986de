import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import type { PopUpController } from '../../../../popups/PopUpController.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { canBeFullScreen, toggleFullScreen, watchFullScreen } from '../../../../ui/fullScreen.ts';
import { stage } from '../../../../ui/stage.ts';
import { switches } from '../../../../ui/SecondTap.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { makeOverlay } from '../../framework/makeOverlay.ts';
import { game, makeButton, picture, playClick } from '../game.ts';
import { BauCuaMenuItem } from './BauCuaMenuItem.ts';

const LIST = { x: 10, top: 20, foot: 12, height: 160, gap: 2 };
const SLIDE = { duration: 0.5, overwrite: true };
/** Seconds until the page's clicks close the menu; the click that opens it must have passed. */
const PAGE_CLICK_DELAY = 0.01;

const appPopups = (): PopUpController => AppInfo.preLoader.popUpController as PopUpController;

/** The drop-down menu outside the phone app. It shares neither pictures nor layout with the other rooms' menu. */
export class BauCuaMenu extends GameCompo {
  readonly overlay = makeOverlay('menuOverlay', () => this.onClickButtonMenu());
  readonly btnMenu = makeButton(picture('BtnMenu'), 'btnMenu', 0, 0, () => this.onClickButtonMenu());
  readonly layoutMenu = new Container({ label: 'layoutMenu', visible: false });
  readonly bgMenu = new Sprite(picture('bgPopupMenu'));
  readonly iconHover = new Sprite({ texture: picture('bgMenuHover'), x: LIST.x, eventMode: 'none' });
  btnVolume?: BauCuaMenuItem;
  btnVolumeOff?: BauCuaMenuItem;
  btnHistory?: BauCuaMenuItem;
  btnReport?: BauCuaMenuItem;
  btnZoom?: BauCuaMenuItem;

  /** The y of the next item. */
  private _bottom = LIST.top;
  private _stopWatching?: () => void;
  private readonly _closeFromPage = (): void => {
    if (this.isOpenMenu) this.onClickButtonMenu();
  };

  get isOpenMenu(): boolean {
    return this.overlay.visible;
  }
  set isOpenMenu(isOpen: boolean) {
    this.overlay.visible = this.layoutMenu.interactiveChildren = isOpen;
    if (isOpen) this.after(PAGE_CLICK_DELAY, () => document.addEventListener('pointerup', this._closeFromPage));
    else document.removeEventListener('pointerup', this._closeFromPage);
  }

  protected build(): void {
    this.btnMenu.useTween = this.btnMenu.useTweenDown = false;
    switches.add(this.btnMenu);
    this.overlay.x = -this.x;
    this.addChild(this.overlay, this.btnMenu, this.layoutMenu);
    if (globalThis.document) this._stopWatching = watchFullScreen(() => this.onFullScreenChange());
    this.drawMenu();
    this.drawLayoutMenu();
  }

  drawMenu(): void {
    for (const { name, visible } of PreLoaderConfig.ListIconMenuVisible ?? []) if (visible) this._addEntry(name);
    this._showSound();
  }

  /** The background keeps its height unless the items need more. */
  drawLayoutMenu(): void {
    const { btnMenu: button, layoutMenu: list, bgMenu: back } = this;
    back.height = Math.max(LIST.height, this._bottom + LIST.foot);
    list.addChildAt(back, 0);
    list.addChild(this.iconHover);
    list.position.set(button.width - back.width, button.height - back.height);
    list.mask = this.addChild(Graphics.Rectangle(list.x, button.height, back.width, back.height + 2 * LIST.gap));
  }

  /** With `over` the item shares the place of the one before it. */
  addItemToLayout(item: BauCuaMenuItem, action: () => void, over = false): BauCuaMenuItem {
    item.position.set(LIST.x, over ? this.layoutMenu.children.at(-1)!.y : this._bottom);
    if (!over) this._bottom += item.height;
    item.mouseover = () => this.onHoverItemMenu(item);
    item.mouseclick = () => this.onClickItemMenu(action);
    return this.layoutMenu.addChild(item);
  }

  onClickButtonMenu(): void {
    const { btnMenu: button, layoutMenu: list } = this;
    const openY = button.texture.height + LIST.gap;
    playClick();
    gsap.killTweensOf(this.iconHover);
    this.iconHover.y = -this.iconHover.height - 5;
    this.isOpenMenu = !this.isOpenMenu;
    if (this.isOpenMenu) {
      this._showSound();
      list.visible = true;
      gsap.to(list, { ...SLIDE, y: openY, ease: 'expo.out' });
    } else {
      const onComplete = (): void => void (list.visible = false);
      gsap.to(list, { ...SLIDE, y: openY - this.bgMenu.height, ease: 'back.in(0.5)', onComplete });
    }
  }

  onClickItemMenu(action: () => void): void {
    action();
    this.onClickButtonMenu();
  }

  onHoverItemMenu({ y }: Container): void {
    gsap.to(this.iconHover, { y, duration: 0.4, ease: 'none', overwrite: true });
  }

  changeSound(): void {
    const { soundController } = game();
    soundController.IsMuteAll = !soundController.IsMuteAll;
    this._showSound();
    if (!soundController.IsMuteAll) soundController.playMusicLoopBg();
  }

  /** A phone's page only ever enters full screen. */
  changeZoom(): void {
    if (!stage.isMobilePage || !AppInfo.isFullScreen) toggleFullScreen();
  }

  onFullScreenChange(): void {
    this.updateUIBtnZoom();
    if (stage.isMobilePage) this.hideItemZoom();
  }

  updateUIBtnZoom(): void {
    if (AppInfo.isFullScreen) this.btnZoom?.changeValueItem(picture('BtnMenuZoomIn'), 'txtZoomOut');
    else this.btnZoom?.changeValueItem(picture('BtnMenuZoomOut'), 'txtZoomIn');
  }

  /** The items below it move up, and the background ends with them. */
  hideItemZoom(): void {
    const zoom = this.btnZoom;
    if (!zoom?.visible) return;
    const { y, height } = zoom;
    zoom.visible = this.iconHover.visible = false;
    for (const item of this.layoutMenu.children) if (item.y > y) item.y -= height;
    this.bgMenu.height = this._bottom - height + LIST.foot;
  }

  /** The place of an entry in the configuration; -1 without one. */
  returnIndexByName(name: string): number {
    return PreLoaderConfig.ListIconMenuVisible?.findIndex((entry) => entry.name === name) ?? -1;
  }

  override destroy(): void {
    this._stopWatching?.();
    globalThis.document?.removeEventListener('pointerup', this._closeFromPage);
    super.destroy();
  }

  /** Other entry names make no item in this room. */
  private _addEntry(name: string): void {
    if (name === 'amthanh') {
      const on = new BauCuaMenuItem('btnVolume', picture('BtnMenuSoundOn'), 'txtSound');
      const off = new BauCuaMenuItem('btnVolumeOff', picture('BtnMenuSoundOff'), 'txtSound');
      this.btnVolume = this.addItemToLayout(on, () => this.changeSound());
      this.btnVolumeOff = this.addItemToLayout(off, () => this.changeSound(), true);
    } else if (name === 'lichsucuoc') {
      const item = new BauCuaMenuItem('btnHistory', picture('BtnMenuResult'), 'txtHistory');
      this.btnHistory = this.addItemToLayout(item, () => appPopups().showPopupMatchResult());
    } else if (name === 'report') {
      const item = new BauCuaMenuItem('btnReport', texture('AtlasPopup', 'IconSupport'), 'txtSupport');
      this.btnReport = this.addItemToLayout(item, () => appPopups().showPopupSupport());
    } else if (name === 'zoom' && canBeFullScreen()) {
      const item = new BauCuaMenuItem('btnZoom', picture('BtnMenuZoomOut'), 'txtZoomIn');
      this.btnZoom = this.addItemToLayout(item, () => this.changeZoom());
      this.updateUIBtnZoom();
    }
  }

  private _showSound(): void {
    if (!this.btnVolume || !this.btnVolumeOff) return;
    this.btnVolumeOff.visible = game().soundController.IsMuteAll;
    this.btnVolume.visible = !this.btnVolumeOff.visible;
  }
}
