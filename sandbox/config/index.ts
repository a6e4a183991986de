import type { ConfigPart } from './ConfigPart.ts';
import { fishGameConfig } from '../fish/config/index.ts';
import { chatConfig } from './chat.ts';
import { fishConfig } from './fish.ts';
import { gameOverlaysConfig } from './gameOverlays.ts';
import { gamesConfig } from './games.ts';
import { goldenFangConfig } from './goldenFang.ts';
import { lobbyConfig } from './lobby.ts';
import { luckyDragonsConfig } from './luckyDragons.ts';
import { miniConfig } from './mini.ts';
import { overlaysConfig } from './overlays.ts';
import { popupsConfig } from './popups.ts';
import { startConfig } from './start.ts';
import { textsConfig } from './texts.ts';
import { thanTaiConfig } from './thanTai.ts';

/** The app's configuration, merged in this order. Each area adds its own part. */
export const preLoaderConfigParts: ConfigPart[] = [
  startConfig,
  lobbyConfig,
  fishConfig,
  fishGameConfig,
  gamesConfig,
  luckyDragonsConfig,
  goldenFangConfig,
  thanTaiConfig,
  popupsConfig,
  overlaysConfig,
  chatConfig,
  gameOverlaysConfig,
  textsConfig,
];

/** The mini games' configuration. */
export const miniConfigParts: ConfigPart[] = [miniConfig];
