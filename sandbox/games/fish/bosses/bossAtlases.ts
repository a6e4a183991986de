import { atlasFiles } from '../config/atlases.ts';
import { words } from '../../../words.ts';

const MEDUSA_VIEWS = words(`
  LeftSwim RightSwim LeftAttack RightAttack TopLeftFrezze TopRightFrezze BotRightFrezze Die
`);

/** The pictures of the bosses that have a room of their own. Only that room loads them: together they take 60 MB. */
export const bossAtlases = {
  RoomMedusa: atlasFiles(...MEDUSA_VIEWS.map((view) => `AtlasBossMedusa${view}`)),
  RoomCentaur: atlasFiles('AtlasBossCentaur'),
  RoomLifeOfPi: atlasFiles('AtlasBossSevenSeaFish103', 'AtlasBossSevenSeaFish104'),
  RoomCerberus: atlasFiles('AtlasBossSevenSeaFish105'),
};
