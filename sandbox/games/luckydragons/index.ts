import type { Game } from '../Game.ts';
import { CoinPickTable } from '../slots/CoinPickTable.ts';
import { gameId, rules } from './rules.ts';

export const luckyDragons: Game = { id: gameId, open: (room) => new CoinPickTable(room, rules) };
