import type { Texture } from 'pixi.js';
import { drawnButton } from '../../../../ui/drawnTexture.ts';
import type { Paint } from '../../../../ui/drawnTexture.ts';

/** A round plus or minus button, for games whose atlases have none. `face` runs from top to bottom. Keep it in a constant. */
export function stepPicture(isUp: boolean, face: string[]): () => Texture {
  const sign: Paint = (context) => {
    context.fillRect(-11, -3, 22, 6);
    if (isUp) context.fillRect(-3, -11, 6, 22);
  };
  return drawnButton(52, sign, [24, '#fffbe0', '#f2a91c', '#8a4a06'], [21, '#1c0a4a'], [20, ...face]);
}
