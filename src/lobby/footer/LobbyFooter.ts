import { Container, Sprite } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { languageText } from '../../core/texts.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { ClientWebHelper } from '../../portal/ClientWebHelper.ts';
import { WebAPIController } from '../../portal/WebAPIController.ts';
import { drawnPlate } from '../../ui/drawnTexture.ts';
import { KEY_STACK_DIRECTION, UIStackContainer } from '../../ui/kit/UIStackContainer.ts';
import { BannerCarousel } from './BannerCarousel.ts';
import type { BannerRecord } from './BannerItem.ts';
import { FOOTER_BUTTON_WIDTH, FooterButton } from './FooterButton.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The footer's buttons; `text` is a key of the language's texts. They go left and right in turn. */
    FooterOmbrel?: { visible: boolean; textures: string; text: string; name: string }[];
  }
}

const GROUP_Y = 105;
const GROUPS_X = [350, 1035];
const FRAME_WIDTH = 415;
const ring = drawnPlate(FRAME_WIDTH, 140, { edge: '#ffd95c', radius: 12, line: 4 });
const frameX = (): number => (AppInfo.appRealWidth - FRAME_WIDTH) / 2;

/** The bar along the bottom of the lobby, with the banners in its middle. */
export class LobbyFooter extends Container {
  /** Of the strip alone: its decorations may stick out. */
  readonly barHeight: number;

  private _banners?: BannerCarousel;
  private _isAnswered = false;

  constructor() {
    super({ label: 'lobbyFooter' });
    const strip = texture('AtlasLobby', 'FTBackground');
    this.barHeight = strip.height;
    const mirrored = new Sprite({ texture: strip, x: 2 * strip.width });
    mirrored.scale.x = -1;
    this.addChild(new Sprite(strip), mirrored);

    const records = (PreLoaderConfig.FooterOmbrel ?? []).filter(({ visible }) => visible);
    const buttons = records.map(({ textures, text, name }) => new FooterButton(textures, languageText(text), name));
    GROUPS_X.forEach((x, side) => {
      const group = buttons.filter((_, index) => index % 2 === side);
      this._addGroup(x, group);
    });
  }

  /** Asks for the banners until the portal has answered: a sign-out ends a request. */
  loadBanners(): void {
    if (this._isAnswered) return;
    ClientWebHelper.GetListBannerLobby<BannerRecord[]>(-1, (reply) => {
      if (this._isAnswered) return;
      this._isAnswered = true;
      WebAPIController.callAPIComplete(({ Data }) => this._showBanners(Data), true, reply);
    });
  }

  reTweenBanner(): void {
    this._banners?.reTweenBanner();
  }

  private _addGroup(x: number, buttons: FooterButton[]): void {
    if (buttons.length === 0) return;
    const group = new UIStackContainer(false);
    Object.assign(group, {
      direction: KEY_STACK_DIRECTION.DIRECT_CENTER,
      space: 8,
      widthCustom: FOOTER_BUTTON_WIDTH,
    });
    group.position.set(x, GROUP_Y);
    group.addChild(...buttons);
    group.updatePositionChild();
    this.addChild(group);
    // A third button would lie under the banners.
    const { left, right } = group.getLocalBounds();
    const frame = frameX();
    group.x = x < frame ? Math.min(x, frame - right) : Math.max(x, frame + FRAME_WIDTH - left);
  }

  private _showBanners(records: BannerRecord[]): void {
    if (records.length === 0) return;
    const frame = new Container({ label: 'banners', x: frameX(), y: 8 });
    this._banners = new BannerCarousel(records);
    this._banners.position.set((FRAME_WIDTH - BannerCarousel.WIDTH_MOVE) / 2 - 1, 3);
    // Over the corners of the pictures, and under the arrows.
    this._banners.addChildAt(new Sprite({ texture: ring(), x: -this._banners.x, y: -3, eventMode: 'none' }), 1);
    this.addChild(frame).addChild(this._banners);
  }
}
