import { games } from '../../src/net/protocol/games.ts';
import { games as portalGames } from '../games/index.ts';
import { mergeConfig } from './ConfigPart.ts';
import type { ConfigPart, ConfigRecord } from './ConfigPart.ts';

/** What lies over games alone, level-ups and the chat, is loaded with them, so that the app starts sooner. */
export const gameOverlaysConfig: ConfigPart = (servers) => {
  const sections = mergeConfig(
    portalGames.flatMap(({ config = [] }) => config),
    servers,
  ) as Record<string, ConfigRecord | undefined>;
  const overlays = games
    .filter((game) => !('withoutServer' in game))
    .map(({ section }) => {
      const chat = sections[section]?.['CompoChat'] ? ['AtlasCompoChat.json'] : [];
      return [section, { ResourceGeneral: { Atlas: ['AtlasCompoLevelUpReward.json', ...chat] } }];
    });
  return Object.fromEntries(overlays) as ConfigRecord;
};
