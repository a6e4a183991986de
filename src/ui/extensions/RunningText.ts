import { gsap } from 'gsap';
import { CanvasTextMetrics, Container } from 'pixi.js';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { LONGEST_PIECE } from '../../core/utilities/oneLine.ts';
import { MultiStyleText } from './MultiStyleText.ts';
import type { TextStyles } from './MultiStyleText.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds in which a notice runs through its bar, however long it is. */
    TimeRunNotify: number;
  }
}

/** In letters: Khmer and Thai write no blanks. */
const LONGEST_WORD = 50;

/** A run from the right edge of a window, at `from`, until all of the text has left it. */
interface Run {
  from: number;
  /** Runs after the first one; fewer than none count as none. */
  repeat: number;
  onComplete: () => void;
}

/** A notice of any length in one line, with parts in styles of their own. The origin is the middle of its left edge. */
export class RunningText extends Container<MultiStyleText> {
  constructor(private _styles: TextStyles) {
    super();
  }

  set textStyles(styles: TextStyles) {
    this._styles = styles;
    for (const piece of this.children) piece.textStyles = styles;
  }

  run(text: string, { from, repeat, onComplete }: Run): void {
    for (const piece of this.removeChildren()) piece.destroy();
    let right = 0;
    for (const words of splitTagged(text, Object.keys(this._styles))) {
      const piece = this.addChild(new MultiStyleText(words, this._styles));
      piece.anchor.y = 0.5;
      piece.x = right;
      // The outlines of two pieces overlap, or a gap would part them.
      right += piece.width - (this._styles['default']?.strokeThickness ?? 0);
    }
    const run = { x: -right, duration: PreLoaderConfig.TimeRunNotify, repeat: Math.max(0, repeat), onComplete };
    gsap.fromTo(this, { x: from }, { ...run, ease: 'none', overwrite: true });
  }
}

const wordsOf = (text: string): string[] =>
  (text.match(/[^ ]+ *| +/g) ?? []).flatMap((word) =>
    word.length > LONGEST_WORD ? CanvasTextMetrics.wordWrapSplit(word) : [word],
  );

/** Cuts between words. A tag that is open at a cut is closed before it and opened again behind it. */
export function splitTagged(text: string, tags: readonly string[]): string[] {
  const done: string[] = [];
  let [piece, letters] = ['', 0];
  let open: string[] = [];
  for (const part of text.split(new RegExp(`(</?(?:${tags.join('|')})>)`))) {
    const tag = tags.find((name) => part === `<${name}>` || part === `</${name}>`);
    if (tag) {
      open = part.startsWith('</') ? open.filter((name) => name !== tag) : [tag, ...open];
      piece += part;
      continue;
    }
    for (const word of wordsOf(part)) {
      if (letters + word.length > LONGEST_PIECE) {
        done.push(piece + open.map((name) => `</${name}>`).join(''));
        piece = open.map((name) => `<${name}>`).join('');
        letters = 0;
      }
      piece += word;
      letters += word.length;
    }
  }
  return [...done, piece];
}
