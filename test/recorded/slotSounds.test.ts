import { games } from '../../sandbox/games/index.ts';
import { slotEntrances, slotNames } from '../everyGame.ts';
import { SlotVisit } from './SlotVisit.ts';
import { visitTest } from './visitTest.ts';

/** Bonus games that come within free spins. */
const INSIDE: Record<string, string> = {
  candy: 'bonus',
  diamond: 'hearts',
  indian: 'collect',
  super777: 'bonus',
  v88: 'bonus',
};

for (const name of slotNames) {
  visitTest(`${name}: music and sounds follow the game`, `${name}-sounds.txt`, {}, async () => {
    const visit = await SlotVisit.inLobby();
    visit.hearsOnly = true;
    await visit.open(games.find((game) => game.name === name)!.server!.id, 1_000_000_000);
    const entrance = slotEntrances[name];
    if (entrance) await visit.tap(entrance, 3);

    visit.order('big win');
    await visit.tap('btnSpin');
    for (let second = 0; second < 20 && !visit.bench.sees('overlay'); second++) await visit.watch(1);
    // Somebody who doesn't wait for its end.
    await visit.tap('overlay', 8);

    for (const result of [
      name === 'mono' ? 'wheel free spins' : 'free spins',
      'small win',
      INSIDE[name] ?? 'big win',
      ...Array<string>(30).fill('no win'),
    ])
      visit.order(result);
    await visit.tap('btnSpin');
    await visit.playOn();
    await visit.tap('btnHome', 2);
    return visit;
  });
}
