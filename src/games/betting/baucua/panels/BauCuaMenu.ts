import { gsap } from 'gsap';
import { Container, Rectangle, Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import type { PopUpController } from '../../../../popups/PopUpController.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { toggleFullScreen, watchFullScreen } from '../../../../ui/fullScreen.ts';
import { stage } from '../../../../ui/stage.ts';
import { makeText } from '../../framework/makeText.ts';
import { game, makeButton, makeOverlay, picture, playClick } from '../game.ts';

interface Item {
  label: string;
  icon: Texture;
  text: string;
  action(): void;
}

const LIST = { x: 10, top: 20, height: 160, gap: 2 };
const STYLE = {
  fontFamily: 'Tahoma',
  fontSize: 18,
  fontWeight: 'bold',
  fill: 0xffffc1,
  wordWrap: true,
  wordWrapWidth: 200,
  lineHeight: 40,
  padding: 5,
} as const;

const appPopups = (): PopUpController => AppInfo.preLoader.popUpController as PopUpController;

/** The drop-down menu outside the phone app. It shares neither pictures nor layout with the other rooms' menu. */
export class BauCuaMenu extends GameCompo {
  readonly overlay = makeOverlay('menuOverlay', () => this.onClickButtonMenu());
  readonly btnMenu = makeButton(picture('BtnMenu'), 'btnMenu', 0, 0, () => this.onClickButtonMenu());
  readonly layoutMenu = new Container({ label: 'layoutMenu', visible: false });
  readonly bgMenu = new Sprite(picture('bgPopupMenu'));
  readonly iconHover = new Sprite({ texture: picture('bgMenuHover'), x: LIST.x, eventMode: 'none' });
  private readonly _items = new Container();
  private readonly _window = new Graphics();
  private _hasZoom = true;
  private _stopWatching?: () => void;

  get isOpenMenu(): boolean {
    return this.overlay.visible;
  }

  get IsFullScreen(): boolean {
    return AppInfo.isFullScreen;
  }

  protected build(): void {
    const { btnMenu: button, layoutMenu: list } = this;
    button.useTween = button.useTweenDown = false;
    this.overlay.x = -this.x;
    list.addChild(this.bgMenu, this._items, this.iconHover);
    this.addChild(this.overlay, button, list, this._window);
    this.drawMenu();
    list.position.set(button.width - this.bgMenu.width, button.height - this.bgMenu.height);
    list.mask = this._window.rect(list.x, button.height, this.bgMenu.width, this.bgMenu.height + 2 * LIST.gap).fill(0);
  }

  drawMenu(): void {
    const entries = this._entries();
    let y = LIST.top;
    for (const old of this._items.removeChildren()) old.destroy({ children: true });
    for (const { name, visible } of PreLoaderConfig.ListIconMenuVisible ?? []) {
      const item = visible && entries.get(name);
      if (item) y += this._addItem(item, y).height;
    }
    this.bgMenu.height = Math.max(LIST.height, y + LIST.top);
  }

  onClickButtonMenu(): void {
    const { btnMenu: button, layoutMenu: list } = this;
    const slide = { duration: 0.5, overwrite: true };
    const openY = button.texture.height + LIST.gap;
    playClick();
    gsap.killTweensOf(this.iconHover);
    this.iconHover.y = -this.iconHover.height - 5;
    list.interactiveChildren = this.overlay.visible = !this.isOpenMenu;
    if (this.isOpenMenu) {
      this.drawMenu();
      list.visible = true;
      gsap.to(list, { ...slide, y: openY, ease: 'expo.out' });
    } else {
      const onComplete = (): void => void (list.visible = false);
      gsap.to(list, { ...slide, y: openY - this.bgMenu.height, ease: 'back.in(0.5)', onComplete });
    }
  }

  onHoverItemMenu({ y }: Container): void {
    gsap.to(this.iconHover, { y, duration: 0.4, ease: 'none', overwrite: true });
  }

  changeSound(): void {
    const { soundController } = game();
    soundController.IsMuteAll = !soundController.IsMuteAll;
    if (!soundController.IsMuteAll) soundController.playMusicLoopBg();
  }

  onClickBtnHistory(): void {
    appPopups().showPopupMatchResult();
  }

  clickReport(): void {
    appPopups().showPopupSupport();
  }

  changeZoom(): void {
    this._stopWatching ??= watchFullScreen(() => (this._hasZoom = !stage.isMobilePage));
    toggleFullScreen();
  }

  /** The place of an entry in the configuration; -1 without one. */
  returnIndexByName(name: string): number {
    return PreLoaderConfig.ListIconMenuVisible?.findIndex((entry) => entry.name === name) ?? -1;
  }

  override destroy(): void {
    this._stopWatching?.();
    super.destroy();
  }

  /** By the entry names of the configuration, for the present state of sound and screen. */
  private _entries(): Map<string, Item> {
    const [label, soundIcon] = game().soundController.IsMuteAll
      ? ['btnVolumeOff', 'BtnMenuSoundOff']
      : ['btnVolume', 'BtnMenuSoundOn'];
    const [zoomIcon, text] = this.IsFullScreen ? ['BtnMenuZoomIn', 'txtZoomOut'] : ['BtnMenuZoomOut', 'txtZoomIn'];
    const entries = new Map<string, Item>([
      ['amthanh', { label, icon: picture(soundIcon), text: 'txtSound', action: () => this.changeSound() }],
      [
        'lichsucuoc',
        {
          label: 'btnHistory',
          icon: picture('BtnMenuResult'),
          text: 'txtHistory',
          action: () => this.onClickBtnHistory(),
        },
      ],
      [
        'report',
        {
          label: 'btnReport',
          icon: texture('AtlasPopup', 'IconSupport'),
          text: 'txtSupport',
          action: () => this.clickReport(),
        },
      ],
    ]);
    if (this._hasZoom)
      entries.set('zoom', { label: 'btnZoom', icon: picture(zoomIcon), text, action: () => this.changeZoom() });
    return entries;
  }

  private _addItem(item: Item, y: number): Container {
    const { label, icon, text } = item;
    const row = this._items.addChild(new Container({ label, x: LIST.x, y, hitArea: new Rectangle(0, 0, 310, 50) }));
    const words = makeText(messageText(`ListIconMenuVisible.${text}`), STYLE, icon.width + 5);
    words.y = (icon.height - words.height) / 2 + 10;
    row.addChild(new Sprite(icon), words);
    row.interactButtonMode = true;
    row.mouseover = () => this.onHoverItemMenu(row);
    row.mouseclick = () => {
      item.action();
      this.onClickButtonMenu();
    };
    return row;
  }
}
