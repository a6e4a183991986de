import { GameId } from '../../src/net/protocol/gameIds.ts';
import { Animations } from './Animations.ts';
import { SlotVisit } from './SlotVisit.ts';
import { slotSubjects } from './subjects.ts';
import { visitTest } from './visitTest.ts';

interface Visit {
  id: number;
  /** What leads from a waiting room to the reels. */
  entrance?: string;
  /** Results in which other symbols stand out than in a large win. */
  wins: unknown[];
  /** What the game's server keeps for later, by topic. */
  kept?: Record<string, unknown[]>;
  /** The second player's results, each with those of the free spins that it brings. */
  features: unknown[][];
}

const losses = (count: number): string[] => Array<string>(count).fill('no win');

const visits: Record<string, Visit> = {
  candy: {
    id: GameId.CANDY,
    wins: ['chain', 'bomb in a line', 'bomb and stripe', 'two bombs'],
    kept: { run: [2] },
    features: [['bonus and free spins', 'no win', 'small win', 'no win', 'small win', 'no win']],
  },
  dedozir: {
    id: GameId.DED_OZIR,
    entrance: 'btnPlay',
    wins: ['hero six', 'two luck'],
    features: [['gift and free spins', 'one hero', 'last free spin', 'wild heroes']],
  },
  diamond: {
    id: GameId.DIAMOND,
    wins: ['part wild'],
    kept: { turn: ['new heart', 'no heart', 'no heart', 'no heart'], run: [2] },
    features: [['hearts'], ['free spins', 'wild reel', 'no win']],
  },
  goldenfang: {
    id: GameId.GOLDEN_FANG,
    wins: ['every kind', 'two luck'],
    features: [['free spins', 'late dragons', 'last free spin', 'late dragons', 'small win']],
  },
  indian: {
    id: GameId.INDIAN,
    wins: ['two wins'],
    features: [['bonus and free spins', 'extra spins', 'last free spin', 'no win']],
  },
  luckydragons: {
    id: GameId.LUCKY_DRAGONS,
    entrance: 'btnPlay',
    wins: ['medium win'],
    kept: { meter: [[99, 1000]], coins: [[2, 1, 2, 3, 2, 4, 5, 1, 1, 3, 3, 4, 4, 5, 5]] },
    features: [[['4,9,9,10', '4,2,10,9', '4,2,10,11', '9,2,11,12', '9,10,11,12'], 'small win', ...losses(12)]],
  },
  mono: {
    id: GameId.MONO,
    wins: ['big symbols'],
    kept: { run: [2], hand: [1, 'collect'], extra: [1] },
    features: [['wheel money'], ['wheel hands'], ['wheel free spins', 'extra reel', 'no win', 'no win']],
  },
  super777: {
    id: GameId.SUPER_777,
    wins: ['two lines', 'big ship'],
    kept: { gems: [[5, 10, 5, 15, 5, 10, 10, 15, 15, 30, 30, 30]] },
    features: [['bonus and free spins', 'last free spin', 'small win']],
  },
  thantai: {
    id: GameId.THAN_TAI,
    entrance: 'btnPlay',
    wins: ['medium win'],
    features: [['bonus and free spins', 'last free spin', 'small win']],
  },
  v88: {
    id: GameId.V88,
    entrance: 'machine0',
    wins: ['three wins', 'gongs'],
    kept: { hour: [true], coins: [[2, 1, 2, 3, 2, 4, 5, 1, 1, 3, 3, 4, 4, 5, 5]] },
    features: [['bonus and free spins', 'last free spin', 'small win']],
  },
};

/** The same, but the free spins win nothing. */
const withoutWins = ([feature, ...others]: unknown[]): unknown[] => [
  feature,
  ...others.map((result) => (result === 'last free spin' || result === 'extra reel' ? result : 'no win')),
];

for (const [name, { id, entrance, wins, kept = {}, features }] of Object.entries(visits)) {
  visitTest(name, `${name}.txt`, slotSubjects, async () => {
    const visit = await SlotVisit.inLobby({ config: { EnableMD5: true, IsShowTutorialInMini: true } });
    const animations = new Animations();
    await visit.open(id, 1_000_000_000);
    if (entrance) await visit.tapAll(entrance);
    for (const result of ['big win', ...wins]) await visit.spin(result);
    visit.leaveOutCells();
    await visit.tapEverything();
    await visit.spin('jackpot');
    await visit.playAutomatically();
    await visit.raiseBet();

    await visit.changePlayer(70_000_000);
    if (entrance) {
      await visit.step('look at the waiting room', () => {}, 15);
      // The room's dark edge begins the game, too.
      await visit.tapAll(entrance === 'btnPlay' ? 'overlay' : entrance);
    }
    const keep = (): void => {
      for (const [topic, orders] of Object.entries(kept)) for (const order of orders) visit.order(order, topic);
    };
    keep();
    for (const results of features) {
      await visit.spin(...results);
      await visit.lookAtReels();
    }
    keep();
    for (const results of features) await visit.leaveAlone(...withoutWins(results));
    await visit.hearNews();
    visit.write('all animations', animations.lines);
    return visit;
  });
}
