import { gsap } from 'gsap';
import { Container, NineSliceSprite, Sprite, Text } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { ErrorCode } from '../../../../net/protocol/ErrorCode.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { ClientWebHelper } from '../../../../portal/ClientWebHelper.ts';
import { page } from '../../../../portal/page.ts';
import type { ApiReply } from '../../../../portal/web/callApi.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { SpriteButton } from '../../../../ui/widgets/SpriteButton.ts';
import { slot } from '../slot.ts';
import { SlotCompo } from '../SlotCompo.ts';
import { hudFont } from './HudArt.ts';
import type { HudArt } from './HudArt.ts';
import { LevelBar } from './LevelBar.ts';
import { NodeJP } from './NodeJP.ts';
import type { JackpotWinner } from './NodeJP.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    CompoTop?: { BtnBuy: { enable: boolean } };
    EnableOtherGame?: boolean;
    EnableLevel?: boolean;
    /** Takes the place of the level. */
    EnableUserOnline?: boolean;
    /** The portal's own skin has no button for the fan page here. */
    IsSkinPrimary?: boolean;
  }
}

export interface PlayerStanding {
  TotalExp: number;
  NextLevelExperience: number;
  Level: number;
  Coin: number;
  IsEnableEventGiftCode?: boolean;
}

const gap = 15;
const buttonY = 4;

/** The player's balance and level, the last winners, and the ways out of a slot. */
export class CompoTopBar extends SlotCompo {
  private readonly _balance = new Text({ style: toTextStyle(hudFont(22)), y: 13, label: 'txtCoin' });
  private readonly _winners: NodeJP;
  private _level?: LevelBar;
  private _online?: Text;
  private _event!: SpriteButton;
  private _gift!: SpriteButton;

  constructor(private readonly art: HudArt) {
    super();
    this._winners = new NodeJP(art.top);
  }

  protected build(): void {
    const strip = this.nineSlice(texture(this.art.background, 'BgTop'), 20, 1290);
    strip.position.set(-5, -5);
    this.addChild(strip, this.makePlate());
    this.buildRight();
    this.buildLeft();
  }

  private nineSlice(picture: Sprite['texture'], edge: number, width: number): NineSliceSprite {
    const [leftWidth, rightWidth, topHeight, bottomHeight] = [edge, edge, edge, edge];
    return new NineSliceSprite({ texture: picture, leftWidth, rightWidth, topHeight, bottomHeight, width });
  }

  /** Balance, buy button and winners. */
  private makePlate(): Container {
    const width = 580;
    const plate = new Container({ x: (AppInfo.appRealWidth - width) / 2, y: 5 });
    const coin = new Sprite({ texture: texture(this.art.top, 'CoinWin'), x: 10, y: 10 });
    this._balance.x = coin.x + coin.width + 10;
    this._balance.text = Coin(slot().gameBoard.setBetRate(AppInfo.userOwner?.coin ?? 0));
    const centre = this.nineSlice(texture(this.art.top, 'bgBtn'), 20, 164);
    centre.position.set((width - 164) / 2, -2);
    const buy = this.makeButton('btnBuy', 'btnBuy', () => ClientWebHelper.showDepositBrisa());
    buy.position.set(centre.x + 2, centre.y + 2);
    buy.createLabel(messageText('key_sale'), hudFont(34, { dropShadow: true, dropShadowDistance: 2 }));
    buy.visible = PreLoaderConfig.CompoTop?.BtnBuy.enable ?? false;
    this._winners.init();
    this._winners.position.set(470, 28);
    plate.addChild(this.nineSlice(texture(this.art.top, 'bgInfo'), 20, width), coin, this._balance, centre, buy);
    plate.addChild(this._winners);
    return plate;
  }

