import { atlasOf, dieFramesOf } from '../../fishFrames.ts';
import type { Boss } from '../Boss.ts';
import type { BossRecord } from '../BossRecord.ts';
import type { Step } from '../RouteRunner.ts';
import { Festivity } from './Festivity.ts';
import type { Herald } from './HeraldLight.ts';

interface GiftBoss extends Pick<BossRecord, 'heading' | 'music'> {
  herald(): Herald;
  route(boss: Boss): Step[];
}

/** What the bosses that bring presents share. Without death frames they die like fish. */
export const MapBoss = (type: number, own: GiftBoss): BossRecord => ({
  atlas: atlasOf(type),
  speed: 0.5,
  heading: own.heading,
  music: own.music,
  isBossMap: true,
  play(boss) {
    const festivity = new Festivity(boss, own.herald());
    const dieFrames = dieFramesOf(type);
    return {
      route() {
        festivity.begin();
        return own.route(boss);
      },
      onHit: () => festivity.onHit(),
      die: dieFrames && ((gone) => boss.playOnce(dieFrames, gone)),
      end: () => festivity.end(),
    };
  },
});
