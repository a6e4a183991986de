import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import { vi } from 'vitest';
import { AppInfo } from '../src/core/AppInfo.ts';
import type { LobbyScreenPort } from '../src/core/ports/lobby.ts';
import { PreLoaderConfig } from '../src/core/PreLoaderConfig.ts';
import { GlobalCompoController } from '../src/lobby/overlays/GlobalCompoController.ts';

let now = 0;

/** Lets so much time pass for everything that moves. */
export function after(seconds: number): void {
  for (const end = now + seconds; now < end - 1e-6;) gsap.updateRoot((now += 0.05));
}

/** The overlays on empty layers, with the parts of the app that they talk to. */
export function createStage() {
  gsap.ticker.remove(gsap.updateRoot);
  gsap.globalTimeline.clear();
  now = Math.max(now, gsap.ticker.time) + 100;
  gsap.updateRoot(now);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const screen = { current: 'isSlotGame' };
  const is = (name: string) => () => screen.current === name;
  const requests: unknown[][] = [];
  const note =
    (name: string) =>
    (...values: unknown[]): void =>
      void requests.push([name, ...values]);
  const lobbyScreen = Object.assign(new Container(), {
    refreshUserInfo: () => {},
    showBroadCast: note('lobby notice'),
    connectToSeverTournament: note('enter'),
  }) as unknown as LobbyScreenPort;
  const preLoader = {
    layerComponent: new Container(),
    layerPopupOther: new Container(),
    layerPopup: new Container(),
    layerDisconnect: new Container(),
    screenController: {
      lobbyScreen,
      isLobby: is('isLobby'),
      isGame: is('isGame'),
      isBettingGame: () => false,
      isMiniGame: is('isSlotGame'),
    },
    networkController: { isOffLine: false },
    popUpController: { showPopupNotify: note('notice'), showPopupNotifyNapGold: note('offer') },
    requestController: {
      userSendResultTournament: note('join'),
      getUserCoin: note('balance'),
      sendTextChat: note('chat'),
      sendTextChatAllRoom: note('chatAll'),
    },
    soundController: { playLevelUp() {}, playButtonClick() {}, playBackgroundMusic() {}, stopSoundDefLobby() {} },
    storageController: { save() {} },
    isSpamMessage: () => false,
    convertTextChat: (text: string): string | undefined => text.toLowerCase(),
    checkContentText: () => true,
  };
  Object.assign(AppInfo, { preLoader, gameMovie: undefined });
  Object.assign(AppInfo.GameInfo, { messNotify: [], tourRunning: false, accpectTournament: false, kindID: 1 });
  Object.assign(PreLoaderConfig, { TimeShowToast: 3, TimeRunNotify: 8, IsShowBroadCastInGame: true });
  const overlays = new GlobalCompoController(AppInfo.preLoader);
  Object.assign(preLoader, { globalCompoController: overlays });
  return { overlays, preLoader, screen, requests };
}
