import type { Game } from '../../gameServer/Game.ts';
import { SlotTable } from '../../gameServer/slots/SlotTable.ts';
import { gameId, rules } from './rules.ts';

export const thanTai: Game = { id: gameId, open: (room) => new SlotTable(room, rules) };
