import type { Game } from '../Game.ts';
import { SlotTable } from '../slots/SlotTable.ts';
import { gameId, rules } from './rules.ts';

export const goldenFang: Game = { id: gameId, open: (room) => new SlotTable(room, rules) };
