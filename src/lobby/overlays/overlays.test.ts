/*
 * Checks the overlays together on a stage that is built anew for each test, with `after` letting
 * seconds pass. The tests show toasts, notices, rewards and banners, then compare what is visible,
 * queued or called back at chosen moments. Many of the waits end just before or after a change, so
 * they depend on the durations in the overlays' code and have to be adjusted with them.
 */
import { Container, EventBoundary, updateRenderGroupTransforms } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { shownTexts } from '../../../test/benchParts.ts';
import { after, createStage } from '../../../test/overlayStage.ts';
import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type { GameCoins } from '../../core/money.ts';
import type { SeatPort } from '../../core/ports/games.ts';
import type { GlobalCompoController } from './GlobalCompoController.ts';
import { keepClear } from '../../ui/widgets/keepClear.ts';

let stage: ReturnType<typeof createStage>;
beforeEach(() => void (stage = createStage()));

test('toasts stack by their heights, leave in their order and close up', () => {
  const { compoToast } = stage.overlays;
  compoToast.addMessage('A long text '.repeat(30));
  after(1);
  compoToast.addMessage('short');
  after(1);
  const [long, short] = compoToast.listMessage;
  // Toasts are placed by their middles, so neighbours stand half of both heights apart: plates of
  // 100 and 40 would be 70 apart.
  expect(short!.y - long!.y).toBeCloseTo((long!.plateHeight + short!.plateHeight) / 2, 0);
  // The long toast is now 3.5 s old and gone; the short one is 2.5 s old, still there and moved to
  // the first place.
  after(1.5);
  expect(compoToast.listMessage).toEqual([short]);
  expect(short!.y).toBe(0);
});

test('a count-down calls back once, and one that was replaced or cancelled never', () => {
  const { compoToast } = stage.overlays;
  const [first, second, third, now] = [vi.fn(), vi.fn(), vi.fn(), vi.fn()];
  compoToast.addToastMessageCountDown('Free spins in', 3, 's', first);
  // Replaced halfway: the first would have been due 3 s after the start, a moment that the waits
  // below pass.
  after(1.5);
  compoToast.addToastMessageCountDown('Bonus in', 2, 's', second);
  after(2.2);
  // A count of 2 hasn't called back after 2.2 s but has after 2.6 s, so the call comes a little
  // later than the bare count.
  expect(second).not.toHaveBeenCalled();
  after(0.4);
  expect([first, second].map((callback) => callback.mock.calls.length)).toEqual([0, 1]);
  compoToast.addToastMessageCountDown('Closes in', 1, 's', third);
  compoToast.cancelToastMessageCountDown();
  compoToast.addToastMessageCountDown('Closes in', 0, 's', now);
  after(3);
  expect([third, now].map((callback) => callback.mock.calls.length)).toEqual([0, 1]);
});

test("a new level doesn't take the place of a game's own count-down", () => {
  const { overlays } = stage;
  const startFreeSpins = vi.fn();
  overlays.compoToast.addToastMessageCountDown('Free spins in', 7, 's', startFreeSpins);
  overlays.showCompoLevelUpReward(5, 1000);
  // The game's count has about a second left, and the reward must not be seen beside it.
  after(6);
  expect(overlays.compoLevelUpReward!.visible).toBe(false);
  after(2);
  expect(startFreeSpins).toHaveBeenCalledOnce();
});

test.each([true, false])('notices over a game are seen only where the operator wants them (%s)', (isWanted) => {
  PreLoaderConfig.IsShowBroadCastInGame = isWanted;
  const bar = stage.overlays.compoNotifyGame;
  // Both ways of showing the bar are tried. The stage has to be off the lobby, where
  // `_onUpdateMess` shows the bar whatever the setting is.
  const seen = [() => bar.show({ message: 'Hello', repeat: 1, isGameMessage: true }), () => bar._onUpdateMess()];
  expect(seen.map((show) => (show(), bar.visible))).toEqual([isWanted, isWanted]);
});

test('each notice over a game runs once, in its turn', () => {
  const bar = stage.overlays.compoNotifyGame;
  AppInfo.GameInfo.messNotify = ['first', 'second', 'third'].map((message) => ({
    message,
    repeat: 0,
    isGameMessage: true,
  }));
  // The test starts just the first notice; the others have to follow through the bar's own
  // completion.
  bar.show(AppInfo.GameInfo.messNotify[0]!);
  const seen: (string | undefined)[] = [];
  for (let second = 0; second < 90; second++) {
    const now = bar.visible ? bar.currentMessageConfig?.message : undefined;
    // Notes changes only, so a notice that takes many seconds is listed once; the closing
    // `undefined` is the hidden bar.
    if (now !== seen.at(-1)) seen.push(now);
    after(1);
  }
  expect(seen).toEqual(['first', 'second', 'third', undefined]);
});

