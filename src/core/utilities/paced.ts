import { gsap } from 'gsap';

const REDRAW_SECONDS = 0.04;

/**
 * For the steps of a count. Each new figure is painted and sent to the graphics card, which is too costly for every
 * frame, so calls that follow too soon are dropped. The caller writes the final figure itself.
 */
export function paced(redraw: () => void, seconds = REDRAW_SECONDS): () => void {
  let last = -Infinity;
  return () => {
    const now = gsap.globalTimeline.time();
    if (now - last < seconds) return;
    last = now;
    redraw();
  };
}
