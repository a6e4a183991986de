import { ObservablePoint, Texture, updateQuadBounds } from 'pixi.js';
import type { BoundsData } from 'pixi.js';
import { textureOfFile } from '../../net/resources/Atlases.ts';
import type { EmitterArt } from './EmitterConfig.ts';

interface Picture {
  texture: Texture;
  /** Around the middle of the whole picture, also where the atlas has cut off its empty edges. */
  bounds: BoundsData;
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
  return { texture, bounds };
}

export function pictureAt({ pictures, framerate, loop }: Frames, age: number): Picture {
  if (pictures.length === 1) return pictures[0]!;
  // A record may lack the rate.
  const step = Math.max(age * framerate, 0) | 0;
  return pictures[loop ? step % pictures.length : Math.min(step, pictures.length - 1)]!;
}
