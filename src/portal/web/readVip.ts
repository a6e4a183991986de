import { readAmount, readRecord, readText } from '../../net/protocol/readers.ts';

/** A player's VIP level, of which each reply tells other fields. */
export const readVip = readRecord({ Level: readAmount, Image: readText, Name: readText });
