import { Container, Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { BettingLobbyScreenPort } from '../../../core/ports/rooms.ts';
import { messageText } from '../../../core/texts.ts';
import { StringUtils } from '../../../core/utilities/StringUtils.ts';
import { readJson, some } from '../../../net/protocol/json.ts';
import { JSONKeys as Key } from '../../../net/protocol/JSONKeys.ts';
import { RequestKeys } from '../../../net/protocol/RequestKeys.ts';
import { room } from '../../../net/protocol/rooms.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import type { Room } from '../../../net/rooms/Room.ts';
import { RoomManager } from '../../../net/rooms/RoomManager.ts';
import { page } from '../../../portal/page.ts';
import { outline } from '../../../ui/extensions/text.ts';
import { ScreenBase } from '../../../ui/screens/ScreenBase.ts';
import { LabelButton } from '../../../ui/widgets/LabelButton.ts';
import { globalListenerController } from '../globalListenerController.ts';
import '../tablePopups.ts';
import { CompoMainLobby } from './CompoMainLobby.ts';
import { CompoTopJackpot } from './CompoTopJackpot.ts';
import { topWinner } from './JackpotTypeItem.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    enableJackpotTLKhmer?: boolean;
  }
}

/** What the lobby lends to this screen. */
export interface LobbyParts {
  header: Container & { updateCoinUser(): void; getPositionBtnBuy(): PointData };
  broadcast: Container & { showMessage(message: string, repeat?: number): void };
}

const ATLAS = 'AtlasTLKhmerLobbyOmbrel';
const BUTTONS = [
  {
    name: 'play',
    frame: 'btnPlayNow',
    key: 'QuickPlay',
    text: 'Play Now',
    x: 0,
    room: 150,
    fill: 0x0c3304,
    stroke: 0x29c12c,
  },
  {
    name: 'create',
    frame: 'btnNewTable',
    key: 'txtCreateBoard',
    text: 'Create Table',
    x: 0,
    room: 150,
    fill: 0x330c04,
    stroke: 0xc15429,
  },
  {
    name: 'support',
    frame: 'btnSupport',
    key: 'txtHeaderSupport',
    text: 'Support',
    x: 18,
    room: 120,
    fill: 0x060433,
    stroke: 0x2e6397,
  },
] as const;

/**
 * The list of tables of a game, with what the player can do about them. It shows for games whose server lists its
 * tables in the waiting room, as a portal's card games do; the games of this app seat the player by themselves.
 */
export class BettingLobbyScreen extends ScreenBase implements BettingLobbyScreenPort {
  private readonly _compoMainLobby = new CompoMainLobby();
  private readonly _compoTopJackpot = new CompoTopJackpot();

  constructor(private readonly _parts: LobbyParts) {
    super();
    this.name = 'bettingLobbyScreen';
    this._isDisposed = false;
    const { appRealWidth, appRealHeight } = AppInfo;
    this._compoMainLobby.setToCenterScreen();
    _parts.broadcast.position.copyFrom(this._compoMainLobby.position);
    this.addChild(makeBackground(appRealWidth, appRealHeight), _parts.header, this._compoMainLobby);
    this._addFooter();
    this.addChild(_parts.broadcast);
    if (PreLoaderConfig.enableJackpotTLKhmer) this._addJackpotButton();
    this.addChild(this._compoTopJackpot);
    const game = AppInfo.preLoader.kingReceiveController;
    game?.onCommand(RequestKeys.TOP_WIN_JACKPOT_LIST).add(this._onTopWinners);
    game?.onCommand(RequestKeys.UPDATE_ROOM_DATA).add(this._onRoomData);
  }

  override init(): void {
    this._parts.header.updateCoinUser();
  }

  override show(): void {
    super.show();
    // The server names its rooms at the sign-in, before there is a list.
    this.loadDataForCompoListBoard();
    this._compoMainLobby.statAutoReset();
  }

  override hide(): void {
    super.hide();
    this._compoTopJackpot.hide();
    this._compoMainLobby.stopAutoReset();
  }

  refreshUI(): void {}

  loadDataForCompoListBoard(): void {
    this._compoMainLobby.loadBoards(RoomManager.getAllRoom());
  }

