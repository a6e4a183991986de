import type { ConfigPart } from './ConfigPart.ts';
import { fishGameConfig } from '../games/fish/config/index.ts';
import { chatConfig } from './chat.ts';
import { fishConfig } from '../games/fish/config/lobby.ts';
import { gameOverlaysConfig } from './gameOverlays.ts';
import { gamesConfig } from './games.ts';
import { goldenFangConfig } from '../games/goldenfang/config.ts';
import { lobbyConfig } from './lobby.ts';
import { luckyDragonsConfig } from '../games/luckydragons/config.ts';
import { miniConfig } from './mini.ts';
import { overlaysConfig } from './overlays.ts';
import { popupsConfig } from './popups.ts';
import { startConfig } from './start.ts';
import { textsConfig } from './texts.ts';
import { thanTaiConfig } from '../games/thantai/config.ts';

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
