import { gsap } from 'gsap';
import { CanvasTextMetrics, Container } from 'pixi.js';
import { MultiStyleText } from './MultiStyleText.ts';
import type { TextStyles } from './MultiStyleText.ts';

/** In letters. A longer piece would need a texture wider than phones can make. */
const LONGEST_PIECE = 200;

/** A run from the right edge of a window, at `from`, until all of the text has left it. */
interface Run {
  from: number;
  /** For a text of one piece; a longer one takes as much more. */
  seconds: number;
  /** Runs after the first one. */
  repeat: number;
  onComplete(): void;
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

  run(text: string, { from, seconds, ...run }: Run): void {
    for (const piece of this.removeChildren()) piece.destroy();
    let right = 0;
    for (const words of splitTagged(text, Object.keys(this._styles))) {
      const piece = this.addChild(new MultiStyleText(words, this._styles));
      piece.anchor.y = 0.5;
      piece.x = right;
      // The outlines of two pieces overlap, or a gap would part them.
      right += piece.width - (this._styles['default']?.strokeThickness ?? 0);
    }
    const duration = seconds * Math.max(1, this.children.length);
    gsap.fromTo(this, { x: from }, { x: -right, duration, ease: 'none', overwrite: true, ...run });
  }
}

/** Cuts between words. A tag that is open at a cut is closed before it and opened again behind it. */
export function splitTagged(text: string, tags: readonly string[]): string[] {
  const pieces: string[] = [];
  let [piece, letters] = ['', 0];
  let open: string[] = [];
  for (const part of text.split(new RegExp(`(</?(?:${tags.join('|')})>)`))) {
    const tag = tags.find((name) => part === `<${name}>` || part === `</${name}>`);
    if (tag) {
      open = part.startsWith('</') ? open.filter((name) => name !== tag) : [...open, tag];
      piece += part;
      continue;
    }
    for (const word of part.match(/[^ ]+ *| +/g) ?? []) {
      for (const run of word.length > LONGEST_PIECE / 2 ? CanvasTextMetrics.wordWrapSplit(word) : [word]) {
        if (letters + run.length > LONGEST_PIECE) {
          pieces.push(
            piece +
              open
                .toReversed()
                .map((name) => `</${name}>`)
                .join(''),
          );
          [piece, letters] = [open.map((name) => `<${name}>`).join(''), 0];
        }
        piece += run;
        letters += run.length;
      }
    }
  }
  return letters > 0 ? [...pieces, piece] : pieces;
}
