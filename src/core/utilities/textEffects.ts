import { gsap } from 'gsap';
import { Coin } from './coins.ts';
import { countAmount } from './countAmount.ts';
import { StringUtils } from './StringUtils.ts';

interface Label {
  text: string;
}

/** Counts the shown amount up or down to the new one. */
export function tweenCoin(label: Label, target: number, seconds = 0.5, onComplete?: () => void): gsap.core.Tween {
  const from = Number(StringUtils.removeSeparate(label.text)) || 0;
  return countAmount(label, { from, to: target, seconds }, (amount) => (label.text = Coin(amount)), onComplete);
}

/** Reveals a new text letter by letter over random characters. */
export function tweenText(label: Label, value: string | number, seconds = 0.5, onComplete?: () => void): void {
  gsap.killTweensOf(label);
  const before = label.text;
  const after = String(value);
  const length = Math.max(before.length, after.length);
  const tween = gsap.to(label, {
    duration: seconds,
    onUpdate() {
      const revealed = Math.floor((tween.time() / seconds) * length);
      const noise = Array.from(before.slice(revealed), () => String.fromCharCode(48 + Math.floor(Math.random() * 43)));
      label.text = after.slice(0, revealed) + noise.join('');
    },
    onComplete() {
      label.text = after;
      onComplete?.();
    },
  });
}

interface Fading {
  alpha: number;
  visible: boolean;
}

export function tweenFadeIn(object: Fading, seconds = 0.4, onComplete?: () => void): void {
  gsap.killTweensOf(object);
  object.alpha = 0;
  object.visible = true;
  gsap.to(object, { alpha: 1, duration: seconds, ease: 'none', onComplete });
}

/** Leaves the object visible, at alpha 0. */
export function tweenFadeOut(object: Fading, seconds = 0.4, onComplete?: () => void): void {
  gsap.killTweensOf(object);
  gsap.to(object, { alpha: 0, duration: seconds, ease: 'none', onComplete });
}