test('notices run one after the other, and the lobby shows what the game has left', () => {
  const { overlays, requests } = stage;
  const notice = (message: string, isGameMessage: boolean, repeat = 0) => ({ message, repeat, isGameMessage });
  AppInfo.GameInfo.messNotify = [notice('win', true, 1), notice('maintenance', false), notice('jackpot', true)];
  const bar = overlays.compoNotifyGame;
  bar.show(AppInfo.GameInfo.messNotify[0]!);
  // The repeated notice is still running, so leaving the game interrupts it.
  after(15);
  expect(bar.currentMessageConfig?.message).toBe('win');
  bar.hideMessageInGame();
  expect(bar.currentMessageConfig?.message).toBe('maintenance');
  overlays.hideNowNotifyGame();
  expect([bar.visible, AppInfo.GameInfo.messNotify]).toEqual([false, []]);
  // The notice is handed on although it was already running, because it stays queued until it has
  // finished.
  expect(requests).toEqual([['lobby notice', notice('maintenance', false)]]);
});

test.each<
  [string, (overlays: GlobalCompoController, time: number) => void, (overlays: GlobalCompoController) => boolean]
>([
  [
    "a level's reward",
    (overlays, time) => overlays.showCompoLevelUpReward(time, 1000 as GameCoins),
    ({ compoLevelUpReward }) => compoLevelUpReward!.visible,
  ],
  [
    'a new level',
    (overlays, time) => overlays.showLevelUp({ Level: time }, true),
    ({ groupReward }) => groupReward.visible,
  ],
  [
    'an achievement',
    (overlays, time) => overlays.compoNotiAchievement.showItem({ title: 'Dara', detail: `${time} sharks` }),
    ({ compoNotiAchievement }) => compoNotiAchievement.children.some(({ visible }) => visible),
  ],
])('%s that follows another stays as long as the first one', (_name, show, isShown) => {
  const { overlays } = stage;
  // Counts in steps of 0.1 s; the limit of 30 s ends the loop for an overlay that doesn't close.
  const secondsShown = (): number => {
    let seconds = 0;
    for (; isShown(overlays) && seconds < 30; seconds += 0.1) after(0.1);
    return seconds;
  };
  show(overlays, 1);
  const whole = secondsShown();
  expect(whole).toBeGreaterThan(1);
  after(1);
  show(overlays, 2);
  // The third comes at 60 % of the second's time. A timer left from the second would close it
  // after the remaining 40 %: with 5 s in all, after 2 s.
  after(0.6 * whole);
  show(overlays, 3);
  expect(secondsShown()).toBeCloseTo(whole, 0);
});

test('a long achievement stays on its card', () => {
  const { compoNotiAchievement } = stage.overlays;
  compoNotiAchievement.showItem({ title: 'Sokha', detail: 'caught the golden shark of the deepest sea '.repeat(3) });
  const [panel, ...parts] = compoNotiAchievement.children[0]!.children;
  const bottom = (part: Container): number => part.y + part.height;
  // The first child is the card; the lowest edge among the other parts has to stay above the
  // card's.
  expect(Math.max(...parts.map(bottom))).toBeLessThan(bottom(panel!));
});

test('the new level follows when the rewards were taken, and closes with a tap', () => {
  const { groupReward } = stage.overlays;
  const isShown = (name: string): boolean => groupReward.getChildByLabel(name, true)!.visible;
  groupReward.showReward([{ Type: 0, Value: 500 }], 4);
  after(0.2);
  // A tap while the display opens isn't meant for it.
  groupReward.hide();
  after(1);
  expect([isShown('RewardEffect'), groupReward.visible]).toEqual([true, true]);
  groupReward.hide();
  // Closing takes 0.5 s and opening the level another 0.5 s, so after 1.2 s the display accepts
  // the next tap.
  after(1.2);
  expect([isShown('RewardEffect'), isShown('LevelUpEffect')]).toEqual([false, true]);
  groupReward.hide();
  after(1);
  expect(groupReward.visible).toBe(false);
});

test('a new level closes by itself, even after a tap that came while it opened', () => {
  const { overlays } = stage;
  overlays.showLevelUp({ Level: 3 }, true);
  after(0.2);
  overlays.groupReward.hide();
  // The timer fires 2 s after the opening and closing takes 0.5 s; by the end of this wait 2.7 s
  // have passed.
  after(2.5);
  expect(overlays.groupReward.visible).toBe(false);
});

test('a tap on the new level or on a reward closes them like one beside them', () => {
  const { overlays, preLoader } = stage;
  const screen = new Container({ eventMode: 'static', children: [preLoader.layerPopupOther] });
  overlays.showLevelUp({ Level: 3, Data: [{ Type: 0, Value: 500 }] });
  after(1);
  screen.enableRenderGroup();
  // Nothing is rendered here, so the positions that the hit test reads are brought up to date by
  // hand.
  updateRenderGroupTransforms(screen.renderGroup, true);
  const touched = ['LevelUpEffect', 'rewardItem'].map((name) => {
    const { x, y, width, height } = overlays.groupReward.getChildByLabel(name, true)!.getBounds();
    return new EventBoundary(screen).hitTest(x + width / 2, y + height / 2)?.label;
  });
  expect(touched).toEqual(['overlay', 'overlay']);
});

