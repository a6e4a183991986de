import { gsap } from 'gsap';
import type { Container } from 'pixi.js';

/** Pulses the note that explains the long press. */
export function pulseNote(note: Container): void {
  const legs = { duration: 0.2, ease: 'back.in(1.5)', yoyo: true, repeat: 8, overwrite: true };
  gsap.fromTo(
    note,
    { scaleX: 1, scaleY: 1 },
    { ...legs, scaleX: 0.8, scaleY: 0.8, onComplete: () => void note.scale.set(1) },
  );
}