  addRoomToCompoListBoard(room: Room): void {
    this._compoMainLobby.announce(room);
  }

  removeBoard(roomId: number): void {
    this._compoMainLobby.removeBoard(roomId);
  }

  jackpotUI(entries: { betCoin: number }[]): void {
    this._compoMainLobby.updateUIJackpotBoard(entries);
  }

  showBroadCast(message: string, repeat?: number): void {
    this._parts.broadcast.showMessage(message, repeat);
  }

  override dispose(): void {
    if (this.destroyed) return;
    super.dispose();
    const { kingReceiveController: game, popUpController } = AppInfo.preLoader;
    game?.onCommand(RequestKeys.TOP_WIN_JACKPOT_LIST).removeCallback(this._onTopWinners);
    game?.onCommand(RequestKeys.UPDATE_ROOM_DATA).removeCallback(this._onRoomData);
    RoomManager.clear();
    popUpController.disposePopupMiniGame();
    this._compoMainLobby.dispose();
    this._compoTopJackpot.dispose();
    this.destroy({ children: true });
  }

  private readonly _onTopWinners = (content: Record<string, unknown>): void => {
    this._compoTopJackpot.show(readJson(some(topWinner), content[Key.LIST_USER], 'top winners'));
  };

  private readonly _onRoomData = (content: Record<string, unknown>): void => {
    const [roomId] = readJson(room, content[Key.ROOM], 'room');
    this._compoMainLobby.updateBoardById(roomId);
  };

  private _addFooter(): void {
    BUTTONS.forEach(({ name, frame, key, text, x, room, fill, stroke }, index) => {
      const style = { fontFamily: 'Arial', fontWeight: 'bold', fontSize: 26, fill, ...outline(stroke, 3) } as const;
      const button = new LabelButton(texture(ATLAS, frame), messageText(key, text), style);
      button.name = name;
      button.updatePosText({ x, y: -5 });
      if (button.checkTextOutSize(room)) button.resizeTextName(room);
      button.position.set((AppInfo.appRealWidth / 4) * (index + 1), AppInfo.appRealHeight - button.height + 20);
      button.mouseclick = () => this._onButton(name);
      this.addChild(button);
    });
  }

  private _addJackpotButton(): void {
    const button = new LabelButton(texture(ATLAS, 'btnJackpot'), messageText('Lobby.key_top_jackpot'), {
      fontFamily: 'Arial',
      fontWeight: 'bold',
      fontSize: 15,
      lineHeight: 15,
      align: 'center',
      wordWrap: true,
      wordWrapWidth: 50,
      breakWords: false,
      fill: 0xffffff,
      ...outline(0x6c0b11, 6),
    });
    button.name = 'jackpot';
    button.updatePosText({ x: 0, y: button.height / 2 - 5 });
    const buy = this._parts.header.getPositionBtnBuy();
    button.position.set(Math.abs(buy.x) + 150, Math.abs(buy.y));
    button.mouseclick = () => this._onButton('jackpot');
    this.addChild(button);
  }

  private _onButton(name: string): void {
    const { popUpController, requestController } = AppInfo.preLoader;
    if (name === 'play') {
      popUpController.showPopupNotify(messageText('AutoJoinMessage'));
      requestController?.sendAutoJoin();
    } else if (name === 'create') {
      if ((AppInfo.userOwner?.coin ?? 0) > 0) globalListenerController.onShowBETDialog();
      else popUpController.showPopupNotifyNapGold(StringUtils.formatString(messageText('CannotSitDownMessage'), 1));
    } else if (name === 'support') page.ClientHtmlGameHelper?.facebook.showMessenger();
    else requestController?.sendGetTopWinJackpot();
  }
}

/** One quarter of the hall, mirrored three times. */
function makeBackground(width: number, height: number): Container {
  const background = new Container({ x: width / 2, y: height / 2 });
  for (const x of [1, -1]) {
    for (const y of [1, -1]) {
      const quarter = new Sprite({ texture: texture(ATLAS, 'backgroundLobby'), anchor: 1 });
      quarter.scale.set((x * width) / 2 / quarter.texture.width, (y * height) / 2 / quarter.texture.height);
      background.addChild(quarter);
    }
  }
  return background;
}
