import { CanvasSource, Sprite, Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import type { GameCoins } from '../../../../core/money.ts';
import { purse } from '../../../../core/purse.ts';
import { languageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { Line } from '../../../../ui/extensions/Line.ts';
import { toggleFullScreen, watchFullScreen } from '../../../../ui/fullScreen.ts';
import { UIStackContainer } from '../../../../ui/kit/UIStackContainer.ts';
import { stage } from '../../../../ui/stage.ts';
import { makeShade } from '../../../../ui/widgets/makeShade.ts';
import type { TextSpriteButton } from '../../../../ui/widgets/TextSpriteButton.ts';
import { switches } from '../../../../ui/SecondTap.ts';
import { BaccaratChipSelector } from '../chips/BaccaratChipSelector.ts';
import { game, Place, settings } from '../game.ts';
import { font, makeButton, TablePart } from '../parts.ts';
import { PROFILE_ATLAS } from '../seats/CoinDisplay.ts';
import { BaccaratMyProfile } from './BaccaratMyProfile.ts';
import { leaveTable } from './leaveTable.ts';
import { openDeposit } from './openDeposit.ts';
import { makeResolutionBoxes } from './makeResolutionBoxes.ts';

const HEIGHT = 72;
const ROW = { x: 30, y: 37, space: 10 };

const soundFrame = (): string => (game().soundManager.isMuteSound ? 'BtnSoundOff' : 'BtnSoundOn');
const zoomFrame = (): string => (AppInfo.isFullScreen ? 'BtnZoomOut' : 'BtnZoomIn');

/** The player's bar along the bottom edge. For bets and balances it is also the player's seat. */
export class BaccaratOwnerHud extends TablePart {
  readonly index = Place.OWNER;
  readonly myProfile = new BaccaratMyProfile();
  readonly compoBet = new BaccaratChipSelector();
  /** The balance on show. The purse may hold the win already, which would give the result away. */
  shownCoins: number = purse.gameCoins;

  private readonly _line = makeGoldenLine();
  private readonly _stackButtons = new UIStackContainer(false);
  private _isShowRoadMap = false;
  private _stopWatchingFullScreen?: () => void;

  constructor() {
    super();
    const background = makeShade(0.5, 'veil');
    background.height = HEIGHT;
    this.myProfile.position.set((AppInfo.appRealWidth - this.myProfile.background.width) / 2, -35);
    this.compoBet.x = 1010;
    this._stackButtons.position.set(ROW.x, ROW.y);
    this._stackButtons.space = ROW.space;
    this.addChild(background, new Sprite({ texture: this._line, y: -1 }));
    this.addChild(this.myProfile, this.compoBet, this._stackButtons);

    for (const { name, visible } of settings().buttonOwner ?? []) if (visible) this._addConfiguredButton(name);
    if (!stage.isMobilePage) this._addZoomButton();
    else if (settings().showResolutionChoose) this._stackButtons.addChild(...makeResolutionBoxes());
    this._addBuyButton();
  }

  /** The balance itself, while the display may still be counting to it. */
  get currentCoins(): GameCoins {
    return purse.gameCoins;
  }

  get isShowRoadMap(): boolean {
    return this._isShowRoadMap;
  }
  set isShowRoadMap(isShown: boolean) {
    if (isShown === this._isShowRoadMap) return;
    this._isShowRoadMap = isShown;
    game().componentManager.showRoadMap(isShown);
  }

  updateCoin(coin: number, change?: number): void {
    this.shownCoins = coin;
    this.myProfile.updateCoin(coin, change);
  }

  getQuickTipsUser(): BaccaratMyProfile {
    return this.myProfile;
  }

  override dispose(): void {
    this._stopWatchingFullScreen?.();
    super.dispose();
    this._line.destroy(true);
  }

  private _addConfiguredButton(name: string): void {
    switch (name) {
      case 'back':
        this._addButton('btnBack', 'BtnBack', leaveTable);
        break;
      case 'roadmap':
        switches.add(this._addButton('btnRoadMap', 'BtnHistory', () => (this.isShowRoadMap = !this.isShowRoadMap)));
        break;
      case 'usersOnline':
        this._addButton('btnUsersOnline', 'BtnUserOnline', () => game().popupManager.showPopupBaccaratUserOnline());
        break;
      case 'sound':
        this._addSoundButton();
    }
  }

  private _addSoundButton(): void {
    const { soundManager } = game();
    const button = this._addButton('btnSound', soundFrame(), () => {
      soundManager.isMuteSound = !soundManager.isMuteSound;
      button.textureButton = texture(PROFILE_ATLAS, soundFrame());
    });
  }

  private _addZoomButton(): void {
    const button = this._addButton('btnZoom', zoomFrame(), toggleFullScreen);
    this._stopWatchingFullScreen = watchFullScreen(() => (button.textureButton = texture(PROFILE_ATLAS, zoomFrame())));
  }

  private _addButton(name: string, frame: string, onTap: () => void): TextSpriteButton {
    return this._stackButtons.addChild(makeButton({ name, face: texture(PROFILE_ATLAS, frame) }, onTap));
  }

  private _addBuyButton(): void {
    const face = texture('AtlasBaccaratCommon', 'BtnBuy');
    const row = this._stackButtons.children;
    const x = ROW.x + (ROW.space + (row[0]?.width ?? 0)) * row.length + face.width / 2 + 19;
    const style = {
      fontFamily: font('UTMHELVE'),
      fontWeight: 'bold' as const,
      fill: [0x4d0000, 0x810000],
      dropShadow: false,
    };
    const caption = { text: languageText('key_buy').toUpperCase(), size: 21, padding: 40, style };
    this.addChild(makeButton({ name: 'btnBuy', face, x, y: ROW.y, caption }, openDeposit)).textName.x = -22;
  }
}

function makeGoldenLine(): Texture {
  const line = new Line(AppInfo.appRealWidth);
  line.lineStyle(0xf2c00e, 1);
  line.addLinearGradient(0, '#fff8ab');
  line.addLinearGradient(0.5, '#ff7f00');
  line.addLinearGradient(1, '#ffea00');
  return new Texture({ source: new CanvasSource({ resource: line.draw().getCanvas() }) });
}
