import type { Texture } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import { room } from '../framework/room.ts';
import type { XocDiaGameMovie } from './XocDiaGameMovie.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seats around the table, at most 10. */
    MAX_USER_SEAT?: number;
    /** The share of a net win that is paid. */
    PayBetMoney?: number;
    /** The odds as they are written on the doors. */
    RateBetBoard?: Record<'fullRed' | 'fullWhite' | 'oneWhite' | 'oneRed' | 'even' | 'odd', string>;
  }
}

export const TABLE_ATLAS = 'AtlasXocDiaNew';
export const POPUP_ATLAS = 'AtlasPopupXDV';

/** The open room. */
export const game = (): XocDiaGameMovie => room<XocDiaGameMovie>();

export const tablePicture = (frame: string): Texture => texture(TABLE_ATLAS, frame);

export const beadPicture = (isRed: boolean): Texture => tablePicture(isRed ? 'red_17x17_' : 'white_17x17_');