  /** From the edge inwards. */
  private buildRight(): void {
    const { componentController, popupController } = slot();
    const buttons = [
      this.makeButton('btnGameSetting', 'BtnSetting', () => componentController.compoSetting?.show()),
      this.makeButton('btnHome', 'btnHome', () => AppInfo.onRequestBackToLobby()),
      this.makeButton('btnMail', 'btnMail', () => ClientWebHelper.showPopupMessage()),
      this.makeButton('nodeGuide', 'BtnGuide', () => popupController.showPopupTutorialThanThu()),
    ];
    if (PreLoaderConfig.EnableOtherGame) buttons.push(this.makeButton('nodeOther', 'btnMinigame', () => {}));
    let right = AppInfo.appRealWidth - 20;
    for (const button of buttons) {
      button.position.set(right - button.width, buttonY);
      right = button.x - gap;
      this.addChild(button);
    }
  }

  private buildLeft(): void {
    const { top, button } = this.art;
    this._event = this.makeButton('btnEvent', 'btnEvent', () => ClientWebHelper.showPopupEvent());
    this._event.position.set(150, 5);
    this._gift = this.makeButton('btnGift', 'BtnGift', () => ClientWebHelper.showPopupEventGiftCode(), button);
    this._gift.position.set(this._event.x + this._event.width + 10, 5);
    this.addChild(this._event, this._gift);
    if (!PreLoaderConfig.IsSkinPrimary) {
      const fans = this.makeButton('btnFB', 'btnFanPage', () => page.ClientHtmlGameHelper?.facebook.showFanpage());
      fans.position.set(this._gift.x + this._gift.width + 10, 5);
      this.addChild(fans);
    }
    if (PreLoaderConfig.EnableLevel) {
      this._level = this.addChild(new LevelBar(top));
      this._level.position.set(35, 15);
    } else if (PreLoaderConfig.EnableUserOnline) this.buildOnline();
  }

  /** Hidden until a game has something to tell there. */
  private buildOnline(): void {
    const badge = this.addChild(new Sprite({ texture: texture(this.art.top, 'UserOnline'), x: 20, y: 15 }));
    badge.visible = false;
    badge.label = 'btnUserOnline';
    const style = toTextStyle(hudFont(16, { fill: ['#fff6c8', '#ffe14a'], stroke: '#1a3a9a', strokeThickness: 3 }));
    this._online = badge.addChild(new Text({ text: '200', style, anchor: 0.5 }));
    this._online.position.set(badge.width / 2, badge.height / 2);
  }

  private makeButton(name: string, frame: string, action: () => void, atlas = this.art.top): SpriteButton {
    const button = new SpriteButton(texture(atlas, frame), name);
    button.mouseclick = action;
    return button;
  }

  /** The portal's record of the player. */
  onLoadInfoComplete({ Code, Data }: ApiReply<PlayerStanding>): void {
    if (Code !== ErrorCode.WEBHelper.SUCCESS) return;
    if (this._level) {
      // At the highest level there is no next one.
      this._level.progress = Data.NextLevelExperience ? Data.TotalExp / Data.NextLevelExperience : 0;
      this._level.level = Data.Level;
      this._balance.text = Coin(Data.Coin);
    }
    this._gift.visible = Data.IsEnableEventGiftCode ?? false;
    if (!this._gift.visible) this._event.x = 210;
  }

  /** The last winners of jackpots. */
  onLoadJPTOP({ Code, Data }: ApiReply<{ ArrListTop: JackpotWinner[] }>): void {
    if (Code === ErrorCode.WEBHelper.SUCCESS) this._winners.updateData(Data.ArrListTop);
  }

  updateUserOnline(text: string | number): void {
    if (this._online) this._online.text = text;
  }

  clearLogout(): void {
    this._balance.visible = false;
    this._level?.clear();
  }

  get txtLevel(): string {
    return this._level?.level ?? '';
  }
  set txtLevel(level: string | number) {
    if (this._level) this._level.level = level;
  }

  /** Lets a light run over a button now and then. */
  initEffect(button: SpriteButton): void {
    const light = new Sprite({ texture: texture(this.art.top, 'Light'), eventMode: 'none' });
    const shape = new Sprite(button.texture);
    light.mask = shape;
    button.addChild(light, shape);
    gsap.fromTo(
      light,
      { x: -light.width },
      { x: button.width, duration: 2, ease: 'none', repeat: -1, delay: NumberUtils.randRange(0, 3) },
    );
  }
}
