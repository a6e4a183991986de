import type { BinaryPeer } from '../../../master/BinaryPeer.ts';
import type { FishPlayer } from '../FishPlayer.ts';
import type { FishTable } from '../FishTable.ts';

/** Registers one group of message handlers on a player's connection. */
export type Answers = (peer: BinaryPeer, table: FishTable, player: FishPlayer) => void;
