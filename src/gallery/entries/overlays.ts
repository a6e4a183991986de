import { Container } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { EnterFrameInfo } from '../../core/frames.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { Base64 } from '../../core/utilities/Base64.ts';
import { GlobalCompoController } from '../../lobby/overlays/GlobalCompoController.ts';
import { ResourceManager } from '../../net/resources/ResourceManager.ts';
import { PopUpController } from '../../popups/PopUpController.ts';
import type { Entries } from '../Entries.ts';

type Open = (overlays: GlobalCompoController) => void;

const ATLASES = ['AtlasLevel', 'AtlasCompoLevelUpReward', 'AtlasEffects', 'AtlasCompoUserInfoPlay', 'AtlasCompoChat'];

async function loadPictures(): Promise<void> {
  await ResourceManager.loadAtlas(ATLASES.map((name) => `${name}.json`));
  await ResourceManager.loadSpine(['AtlasFlagTouBones.json']);
}

const nothing = (): undefined => undefined;
const LAYERS = ['layerScreen', 'layerComponent', 'layerPopupOther', 'layerPopup', 'layerDisconnect'] as const;

const hear = (text: string): void =>
  AppInfo.preLoader.globalCompoController.compoPrivateChat.appendChat('Bopha', Base64.decode(text), -2);

/** An overlay alone, on the layers that it expects. */
export const onLayers =
  (open: Open): ((place: Container) => void) =>
  (place) => {
    place.position.set(0, 0);
    const layers = Object.fromEntries(LAYERS.map((label) => [label, place.addChild(new Container({ label }))]));
    const lobbyScreen = Object.assign(new Container(), { refreshUserInfo: nothing, showBroadCast: nothing });
    layers['layerScreen']!.addChild(lobbyScreen);
    const preLoader = {
      ...layers,
      popUpController: new PopUpController(layers['layerPopup']!.addChild(new Container())),
      screenController: {
        lobbyScreen,
        isLobby: () => false,
        isGame: () => false,
        isBettingGame: () => false,
        isMiniGame: () => true,
      },
      storageController: { save: nothing },
      requestController: {
        // A room whose chat only echoes the player's own lines.
        sendTextChatAllRoom: (_: string, text: string) => hear(text),
        sendTextChat: (_tab: number, _partner: string, text: string) => hear(text),
        getUserCoin: nothing,
        userSendResultTournament: nothing,
      },
      isSpamMessage: () => false,
      convertTextChat: (text: string) => text,
      checkContentText: () => true,
      soundController: { playButtonClick: nothing, playLevelUp: nothing },
    };
    Object.assign(AppInfo, { preLoader });
    const language = new URLSearchParams(location.search).get('lang') ?? 'en';
    Object.assign(PreLoaderConfig, PreLoaderConfig.linkRequireConfigGame?.[language]);
    EnterFrameInfo.startEventEnterFrame();
    const overlays = new GlobalCompoController(AppInfo.preLoader);
    Object.assign(preLoader, { globalCompoController: overlays });
    void loadPictures().then(() => open(overlays));
  };

function showTournament({ compoTourInfo }: GlobalCompoController, screen: 'isLobby' | 'isGame'): void {
  Object.assign(AppInfo.preLoader.screenController, { [screen]: () => true });
  Object.assign(AppInfo.GameInfo, { tourRunning: true, kindID: 1 });
  compoTourInfo.show({ power: 100, vipPower: 1000, prize: 500_000, vipPrize: 5_000_000, seconds: 3725 });
  compoTourInfo.updateUserPlay(1234, 1);
  compoTourInfo.updateUserPlay(56, 4);
}

