import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { ownAtlasFolder } from '../../net/resources/ownPictures.ts';
import { ResourceManager } from '../../net/resources/ResourceManager.ts';
import { platform } from '../../platform/Platform.ts';
import { unlessGone } from '../../portal/portalPage.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import { CompoBase } from '../../ui/widgets/CompoBase.ts';
import { makeButton } from '../makeButton.ts';
import { captionStyle, goldStyle } from '../textStyles.ts';
import { bossRooms } from './fishRooms.ts';
import { lobbyText } from '../lobbyText.ts';

const ATLAS = 'AtlasMapOcean';
const SLIDE_SECONDS = 0.45;

/** The sea chart on which the player chooses one of the boss rooms. It comes down from above and goes back there. */
export class CompoMapOcean extends CompoBase {
  private readonly _shade: Graphics;
  private readonly _chart = new Container({ label: 'chart' });

  /** Its pictures come with the app and are loaded when somebody wants to see it. */
  static async open(onRoom: (room: string) => void): Promise<void> {
    const show = unlessGone(() => AppInfo.preLoader.layerPopupOther.addChild(new CompoMapOcean(onRoom)).show());
    platform.showSpinner();
    await ResourceManager.loadAtlas([`${ATLAS}.json`], ownAtlasFolder());
    platform.hideSpinner();
    show();
  }

  constructor(private readonly _callbackOnClickRoom: (room: string) => void) {
    super();
    this._isDisposed = false;
    this.name = 'compoMapOcean';
    const { appRealWidth, appRealHeight } = AppInfo;
    this._shade = Graphics.Rectangle(0, 0, appRealWidth, appRealHeight, 0, 0.7);
    this._shade.interactive = true;
    this._shade.pointerTap(() => this.hide());
    const sea = this._chart.addChild(new Sprite({ texture: texture(ATLAS, 'chart'), anchor: 0.5 }));
    sea.interactive = true;
    const title = new Text({ text: lobbyText('key_room_ocean'), style: toTextStyle(goldStyle(44)), anchor: 0.5 });
    title.y = -sea.height / 2 + 62;
    this._chart.addChild(title, ...bossRooms.map((room, index) => this._createIsland(room, index)));
    const close = new Sprite({ texture: texture('AtlasPopupStyleOmbrel', 'btnClose'), anchor: 0.5, label: 'btnClose' });
    close.position.set(sea.width / 2 - 30, -sea.height / 2 + 30);
    makeButton(close, () => this.hide());
    this._chart.addChild(close);
    this._chart.x = appRealWidth / 2;
    this.addChild(this._shade, this._chart);
  }

  show(): void {
    const { lobbyScreen } = AppInfo.preLoader.screenController;
    const leave = (): void => this.destroy({ children: true });
    lobbyScreen.once('visibleChanged', leave);
    this.once('destroyed', () => lobbyScreen.off('visibleChanged', leave));
    const middle = AppInfo.appRealHeight / 2;
    gsap.fromTo(this._shade, { alpha: 0 }, { alpha: 1, duration: SLIDE_SECONDS });
    gsap.fromTo(this._chart, { y: -middle }, { y: middle, duration: SLIDE_SECONDS, ease: 'back.out(1.2)' });
  }

  hide(): void {
    this.interactiveChildren = false;
    gsap.to(this._shade, { alpha: 0, duration: SLIDE_SECONDS });
    gsap.to(this._chart, {
      y: -AppInfo.appRealHeight / 2,
      duration: SLIDE_SECONDS,
      ease: 'power2.in',
      onComplete: () => this.destroy({ children: true }),
    });
  }

  private _createIsland(room: string, index: number): Container {
    const island = new Container({ label: room, x: (index - 1.5) * 250, y: index % 2 ? 70 : -10 });
    const text = new Text({ text: lobbyText(`key_${room}`), style: toTextStyle(captionStyle(24)), anchor: 0.5 });
    text.y = 118;
    island.addChild(new Sprite({ texture: texture(ATLAS, room), anchor: 0.5 }), text);
    makeButton(island, () => {
      this.hide();
      this._callbackOnClickRoom(room);
    });
    return island;
  }
}
