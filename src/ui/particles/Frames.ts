import { ObservablePoint, Texture, updateQuadBounds } from 'pixi.js';
import type { BoundsData } from 'pixi.js';
import { textureOfFile } from '../../net/resources/Atlases.ts';
import type { EmitterArt } from './EmitterConfig.ts';

interface Picture {
  texture: Texture;
  /** Around the middle of the whole picture, also where the atlas has cut off its empty edges. */
  bounds: BoundsData;
  /** The same bounds, and then its four corners in the texture: from one block they are read much faster. */
  numbers: Float32Array;
}

/** What a particle shows: its frames and how many of them a second. */
export interface Frames {
  pictures: Picture[];
  framerate: number;
  loop: boolean;
}

export function toFrames(art: EmitterArt): Frames[] {
  return orEmpty([art].flat()).map((entry) => {
    const isStill = typeof entry === 'string' || entry instanceof Texture;
    const { textures, framerate, loop } = isStill ? { textures: [entry], framerate: 0, loop: false } : entry;
    return { pictures: orEmpty(textures).map(toPicture), framerate, loop };
  });
}

/** A list from the configuration may be empty. */
const orEmpty = <T>(art: T[]): (T | Texture)[] => (art.length ? art : [Texture.EMPTY]);

const middle = new ObservablePoint({ _onUpdate: () => undefined }, 0.5, 0.5);

function toPicture(picture: string | Texture): Picture {
  const texture = typeof picture === 'string' ? textureOfFile(picture) : picture;
  const bounds = { minX: 0, minY: 0, maxX: 0, maxY: 0 };
  updateQuadBounds(bounds, middle, texture);
  const { x0, y0, x1, y1, x2, y2, x3, y3 } = texture.uvs;
  const { minX, minY, maxX, maxY } = bounds;
  return { texture, bounds, numbers: new Float32Array([minX, minY, maxX, maxY, x0, y0, x1, y1, x2, y2, x3, y3]) };
}

export function pictureAt({ pictures, framerate, loop }: Frames, age: number): Picture {
  if (pictures.length === 1) return pictures[0]!;
  // A record may lack the rate.
  const step = Math.max(age * framerate, 0) | 0;
  return pictures[loop ? step % pictures.length : Math.min(step, pictures.length - 1)]!;
}
