import { GameId } from '../../src/net/protocol/gameIds.ts';
import { calm, playAtTable } from './playAtTable.ts';
import type { Step } from './playSteps.ts';
import { tableSubjects } from './subjects.ts';
import { visitTest } from './visitTest.ts';

const crowd: Step = { order: ['crowd', { size: 24 }] };

/** Long lists, and a round that ends when its time is up. */
const visits: Record<string, { game: number; begin: string; lists: Step[]; bets: string }> = {
  xocdia: {
    game: GameId.XOC_DIA,
    begin: 'btnConfirmChoiceBet',
    lists: ['btnUserList', { drag: ['popupListUser', 0, -200] }, 'btnClose'],
    bets: 'boxId1 boxId4',
  },
  taixiu: {
    game: GameId.TAI_XIU,
    begin: 'btnConfirmChoiceBet',
    lists: ['buttonUserInBoard', { drag: ['popupUsersInBoardTaiXiu', 0, -200] }, 'btnClose'],
    bets: 'cuoc_49 cuoc_51',
  },
  doanso: {
    game: GameId.DOAN_SO,
    begin: 'btnUserList btnClose',
    lists: ['btnUserList', { drag: ['popupListUser', 0, -200] }, 'btnClose'],
    bets: 'boxId12 boxId13',
  },
  baucua: { game: GameId.BAU_CUA, begin: 'betRange1', lists: [], bets: 'itemBet1 itemBet2' },
  baccarat: {
    game: GameId.BACCARAT,
    begin: 'btnChooseRate btnCloseTips agree',
    lists: ['btnUsersOnline', { drag: ['UserOnline', 0, -200] }, 'btnClose'],
    bets: 'player tie',
  },
};

for (const [name, { game, begin, lists, bets }] of Object.entries(visits)) {
  const before = [...calm(game), { do: 'betting', game, order: 'history', count: 40 }];
  const byTheClock: Step[] = [
    begin,
    crowd,
    ...lists,
    { order: 'quiet' },
    { order: 'next' },
    bets,
    { order: ['hold', { on: false }] },
    58,
  ];
  visitTest(`${name}: long lists, and a round by the clock`, `${name}-busy.txt`, tableSubjects, () =>
    playAtTable({ game, before, steps: byTheClock }),
  );

  const cutShort = [3, 6, 9, 12].flatMap((seconds): Step[] => [
    bets,
    { friend: [2000, 2] },
    { order: 'close' },
    seconds,
    { order: 'next' },
    3,
  ]);
  visitTest(`${name}: a round that begins early takes the last result away`, `${name}-early.txt`, tableSubjects, () =>
    playAtTable({ game, steps: [begin, ...cutShort] }),
  );

  const hasChat = name === 'xocdia' || name === 'taixiu' || name === 'doanso';
  const withFriend: Step[] = [
    begin,
    { friend: [2000, 2] },
    bets,
    { shows: '5' },
    5,
    { picture: '/content/avatar/2.webp' },
    2,
    ...(hasChat ? [{ says: 'Good evening' }, 'btnControlChat', { says: 'Good luck' }, 'btnControlChat'] : []),
    { order: 'close' },
    { friendLeaves: true },
    20,
    { order: 'next' },
    3,
    { friend: [1000, 3] },
    3,
    { shows: '3' },
    { friendLeaves: true },
    // Takes the same seat.
    { friend: [500, 3] },
    3,
    // Nobody hears that stakes go back to others.
    ...(name === 'baccarat' ? [] : [{ order: 'cancel' }, 3]),
    { friendLeaves: true },
    3,
  ];
  visitTest(
    `${name}: another player comes, bets, shows emotions and goes, and I change my picture`,
    `${name}-friend.txt`,
    tableSubjects,
    () => playAtTable({ game, steps: withFriend }),
  );

  // Its bank is always the house.
  if (name === 'baccarat') continue;
  const inPlayersRoom: Step[] = [
    begin,
    bets,
    { order: 'close' },
    20,
    { order: 'changeBanker' },
    { order: 'next' },
    3,
    bets,
    { order: 'bankerLeaves' },
    2,
    { order: 'close' },
    20,
    { order: 'next' },
    3,
  ];
  visitTest(`${name}: another player is the banker`, `${name}-banker.txt`, tableSubjects, () =>
    playAtTable({
      game,
      before: [...calm(game), { do: 'betting', game, order: 'room', kind: 'other' }],
      steps: inPlayersRoom,
    }),
  );
}
