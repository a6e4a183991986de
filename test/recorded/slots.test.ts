import { test } from 'vitest';
import type { SlotRules } from '../../sandbox/gameServer/slots/SlotRules.ts';
import { SlotVisit } from './SlotVisit.ts';

const slotRules = import.meta.glob<{ rules: SlotRules }>('../../sandbox/games/*/rules.ts');

/** The buttons that lead from a waiting room to the reels. */
const entrances: Record<string, string> = {
  luckydragons: 'btnPlay',
  thantai: 'btnPlay',
  dedozir: 'btnPlay',
  v88: 'machine0',
};

const names = [
  'candy',
  'dedozir',
  'diamond',
  'goldenfang',
  'indian',
  'luckydragons',
  'mono',
  'super777',
  'thantai',
  'v88',
];

test.each(names)('%s is played as recorded', async (name) => {
  const { rules } = await slotRules[`../../sandbox/games/${name}/rules.ts`]!();
  const visit = await SlotVisit.inLobby();
  await visit.open(rules.gameId, 1_000_000_000);
  const entrance = entrances[name];
  if (entrance) await visit.taps(entrance);
  await visit.spin('no win', 'small win', 'medium win', 'big win');
  await visit.tapEverything();
  await visit.spin('jackpot');
  await visit.end(`${name}.txt`);
});
