import { games } from '../games/index.ts';
import type { ConfigPart } from './ConfigPart.ts';
import { chatConfig } from './chat.ts';
import { gameOverlaysConfig } from './gameOverlays.ts';
import { lobbyConfig } from './lobby.ts';
import { overlaysConfig } from './overlays.ts';
import { popupsConfig } from './popups.ts';
import { startConfig } from './start.ts';
import { textsConfig } from './texts.ts';

/** The app's configuration, merged in this order. Each area adds its own part. */
export const preLoaderConfigParts: ConfigPart[] = [
  startConfig,
  lobbyConfig,
  ...games.flatMap((game) => game.config ?? []),
  popupsConfig,
  overlaysConfig,
  chatConfig,
  gameOverlaysConfig,
  textsConfig,
];

/** The mini games' configuration. */
export const miniConfigParts: ConfigPart[] = games.flatMap((game) => game.miniConfig ?? []);
