/*
 * Runs the card game without a server and brings up its notices, popups, skins and requests. Every
 * entry opens the game through the same function, which loads code, texts and resources, fills the
 * global state, shows the lobby and returns the screen. The entry's own step then works on that
 * screen. Where a server would answer, the steps call the handlers themselves or catch the
 * outgoing messages.
 */
import { Container, Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type { TienLenScreen } from '../../games/cards/tienlen/TienLenScreen.ts';
import { applyConfiguration, loadGameTexts } from '../../net/launcher/gameTexts.ts';
import { loadResourceMiniGame } from '../../net/resources/gameResources.ts';
import { SocketController } from '../../net/sockets/SocketController.ts';
import { pictures } from '../../shell/state/pictures.ts';
import type { Entries } from '../Entries.ts';

const nothing = (): void => {};
const NOTICE = 'A notice with <b>bold</b> and <i>italic</i> words,<br/>and a second line.';

/** The card game's lobby without a server, over the whole stage. */
async function openGame(place: Container): Promise<TienLenScreen> {
  const config = PreLoaderConfig.tlkmNodeConfig!;
  // The three loads do not depend on each other and run together; if one fails, the game is not
  // built.
  const [{ Game }, texts] = await Promise.all([
    import('../../games/cards/tienlen/index.ts'),
    loadGameTexts(config),
    loadResourceMiniGame(config),
  ]);
  applyConfiguration(config, texts);
  const layerPopup = new Container();
  // The popup layer is both a field of the preloader and, further down, a child of the stage added
  // after the game, so popups draw above the game.
  const shell = { soundController: {}, popUpController: {}, layerPopup, moveToBtnHTMLGame: nothing };
  const preLoader = Object.assign(new Container(), shell, { socketController: new SocketController() });
  Object.assign(AppInfo, pictures, { preLoader, setBalance: nothing });
  // The global state has to be complete by here, because the game is constructed right after.
  PreLoaderConfig.miniGameConfig = { GameID: config.GameID };
  place.position.set(0, 0);
  const game = place.addChild(new Game());
  place.addChild(layerPopup);
  game.showLobby();
  return game;
}

/**
 * Turns a step on the open game into a gallery entry. The entry returns at once, and the step runs
 * when loading is done.
 */
const inGame = (show: (game: TienLenScreen) => unknown) => (place: Container) => void openGame(place).then(show);

function showTourPicker(game: TienLenScreen): void {
  const users = [0, 1].map((i) => ({ userId: i, position: i, displayName: `Player ${i}`, avatar: `${i + 1}.png` }));
  // The join is handled before showGame, so the game view opens with two users at the table.
  game.handledController.joiningTable({ users, turnSeconds: 20, tableId: 1, kind: 1, bet: 1000, matchId: 0 });
  const { componentController: components } = game.showGame().game;
  components.getThrownItem()?.attach(components.compoUser.getListCompoPlay()[0]!);
  components.updateUITour();
}

/** The requests that no screen sends, as bytes. */
function showRequests(game: TienLenScreen): void {
  const { socketController, requestController: requests } = game;
  const lines: string[] = [];
  const hex = (byte: number): string => byte.toString(16).padStart(2, '0');
  // Replaces sending for this controller, so each request ends up in lines and none goes out.
  // Messages that are not a DataView are dropped.
  socketController.sendMessage = (message) => {
    // Each byte becomes two digits, so 10 reads 0a.
    if (message instanceof DataView) lines.push(Array.from(new Uint8Array(message.buffer), hex).join(' '));
  };
  // Two methods are handed over without their object, so they must not rely on this coming from
  // the call. The others need arguments and are wrapped.
  const calls = {
    sit: () => requests.sit(2),
    clearAccDev: requests.clearAccDev,
    sendGetInfoTour: requests.sendGetInfoTour,
    joiningRoom: () => requests.joiningRoom(1, 1000),
  };
  for (const [name, call] of Object.entries(calls)) {
    // The name is added before the call, so the bytes appear under their heading.
    lines.push(`\n${name}`);
    call();
  }
  game.addChild(new Text({ text: lines.join('\n'), x: 60, y: 160, style: { fill: 0xffffff, fontSize: 26 } }));
}

async function showIdle(game: TienLenScreen): Promise<void> {
  const { ConnectionStatusPopup } = await import('../../games/cards/tienlen/popups/ConnectionStatusPopup.ts');
  game.addChild(new ConnectionStatusPopup(game)).showEffectIdleMaxTimeLobby();
}

const withSkin = (UseSkin: number) =>
  inGame((game) => {
    // The lobby has already been shown once with the former skin, so the game and the lobby are
    // shown again after the change. The spread keeps the other skin settings.
    PreLoaderConfig.TLSkin = { ...PreLoaderConfig.TLSkin, UseSkin };
    game.showGame();
    game.showLobby();
  });

const notices = {
  Confirm: 'showPopupNotifyWithBtnConfirm',
  NapGold: 'showPopupNotifyNapGold',
  Agree: 'showPopupNotifyWithBtnAgree',
  AlwaysNo: 'showPopupNotifyWithBtnAgreeAndDisagreeAndAlwayDisagree',
  CloseBox: 'showPopupNotifyWithBtnCloseBox',
  CannotClose: 'showPopupNotifyCannotClose',
} as const;

export const tienLen: Entries = {
  ...Object.fromEntries(
    Object.entries(notices).map(([name, variant]) => [
      `TienLenNotify${name}`,
      inGame(({ popupController }) => {
        popupController.showPopupNotify(NOTICE);
        // variant is one of the literal names in notices, so a misspelt method fails the type
        // check. It runs on the popup after the plain notice has been shown.
        popupController.popupNotify[variant](NOTICE);
      }),
    ]),
  ),
  ConnectionStatusPopup: inGame(showIdle),
  TienLenItemPicker: inGame(showTourPicker),
  TienLenRequestController: inGame(showRequests),
  TienLenSkinVendral: withSkin(1),
  TienLenSkinTavix: withSkin(3),
};