/** The chat as a game would hold it. */
function showChat(overlays: GlobalCompoController, isShowChat: boolean): void {
  PreLoaderConfig.miniGameConfig = { GameID: 416 };
  AppInfo.MyInfo.nickName = 'Bopha';
  const compoChat = {
    isShowChat,
    btnControlChat: new Container({ y: 250 }),
    onClickButtonCompoChat() {},
    onOpenCompoChat() {},
  };
  AppInfo.gameMovie = { componentController: { compoChat } } as never;
  const chat = overlays.compoPrivateChat;
  chat.position.set(60, 120);
  chat.scale.set(2);
  chat.visible = isShowChat;
  const lines = [
    'Hello everybody',
    'Good luck to all of you at the reels tonight, it begins at 20:30',
    'សូមសំណាងល្អទាំងអស់គ្នា',
    '<b>System</b>: free coins',
  ];
  for (const line of lines) chat.appendChat('Sokha', line, -2);
  chat.appendChat('Bopha', 'Thank you', -2);
  chat.appendSystemNotice('Please do not repeat yourself.');
}

export const overlays: Entries = {
  CompoToast: onLayers(({ compoToast }) => {
    for (const text of ['Auto spin is on', 'A special gun has expired', 'បានបិទការបង្វិលស្វ័យប្រវត្តិ'])
      compoToast.addMessage(text);
    compoToast.addToastMessageCountDown('Free spins begin in', 9, 'seconds');
  }),

  CompoNotifyGame: onLayers((overlays) => {
    overlays.compoNotifyGame._onUpdateMess();
    overlays.compoNotifyGame.show({
      message: '<name>Sokha</name> won <value>1.200.000</value> coins in <game>Lucky Dragons</game>',
      repeat: 3,
      isGameMessage: true,
    });
  }),

  GroupReward: onLayers((overlays) =>
    overlays.showGetReward(
      [
        { Type: 0, Value: 5000 },
        { Type: 1, Value: 120 },
        { Type: 5, Value: 2, Title: 'Wheel' },
      ],
      7,
    ),
  ),
  GroupRewardLevel: onLayers((overlays) => overlays.showLevelUp({ Level: 12 })),
  GroupRewardLevelAndCoins: onLayers((overlays) =>
    overlays.showLevelUp({ Level: 12, Data: [{ Type: 0, Value: 500 }] }),
  ),

  ChatBox: onLayers((overlays) => showChat(overlays, true)),
  ChatBoxClosed: onLayers((overlays) => showChat(overlays, false)),
  ChatEmoticonTable: onLayers((overlays) => {
    showChat(overlays, true);
    overlays.compoPrivateChat._showEmoticonTable();
  }),
  CompoLevelUpReward: onLayers((overlays) => overlays.showCompoLevelUpReward(21, 25000)),
  CompoNotiAchievement: onLayers(({ compoNotiAchievement }) => {
    compoNotiAchievement.showItem({ title: 'Sokha', detail: 'caught the golden shark', reward: 2_500_000 });
    compoNotiAchievement.showItem({ title: 'Bopha from Siem Reap City', detail: 'reached level 30', reward: 1500 });
  }),
  CompoDisconnected: onLayers((overlays) => overlays.showEffectWaitingReconnect()),
  CompoDisconnectedIdle: onLayers((overlays) => overlays.showEffectWaitingIdleMaxTimeLobby()),
  CompoEmoticonList: onLayers((overlays) => overlays.showEmoticon(new Container({ x: 500, y: 500 }) as never)),
  CompoEmoticonListPoker: onLayers((overlays) => {
    AppInfo.isGamePoker = true;
    void ResourceManager.loadAtlas(['AtlasPokerPopup.json']).then(() =>
      overlays.showEmoticon(new Container({ x: 500, y: 500 })),
    );
  }),
  CompoNotiFindParty: onLayers(({ compoNotiFindParty }) => {
    for (const [index, name] of ['Sokha', 'Bopha', 'Dara'].entries())
      compoNotiFindParty.showItemMission(name, index, 1);
    setTimeout(() => compoNotiFindParty.hideItem(1), 2500);
  }),
  TourInfoLobby: onLayers((overlays) => showTournament(overlays, 'isLobby')),
  TourInfoLobbyWaiting: onLayers((overlays) => {
    showTournament(overlays, 'isLobby');
    overlays.compoTourInfo.updateTicker(95);
    overlays.compoTourInfo.updateUserWaiting(17);
  }),
  TourInfoGame: onLayers((overlays) => showTournament(overlays, 'isGame')),
  CompoLevel: onLayers((overlays) => overlays.getCompoLevel().show(-1, 13, 25000)),
};
