/*
 * Plays the same set of table games twice, once with a mouse in a page that can fill the screen
 * and once as on a phone. Each record maps a name to a visit, and the loop after it turns every
 * entry into a test whose name also goes into the name of its text file. The step texts are read
 * by playSteps, where `over:` moves the mouse and `hold:` rests a finger.
 */
import { onTestFinished, vi } from 'vitest';
import { AppInfo } from '../../src/core/AppInfo.ts';
import { GameId } from '../../src/net/protocol/gameIds.ts';
import { stage } from '../../src/ui/stage.ts';
import { playAtTable } from './playAtTable.ts';
import type { TableVisit } from './playAtTable.ts';
import { tableSubjects } from './subjects.ts';
import { visitTest } from './visitTest.ts';

/**
 * A visit with its own `before` does not get the calm betting orders of playAtTable, so these
 * tables run at the pace given here.
 */
const quickHands = [{ do: 'tienLenPace', start: 1, pause: 3, think: 0.5, quiet: true }];

/** What lies under the mouse answers to it, and the page can be as large as the screen. */
const withMouse: Record<string, TableVisit> = {
  xocdia: {
    game: GameId.XOC_DIA,
    steps: [
      'btnConfirmChoiceBet over:boxId1 over:boxId2 boxId2 over:boxId6 over:boxId2 over:BetCoin3',
      'btnMenu over:btnHistory over:btnZoom btnZoom btnZoom over:btnUserList',
    ],
  },
  taixiu: {
    game: GameId.TAI_XIU,
    steps: [
      'btnConfirmChoiceBet over:cuoc_49 over:cuoc_51 cuoc_51 over:cuoc_30 over:cuoc_51 over:cuoc_7 over:txtOnline',
      { result: 'threeFaces' },
      { order: 'close' },
      8,
      'over:cuoc_49 over:cuoc_51 btnMenu over:btnHistory over:btnStatistics btnZoom btnZoom',
    ],
  },
  doanso: {
    game: GameId.DOAN_SO,
    steps: [
      'over:boxId12 over:boxId13 boxId13 over:boxId12 over:btnKind2 over:btnKind6 btnKind3 over:boxId7 boxId7 over:boxMoreId8',
      'boxMoreId8 over:boxId7 over:btnReBet btnMenu over:btnTutorial btnZoom btnZoom',
    ],
  },
  baucua: {
    game: GameId.BAU_CUA,
    steps: [
      'betRange1 over:itemBet1 over:itemBet25 itemBet25 over:itemBet6 over:itemBet25 over:BetCoin3',
      'btnMenu over:btnHistory over:btnVolume btnZoom btnMenu btnZoom over:btnReBet',
    ],
  },
  baccarat: {
    game: GameId.BACCARAT,
    steps: [
      'btnChooseRate tipsBtnNext tipsBtnNext tipsBtnNext tipsBtnBack tipsBtnNext tipsBtnNext tipsBtnNext btnCloseTips',
      'over:player over:banker banker over:tie over:banker over:playerPair btnZoom btnZoom',
    ],
  },
  tienlen: {
    game: GameId.TIEN_LEN_KHMER_NODE,
    before: quickHands,
    steps: [
      'btnZoom btnZoom',
      { result: 'lose5' },
      'table101',
      8,
      12,
      'over:card44 over:card43 over:btnHistory card44 over:card44 over:btnHistory',
      'User1001 over:chat51 over:chat52 over:btnCloseEmoticons chat52',
      4,
    ],
  },
};

/** The page's part in a browser's full screen. */
function allowFullScreen(): void {
  // Builds the function that enters or leaves full screen. The element is set before the event
  // goes out, because a listener for `fullscreenchange` can only read there which of the two
  // happened.
  const fill = (element: object | null) => (): void => {
    Object.assign(document, { fullscreenElement: element });
    document.dispatchEvent(new Event('fullscreenchange'));
  };
  // Any object counts as being in full screen and null as having left it, so `{}` is enough here.
  const documentElement = { style: {}, requestFullscreen: fill({}) };
  Object.assign(document, { documentElement, exitFullscreen: fill(null) });
  // Does nothing in these tests, so the scale stays as it is when the page goes to full screen and
  // back.
  vi.spyOn(AppInfo, 'scaleToScreen').mockReturnValue();
}

for (const [name, visit] of Object.entries(withMouse)) {
  visitTest(`${name} with a mouse`, `${name}-mouse.txt`, tableSubjects, () =>
    playAtTable(visit, { prepare: allowFullScreen }),
  );
}

/** Phones have buttons elsewhere, and boards of their own. */
const onPhone: Record<string, TableVisit> = {
  xocdia: {
    game: GameId.XOC_DIA,
    steps: [
      'btnConfirmChoiceBet BetCoin2 boxId1 boxId4 btnControlChat btnControlChat btnMenu btnHistory btnClose',
      { result: 'fourRed' },
      { order: 'close' },
      12,
    ],
  },
  taixiu: {
    game: GameId.TAI_XIU,
    steps: [
      'btnConfirmChoiceBet BetCoin2 cuoc_49 cuoc_30 btnControlChat btnControlChat btnMenu btnHistory btnClose',
      { result: 'threeFaces' },
      { order: 'close' },
      14,
    ],
  },
  doanso: {
    game: GameId.DOAN_SO,
    steps: [
      'boxId12 boxMoreId8 hold:btnKind2 hold:btnKind6 btnKind3 boxId7 boxId8 btnControlChat btnControlChat btnMenu btnTutorial',
      { result: 'short' },
      { order: 'close' },
      20,
    ],
  },
  baucua: {
    game: GameId.BAU_CUA,
    steps: [
      'betRange1 BetCoin2 itemBet1 itemBet25 btnHistoryPanel btnHistoryPanel btnEmotion btnEmotion',
      { result: 'double' },
      { order: 'close' },
      14,
    ],
  },
  baccarat: {
    game: GameId.BACCARAT,
    steps: [
      'btnChooseRate tipsBtnNext tipsBtnNext tipsBtnNext tipsBtnBack tipsBtnNext tipsBtnNext tipsBtnNext btnCloseTips',
      'betChip2 player player tie bankerPair hold:player hold:tie',
      { friend: [3000, 2] },
      'btnRoadMap btnCardHistory btnRoadMap btnUsersOnline btnClose',
      { result: 'bothThird' },
      { order: 'close' },
      18,
    ],
  },
  tienlen: {
    game: GameId.TIEN_LEN_KHMER_NODE,
    before: quickHands,
    steps: ['btnVolume', { result: 'quickWin' }, 'table101', 8, 'card44 btnPlay', 10],
  },
};

for (const [name, visit] of Object.entries(onPhone)) {
  visitTest(`${name} on a phone`, `${name}-phone.txt`, tableSubjects, async () => {
    // Set before the lobby and the game are opened, so that both are built for a phone. The stage
    // is shared by the tests of this module, so the flag may be on only while a phone test runs.
    stage.isMobilePage = true;
    // Runs after a failed test too. Without it, a test that follows would find the flag still on.
    onTestFinished(() => void (stage.isMobilePage = false));
    // Only the platform is given, which is why the cast is needed.
    return playAtTable(visit, { services: { device: { platform: 'Android' } as never } });
  });
}
