import { GameId } from '../../src/net/protocol/gameIds.ts';
import { playSteps } from './playSteps.ts';
import type { Step } from './playSteps.ts';
import { Recorder } from './Recorder.ts';
import { tableSubjects, ticketSubjects, wheelSubjects } from './subjects.ts';
import { visitTest } from './visitTest.ts';
import type { Subjects } from './visitTest.ts';

const WEALTH = 5_000_000_000;

type Order = { do: string } & Record<string, unknown>;

/** Nobody else plays, and betting ends when the test says so. */
const calm = (game: number): Order[] => ['quiet', 'hold'].map((order) => ({ do: 'betting', game, order }));

const has = (amount: number): Step => ({ control: { do: 'balance', userId: 1001, amount } });
/** Too little for any bet. */
const POOR = has(30_000);

/** A message that Tien Len's server sends by itself. */
const push = (what: string, values: object = {}): Step => ({ control: { do: 'tienLenPush', what, ...values } });

/** Each is played at a calm table unless it needs other orders. */
const visits: Record<string, { game: number; before?: Order[]; steps: Step[] }> = {
  xocdia: {
    game: GameId.XOC_DIA,
    steps: [
      'betRange3 betRange2 btnConfirmChoiceBet BetCoin3 boxId1 boxId1 BetCoin2 boxId4 BetCoin5 boxId6 boxId5',
      { friend: [3000, 2] },
      { friend: [500, 5] },
      { order: 'refuse' },
      'boxId2 btnClose btnUserList btnClose btnMenu btnVolume btnHistory btnClose menuOverlay txtMd5',
      { order: 'takeBack' },
      'BetCoin4 boxId3 BetCoin1 boxId2',
      { order: ['sellDoor', { door: 1 }] },
      5,
      'boxId1 btnClose boxId6',
      { result: 'fourRed' },
      { order: 'close' },
      12,
      { order: 'next' },
      'btnMenu btnVolumeOff menuOverlay BetCoin2 boxId3 boxId6 boxId2',
      { friend: [700, 3] },
      { offline: 2 },
      { order: 'lateSettlement' },
      { result: 'oneWhite' },
      { order: 'close' },
      14,
      'btnHistoryBet btnClose',
      { order: 'next' },
      'boxId4 boxId5',
      { friend: [600, 4] },
      { order: 'cancel' },
      4,
      { order: 'changeBanker' },
      { order: 'next' },
      2,
      'boxId1',
      { order: ['winCombo', { wins: 4, prize: 12_000 }] },
      5,
      { order: 'kings' },
      'btnClose',
      { order: 'bankerLeaves' },
      { result: 'fourWhite' },
      { order: 'close' },
      12,
      'btnControlChat btnControlChat boxId3',
      { control: { do: 'say', name: 'Sokha', text: 'Good evening' } },
      { order: ['crowd', { size: 9 }] },
      'btnUserList btnClose',
      { order: 'quiet' },
      { order: 'next' },
      'btnUserList',
      has(7_000_000),
      'btnClose BetCoin3 boxId3 btnClose BetCoin1 boxId3',
      POOR,
      'boxId3 btnClose btnHistoryBet btnClose btnMenu btnQuit',
    ],
  },
  taixiu: {
    game: GameId.TAI_XIU,
    steps: [
      'betRange3 btnConfirmChoiceBet BetCoin2 cuoc_49 cuoc_49 BetCoin3 cuoc_51 cuoc_30',
      { drag: ['cuoc_30', -300, 0] },
      'cuoc_356 BetCoin1 cuoc_123 btnCuocThem',
      { friend: [20_000, 48] },
      { friend: [30_000, 7] },
      { order: 'refuse' },
      'cuoc_22 btnClose buttonUserInBoard btnClose btnMenu btnHistory btnClose menuOverlay',
      { result: 'threeFaces' },
      { order: 'close' },
      14,
      { order: 'next' },
      'btnMenu btnStatistics btnClose menuOverlay BetCoin4 cuoc_48 cuoc_1 cuoc_50 cuoc_36',
      { friend: [10_000, 49] },
      { offline: 2 },
      { result: [1, 1, 1] },
      { order: 'close' },
      14,
      { order: 'next' },
      'btnMenu btnHistory btnClose menuOverlay BetCoin2 cuoc_52',
      { order: 'cancel' },
      4,
      { order: 'changeBanker' },
      { order: 'next' },
      'cuoc_7 cuoc_42 cuoc_36 cuoc_28',
      { result: 'pairAndSingle' },
      { order: 'close' },
      14,
      'btnMenu btnStatistics btnClose btnVolume menuOverlay',
      { order: 'next' },
      has(70_000_000),
      'BetCoin3 cuoc_47 btnClose BetCoin1 cuoc_47',
      POOR,
      'cuoc_47 btnClose buttonUserInBoard btnClose btnMenu btnQuit',
    ],
  },
  doanso: {
    game: GameId.DOAN_SO,
    steps: [
      'boxId12',
      { drag: ['boxId12', -232, 0] },
      { drag: ['boxId47', 0, -260] },
      'BetCoin3 btnKind2 boxId5 boxId42 btnKind3 boxId7 boxId8 boxId9 btnKind1 boxMoreId8 boxMoreId11',
      { friend: [3000, 8] },
      { order: 'refuse' },
      'boxId99 btnClose btnUserList btnClose btnBack btnFirst',
      { result: 'short' },
      { order: 'close' },
      20,
      { order: 'next' },
      'btnReBet btnHistoryBet btnClose btnMenu btnTutorial',
      { friend: [1000, 9] },
      { offline: 2 },
      4,
      { result: 'allMine' },
      { order: 'close' },
      30,
      { order: 'next' },
      'menuOverlay boxId3',
      { order: 'cancel' },
      4,
      { order: 'next' },
      'btnKind4 boxId17 boxId18 boxId19 boxId20 btnKind5 boxId3 btnKind6 boxId4 btnKind7 boxId55 boxMoreId9 boxMoreId10',
      { result: 'combo' },
      { order: 'close' },
      26,
      'btnHistoryBet btnClose',
      has(250_000),
      'btnKind1 boxId3 btnClose BetCoin1 btnKind2 boxId3 boxId4',
      POOR,
      'boxId3 btnClose btnMenu btnQuit',
    ],
  },
  baucua: {
    game: GameId.BAU_CUA,
    steps: [
      'betRange2 itemBet2 BetCoin3 itemBet25 itemBet25 btnReBet BetCoin2 itemBet6',
      { friend: [2000, 6] },
      { friend: [3000, 14] },
      { order: 'refuse' },
      'itemBet1 btnClose btnEmotion btnEmotion btnMenu btnVolume btnHistoryPanel btnHistoryPanel',
      { result: 'double' },
      { order: 'close' },
      16,
      { order: 'next' },
      'btnMenu btnVolumeOff btnMenu btnHistory btnClose itemBet3 itemBet35 itemBet5',
      { friend: [1000, 5] },
      { offline: 2 },
      4,
      { result: 'triple' },
      { order: 'close' },
      16,
      { order: 'next' },
      4,
      'itemBet4',
      { order: 'cancel' },
      4,
      { order: 'next' },
      4,
      'itemBet4 itemBet56 btnReBet',
      { result: 'combo' },
      { order: 'close' },
      17,
      { order: 'next' },
      3,
      has(7_000_000),
      'BetCoin3 itemBet3 btnClose BetCoin1 itemBet3 btnReBet',
      POOR,
      'itemBet3 btnClose btnReBet btnClose btnBack',
    ],
  },
  baccarat: {
    game: GameId.BACCARAT,
    steps: [
      'btnChooseRate btnCloseTips agree betChip3 player betChip2 tie playerPair',
      { friend: [3000, 2, { cmd: 1 }] },
      'btnRoadMap btnCardHistory btnOlder btnNewest btnExpansion btnCloseRoad btnRoadMap btnUsersOnline userRow btnCopy btnClose btnClose btnSound',
      { order: 'refuse' },
      'banker btnClose',
      { result: { player: [12, 16], banker: [36, 48] } },
      { order: 'close' },
      16,
      { order: 'next' },
      'btnSound betChip1 banker bankerPair',
      { offline: 2 },
      4,
      { result: 'bothThird' },
      { order: 'close' },
      18,
      { order: 'next' },
      // Long enough for each road to follow its own rule.
      { order: ['rounds', { text: 'BPPBBBPBPPBBPPPBPBBBPPBPBBBBPPPPBPB' }] },
      'btnRoadMap btnOlder btnOlder btnNewer btnCardHistory btnRoadMap tie btnHeaderBack BtnCancel',
      { result: 'tie' },
      { order: 'close' },
      16,
      { order: 'next' },
      'player',
      has(150_000_000),
      'betChip2 banker betChip1 banker btnRoadMap',
      POOR,
      'banker BtnCancel btnHeaderBack BtnAccept',
    ],
  },
  jackpot: {
    game: GameId.JACKPOT,
    before: [{ do: 'jackpotPlayer', tickets: 3, vip: 3 }],
    steps: [
      'btnTopUser topMonth btnClose btnGetJackpot btnClose plateMinor',
      4,
      { result: 'winWithSpins' },
      'coin0 btnAgree coin4 coin10',
      12,
      // My win is among the latest now.
      'btnClose btnTopUser',
      2,
      'topMonth',
      2,
      'topRecently btnClose btnBack',
      { enter: true },
      5,
      'plateGrand',
      4,
      { result: 'lose' },
      'coin3 btnAgree coin5 coin11',
      10,
      'btnBack',
    ],
  },
  luckyspin: {
    game: GameId.LUCKY_SPIN,
    before: [],
    steps: [
      'btnBuy1 btnDisagree btnBuy5 btnAgree btnShowRank topInMonth btnClose',
      { result: 6 },
      'ButtonSpinRotation',
      14,
      'popupNotifyWin btnShowHistory',
      2,
      { result: 'giftCode' },
      'ButtonSpinRotation',
      14,
      { result: 'miss' },
      // At once, while the last prize is still marked.
      'popupNotifyWin ButtonSpinRotation',
      10,
      'btnShowDepositInfo btnClose',
      { result: 'refuse' },
      'ButtonSpinRotation',
      6,
      'btnClose',
      { control: { do: 'wheelTurns', turns: 0 } },
      POOR,
      'ButtonSpinRotation btnClose btnBuy10 btnAgree btnClose btnShowRank btnClose',
      has(WEALTH),
      'btnBuy1 btnAgree ButtonSpinRotation btnShowHistory btnBuy5 btnDisagree btnLeaveGame',
    ],
  },
  tienlen: {
    game: GameId.TIEN_LEN_KHMER_NODE,
    before: [{ do: 'tienLenPace', start: 1, pause: 3, think: 0.5, quiet: true }],
    steps: [
      'btnTopJackpot btnClose btnVolume btnNewTable cbSolo time30 btnClose',
      push('broadcast', { text: 'Welcome tonight', repeat: 1 }),
      push('invite'),
      'btnClose',
      ...['quickWin', 'jackpotOther', 'levelUp', 'lose5', 'chop-fourKind-two'].map((result) => ({ result })),
      'table101',
      8,
      'card44 btnPlay',
      23,
      'card44 btnPlay',
      26,
      'btnHint btnDeselect btnHint btnPlay btnHistory btnCloseHistory seat1 btnTomato seat2 btnInfo btnClose',
      push('chat', { code: 151 }),
      'User1001 btnCloseEmoticons',
      { offline: 2 },
      6,
      'btnBackToLobby btnAgree',
      3,
    ],
  },
  tienlenTournament: {
    game: GameId.TIEN_LEN_KHMER_NODE,
    before: [{ do: 'tienLenPace', start: 1, pause: 3, think: 0.5, quiet: true }],
    steps: [
      push('invite'),
      6,
      // The second one replaces it, and has its own time.
      push('invite'),
      16,
      'btnNewTable cbSolo btnCreate btnPositionInvite',
      1,
      'btnInvite btnClose btnBackToLobby',
      3,
      { result: 'quickWin' },
      { control: { do: 'tienLenTour', join: 0, round: 3, pause: 6, ranks: [1] } },
      9,
      'card44 btnPlay',
      4,
      'btnRank btnClose',
      2,
    ],
  },
};

/** Of the games that are no tables. */
const subjects: Record<string, Subjects> = { jackpot: ticketSubjects, luckyspin: wheelSubjects };

for (const [name, { game, before = calm(game), steps }] of Object.entries(visits)) {
  visitTest(name, `${name}.txt`, subjects[name] ?? tableSubjects, async () => {
    const visit = await Recorder.inLobby();
    const { bench } = visit;
    bench.control({ do: 'balance', userId: bench.player, amount: WEALTH });
    for (const order of before) bench.control(order);
    // What is loaded for the first time takes longer, and animations begin later.
    await bench.openGame(game);
    bench.screens.showLobbyScreen();
    await visit.waitUntil(25);
    await bench.openGame(game);
    await visit.waitUntil(30);
    bench.network.said.length = 0;
    // It belongs to the shell, and comes and goes with each popup.
    visit.noise = /miniGameMenu|^master/;
    await visit.watch(2);
    await playSteps(visit, game, steps);
    return visit;
  });
}