test.each([
  ['isLobby', 1],
  ['isSlotGame', 0],
])('when the rewards close on the screen %s, the lobby asks %i times for its news', (screen, times) => {
  stage.screen.current = screen;
  const refresh = vi.spyOn(stage.preLoader.screenController.lobbyScreen, 'refreshUserInfo');
  stage.overlays.showLevelUp({ Level: 3 }, true);
  after(4);
  expect(refresh).toHaveBeenCalledTimes(times);
});

test('a banner flies to the seat, and may be used again before it has arrived', () => {
  // Its coins set off at different moments.
  let thrown = 0;
  // Four calls in a row give 0.2 and the next four 0.8. A coin waits `1 + Math.random()` before
  // its flight, thus 1.2 or 1.8 s.
  vi.spyOn(Math, 'random').mockImplementation(() => (thrown++ % 8 < 4 ? 0.2 : 0.8));
  const { overlays, preLoader } = stage;
  const lblCoin = preLoader.layerComponent.addChild(new Container({ x: 310, y: 700 }));
  // `curveToSeat` reads nothing of a seat but these two fields.
  const seat = Object.assign(new Container(), { basePosition: 0, lblCoin }) as unknown as SeatPort;
  AppInfo.gameMovie = { displayController: { getUserSeatByUserID: () => seat } } as never;
  const [first, second] = [vi.fn(), vi.fn()];
  const banner = overlays.getCompoLevel();
  banner.show(7, 3, 500, 0, first);
  expect(overlays.getCompoLevel()).not.toBe(banner);
  after(5.45);
  // The banner is free again, yet its callback is still due because coins are in the air.
  expect([banner.tweening, first.mock.calls.length]).toEqual([false, 0]);
  banner.show(8, 9, 700, 0, second);
  // Using the banner again calls the first callback at once instead of waiting for the last coins.
  expect(first).toHaveBeenCalledOnce();
  expect(shownTexts(banner)).toEqual(expect.arrayContaining(['9', '700']));
  // The last coins of the first level land.
  after(1);
  expect(banner.tweening).toBe(true);
  after(5.6);
  expect(second).toHaveBeenCalledOnce();
  expect(banner.getArrBezierByBaseStation(seat)[1]).toEqual({ x: 310, y: 700 });
  expect(preLoader.layerPopup.children.filter(({ visible }) => visible)).toEqual([]);
});

test('an open popup stays readable: a level-up waits, and messages come above it', () => {
  const { overlays, preLoader } = stage;
  const popup = keepClear(new Container());
  new Container().addChild(preLoader.layerComponent, preLoader.layerPopup, popup);
  const banner = overlays.getCompoLevel();
  banner.show(8, 9, 500);
  const message = overlays.compoToast.addMessage('Thida threw a brick at you!');
  after(1);
  // The banner is held back, not dropped: it appears after the popup is destroyed.
  expect([banner.visible, message.getGlobalPosition().y]).toEqual([false, 38]);
  popup.destroy();
  after(5);
  expect(banner.visible).toBe(true);
  expect(overlays.compoToast.addMessage('Auto spin is on').getGlobalPosition().y).toBeGreaterThan(400);
});

test("what a game has told goes with it, and the player's rewards stay", () => {
  const { overlays, preLoader } = stage;
  overlays.compoToast.addMessage('Auto spin is on');
  overlays.compoToast.addToastMessageCountDown('Free spins in', 5, 's');
  overlays.getCompoLevel().show(-1, 3, 500);
  overlays.showCompoLevelUpReward(2, 5);
  overlays.showEffectWaitingReconnect();
  after(2.6);
  overlays.showLevelUp({ Level: 3 }, true);
  overlays.leaveGame();
  overlays.destroyCompoInMiniGame();
  const { layerComponent, layerPopupOther, layerPopup, layerDisconnect } = preLoader;
  // Collects the visible leaves that have something to draw; a hidden parent hides its whole
  // branch, and an empty container counts as nothing.
  const seen = (node: Container): Container[] =>
    node.visible ? (node.children.length ? node.children.flatMap(seen) : node.renderPipeId ? [node] : []) : [];
  expect([layerComponent, layerPopup, layerDisconnect].flatMap(seen)).toEqual([]);
  expect(seen(layerPopupOther)).not.toEqual([]);
  // The banner that was in use is free again, so the first of the list is handed out.
  expect(overlays.getCompoLevel()).toBe(overlays.listCompoLevel[0]);
  overlays.compoToast.addMessage('Welcome back');
  after(4);
  expect([overlays.compoToast.listMessage, seen(layerPopupOther)]).toEqual([[], []]);
});
