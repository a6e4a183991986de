import { GameId } from '../../src/net/protocol/gameIds.ts';
import { SlotVisit } from './SlotVisit.ts';
import { slotSubjects } from './subjects.ts';
import { visitTest } from './visitTest.ts';

/** With what leads from a waiting room to the reels. */
const slots: Record<string, [id: number, entrance?: string]> = {
  candy: [GameId.CANDY],
  dedozir: [GameId.DED_OZIR, 'btnPlay'],
  diamond: [GameId.DIAMOND],
  goldenfang: [GameId.GOLDEN_FANG],
  indian: [GameId.INDIAN],
  luckydragons: [GameId.LUCKY_DRAGONS, 'btnPlay'],
  mono: [GameId.MONO],
  super777: [GameId.SUPER_777],
  thantai: [GameId.THAN_TAI, 'btnPlay'],
  v88: [GameId.V88, 'machine0'],
};

/** What changes without the mouse. */
const RESTLESS =
  /scroll|UserOnline|CompoTop: "|txtTotalCoinGold|EffectBackground|btnSpin: BtnSpin1|miniGameMenu|^master/i;

for (const [name, [id, entrance]] of Object.entries(slots)) {
  visitTest(`${name} with a mouse`, `${name}-mouse.txt`, slotSubjects, async () => {
    const visit = await SlotVisit.inLobby();
    await visit.open(id, 1_000_000_000, false);
    visit.isExact = true;
    visit.noise = RESTLESS;
    await visit.waitUntil(30);
    await visit.startHere();
    if (entrance) {
      await visit.pointAtEverything();
      await visit.tapAll(entrance);
    }
    await visit.pointAtEverything();
    return visit;
  });
}
