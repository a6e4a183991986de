import { CanvasSource, DOMAdapter, Texture } from 'pixi.js';
import type { ICanvasRenderingContext2D } from 'pixi.js';

export type Paint = (context: ICanvasRenderingContext2D) => void;

/** Phones have two or more device pixels for each design pixel. */
const RESOLUTION = 2;

/**
 * A texture drawn on a canvas at first use and then shared. Unlike a render texture, it survives a lost WebGL context.
 */
export function drawnTexture(width: number, height: number, paint: Paint): () => Texture {
  let texture: Texture | undefined;
  return () => (texture ??= draw(width, height, paint));
}

export interface PlateLook {
  /** Without it the plate is a ring. */
  fill?: string;
  edge?: string;
  radius?: number;
  /** Width of the edge, which lies inside the plate. */
  line?: number;
  /** Lit from above, like a button. */
  isRaised?: boolean;
}

/** A rounded plate. On the stage itself its corners would be jagged, since that is drawn without antialiasing. */
export function drawnPlate(width: number, height: number, look: PlateLook): () => Texture {
  const { fill = 'transparent', edge = 'transparent', radius = 0, line = 1 } = look;
  return drawnTexture(width, height, (context) => {
    Object.assign(context, { fillStyle: fill, strokeStyle: edge, lineWidth: line });
    // What shines through the edge is the ground, not the fill.
    context.roundRect(line, line, width - 2 * line, height - 2 * line, Math.max(0, radius - line));
    context.fill();
    if (look.isRaised) {
      const light = context.createLinearGradient(0, 0, 0, height);
      light.addColorStop(0, '#fff7');
      light.addColorStop(0.45, '#fff1');
      light.addColorStop(1, '#0005');
      context.fillStyle = light;
      context.fill();
    }
    context.beginPath();
    context.roundRect(line / 2, line / 2, width - line, height - line, Math.max(0, radius - line / 2));
    context.stroke();
  });
}

export const drawnDisc = (diameter: number, look: Omit<PlateLook, 'radius'>): (() => Texture) =>
  drawnPlate(diameter, diameter, { ...look, radius: diameter / 2 });

/** A round button: discs on each other, whose colours run from top to bottom, and a white sign drawn around the middle. */
export function drawnButton(
  size: number,
  sign: Paint,
  ...discs: [radius: number, ...colors: string[]][]
): () => Texture {
  return drawnTexture(size, size, (context) => {
    context.translate(size / 2, size / 2);
    for (const [radius, ...colors] of discs) {
      const fill = context.createLinearGradient(0, -radius, 0, radius);
      colors.forEach((color, index) => fill.addColorStop(index / Math.max(1, colors.length - 1), color));
      context.fillStyle = fill;
      context.beginPath();
      context.arc(0, 0, radius, 0, 2 * Math.PI);
      context.fill();
    }
    context.fillStyle = context.strokeStyle = '#ffffff';
    context.beginPath();
    sign(context);
  });
}

function draw(width: number, height: number, paint: Paint): Texture {
  const canvas = DOMAdapter.get().createCanvas(width * RESOLUTION, height * RESOLUTION);
  const context = canvas.getContext('2d')!;
  context.scale(RESOLUTION, RESOLUTION);
  paint(context);
  return new Texture({ source: new CanvasSource({ resource: canvas, resolution: RESOLUTION }) });
}
