import { Texture } from 'pixi.js';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import { TextureButton } from '../../../ui/widgets/TextureButton.ts';
import { room } from '../framework/room.ts';
import type { TaiXiuGameMovie } from './TaiXiuGameMovie.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Pixels that a finger must move before it counts as a swipe. */
    DistancePointToTween?: number;
    /** Seconds of every chip flight. */
    TimeMovePhinh?: number;
    /** The scale of a chip that lies on the board. */
    ScalePhinhMove?: number;
    /** Where the banker's chips come from and go to. */
    PositionOfHostX?: number;
    PositionOfHostY?: number;
    IsTaiXiuVip?: boolean;
  }
}

export const TaiXiuConstants = { MAX_USER_SEAT: 8 } as const;

export const BUTTON_ATLAS = 'AtlasButtonTaiXiu';
export const POPUP_ATLAS = 'AtlasTaiXiuPopup';

/** The open room. */
export const game = (): TaiXiuGameMovie => room<TaiXiuGameMovie>();

export const popupPicture = (frame: string): Texture => texture(POPUP_ATLAS, frame);

/** A die face from 1 to 6, for the table and for the popups. */
export const diePicture = (face: number): Texture => textures('Dices', 'Dice')[face - 1] ?? Texture.EMPTY;
export const popupDiePicture = (face: number): Texture => textures(POPUP_ATLAS, 'xingau')[face - 1] ?? Texture.EMPTY;

export function makeButton(atlas: string, up: string, hover: string, down: string): TextureButton {
  return new TextureButton(texture(atlas, up), texture(atlas, hover), texture(atlas, down));
}
