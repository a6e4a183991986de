import type { Texture } from 'pixi.js';
import { hasTexture, texture } from '../../../../net/resources/Atlases.ts';
import { chipFrame, DEFAULT_CHIP } from '../../../../rules/betting/chips.ts';
import { room } from '../room.ts';
import { CHIP_ATLAS } from './BetChip.ts';

/** The picture from the set of the room's minimum bet, else the one of the value, else a plain chip. */
export function chipOfRoom(value: number): Texture {
  const frame = chipFrame(value, room().gameBoard.minBetCoinRoom);
  return texture(CHIP_ATLAS, hasTexture(CHIP_ATLAS, frame) ? frame : DEFAULT_CHIP);
}
