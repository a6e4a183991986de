import type { ConfigPart } from '../../../config/ConfigPart.ts';
import { mergeConfig } from '../../../config/ConfigPart.ts';
import { atlases, sounds } from './atlases.ts';
import { formationConfig } from './formations.ts';
import { bossConfig } from './bosses.ts';
import { catchConfig } from './catches.ts';
import { gunConfig } from './guns.ts';
import { fishRoomConfig } from './room.ts';
import { sideGameConfig } from './sideGames.ts';
import { statisticsConfig } from './statistics.ts';

const none = { ResourceInfo: { Atlas: [], Spine: [] } };

const base: ConfigPart = {
  FolderResourcesApp: 'fish',
  FolderResourcesExternal: 'fish',
  ResourceGeneralExternal: none,
  ResourceGeneralRoom: none,
  ResourceGeneralInGame: none,
  ResourceGeneralRoomBoss: none,
  ResourceGameApp: { Font: [], Sounds: [] },
  ResourceGeneral: { BitmapFonts: ['CoinWinOwner.fnt', 'CoinWinOther.fnt'] },
  ...fishRoomConfig,
};

const pictures = atlases(`
  AtlasFish AtlasFishFrozen AtlasFishStone AtlasGun AtlasGun0 AtlasGun1 AtlasGun2 AtlasGun3 AtlasGun4
  AtlasBulletExplode AtlasBackgroundBanCa AtlasWaves AtlasBaseStation AtlasBackgroundBrisaNoel AtlasEffectsInGame
`);

const cues = sounds('SungBan', 'DoiSung', 'TrungCa', 'BanTrungCaThuong', 'BanTrungCaLon', 'CoinWin1', 'CoinBayVe1');

/** How the fish game plays and what it loads. Each area adds its own part. */
const parts: ConfigPart[] = [
  base,
  pictures,
  cues,
  catchConfig,
  statisticsConfig,
  formationConfig,
  bossConfig,
  gunConfig,
  sideGameConfig,
];

export const fishGameConfig: ConfigPart = (servers) => mergeConfig(parts, servers);
