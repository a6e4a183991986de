import { gsap } from 'gsap';
import { Sprite, Texture } from 'pixi.js';
import type { Container } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';

export const BOLD = { fontWeight: 'bold' } as const;
export const TAHOMA = { ...BOLD, fontFamily: ['Tahoma', 'Arial'], lineJoin: 'round' } satisfies TextStyleRecord;
export const MYRIAD = { ...BOLD, fontFamily: ['Myriad Pro', 'Arial'] } satisfies TextStyleRecord;

/** A shadow without an offset, which reads as a dark glow. */
export const HALO = { dropShadow: true, dropShadowAngle: -2, dropShadowBlur: 10, dropShadowDistance: 0 } as const;
export const GOLD_STOPS = [0.4, 0.5, 0.5];

const DEFAULT_BUBBLE_MS = 800;

/** How long a bubble that a tap has opened stays on a phone's page. */
export const bubbleSeconds = (): number => (PreLoaderConfig.TimeAutoHideBetInfo ?? DEFAULT_BUBBLE_MS) / 1000;

/** A plain rectangle that takes no touches. Sprites, unlike drawn shapes, can be resized freely. */
export function block(x: number, y: number, width: number, height: number, tint: number, alpha = 1): Sprite {
  return new Sprite({ texture: Texture.WHITE, x, y, width, height, tint, alpha, eventMode: 'none' });
}

/** Fades out and in again, `repeat` more times after the first fade; an odd count ends fully visible. */
export function blink(node: Container, seconds: number, repeat: number): void {
  node.alpha = 1;
  gsap.to(node, { alpha: 0, duration: seconds, repeat, yoyo: true, ease: 'none', overwrite: true });
}
