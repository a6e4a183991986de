import type { BinaryPeer } from '../../../master/BinaryPeer.ts';
import type { FishPlayer } from '../FishPlayer.ts';
import type { FishTable } from '../FishTable.ts';

/** Teaches a player's connection the answers to one matter of the game. */
export type Answers = (peer: BinaryPeer, table: FishTable, player: FishPlayer) => void;
