import { gsap } from 'gsap';
import type { Container } from 'pixi.js';

const seconds = 0.4;
const far = { alpha: 0, scaleX: 3, scaleY: 3 };
const near = { alpha: 1, scaleX: 1, scaleY: 1 };

/** Something comes down upon the screen, as if the player had dropped it there. */
export function zoomIn(node: Container): void {
  gsap.killTweensOf(node);
  node.visible = true;
  gsap.fromTo(node, far, { ...near, duration: seconds, ease: 'back.in(3)' });
}

/** It flies off past the player. */
export function zoomOut(node: Container, onGone?: () => void): void {
  gsap.killTweensOf(node);
  const onComplete = (): void => {
    node.visible = false;
    onGone?.();
  };
  gsap.to(node, { ...far, duration: seconds, ease: 'back.out(3)', onComplete });
}
