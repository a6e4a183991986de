/*
 * Opens a new coin-pick table for each room, played by this game's rules.
 */
import type { Game } from '../../gameServer/Game.ts';
import { CoinPickTable } from '../../gameServer/slots/CoinPickTable.ts';
import { gameId, rules } from './rules.ts';

export const luckyDragons: Game = { id: gameId, open: (room) => new CoinPickTable(room, rules) };
