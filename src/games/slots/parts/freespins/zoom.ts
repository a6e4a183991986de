import { gsap } from 'gsap';
import type { Container } from 'pixi.js';

const seconds = 0.4;
const far = { alpha: 0, scaleX: 3, scaleY: 3 };
const near = { alpha: 1, scaleX: 1, scaleY: 1 };

/** Shrinks a node from three times its size into place while it fades in. */
export function zoomIn(node: Container, delay = 0): void {
  gsap.killTweensOf(node);
  node.visible = true;
  gsap.fromTo(node, far, { ...near, delay, duration: seconds, ease: 'back.in(3)' });
}

/** Swings a node between its own size and 1.1 without end, from `delay` seconds on. */
export function pulse(node: Container, delay: number): void {
  gsap.to(node, { scaleX: 1.1, scaleY: 1.1, delay, duration: 0.5, yoyo: true, repeat: -1 });
}

/** Grows a node to three times its size while it fades out. */
export function zoomOut(node: Container, onGone?: () => void): void {
  gsap.killTweensOf(node);
  const onComplete = (): void => {
    node.visible = false;
    onGone?.();
  };
  gsap.to(node, { ...far, duration: seconds, ease: 'back.out(3)', onComplete });
}
