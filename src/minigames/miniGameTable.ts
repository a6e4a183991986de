import { Configs } from '../core/Configs.ts';
import type { GameArguments, MiniGameBase } from './MiniGameBase.ts';
import { MiniPokerGame } from './poker/MiniPokerGame.ts';
import { MiniSlotGame } from './slot/MiniSlotGame.ts';
import { MiniTaiXiuGame } from './taixiu/MiniTaiXiuGame.ts';

interface MiniGameEntry {
  /** The game's section of the configuration. The one for its pictures ends in "Resources" instead. */
  config: 'TaiXiuConfig' | 'MiniPokerConfig' | 'MiniSlotConfig';
  Game: new (...base: GameArguments) => MiniGameBase;
  nameKey: string;
  /** A frame of the general atlas, and the colour around the name on it. */
  icon: string;
  stroke: number;
}

const miniGameTable: MiniGameEntry[] = [
  {
    config: 'TaiXiuConfig',
    Game: MiniTaiXiuGame,
    nameKey: 'key_big_small',
    icon: 'iconBigSmall',
    stroke: 0x7a0a1c,
  },
  {
    config: 'MiniPokerConfig',
    Game: MiniPokerGame,
    nameKey: 'key_mini_poker',
    icon: 'iconPoker',
    stroke: 0x06452f,
  },
  { config: 'MiniSlotConfig', Game: MiniSlotGame, nameKey: 'key_mini_slot', icon: 'iconSlot', stroke: 0x3c0f78 },
];

export const entryOf = (gameId: number): MiniGameEntry | undefined =>
  miniGameTable.find(({ config }) => Configs[config]?.GameID === gameId);

/** The ids of the games that the operator has switched on and this app knows. */
export const enabledGames = (): number[] => Configs.GeneralConfig.EnabledGames.filter(entryOf);
