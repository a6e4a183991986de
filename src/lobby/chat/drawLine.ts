import { gsap } from 'gsap';
import { CanvasTextMetrics, Sprite, Text, TextStyle } from 'pixi.js';
import type { Container, Texture } from 'pixi.js';
import { fitWidth, toTextStyle } from '../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../ui/extensions/text.ts';
import type { ChatKind, ChatLine } from './Conversation.ts';

/** Styles of the name and of what is said, by who says it. */
export type ChatStyles = Record<ChatKind, { name: TextStyleRecord; text: TextStyleRecord }>;

/** Where the lines of a conversation begin. */
export const LINE_X = 5;
const ICON_X = 12;
const BLINKS = 3;
const RISE = 12;

/** Text up to the next colon that doesn't open an emoticon such as "(:smile)". */
const UP_TO_COLON = /((?:\(:|[^:])*):/g;

/** What stands before and after the first colon. The others are shown as blanks. */
export function splitLine({ name, text }: Pick<ChatLine, 'name' | 'text'>): [title: string, body: string] {
  const line = name ? `${name}: ${text}` : text;
  const [title = '', ...pieces] = Array.from(`${line} :`.matchAll(UP_TO_COLON), ([, piece = '']) => piece);
  const body = pieces.map((piece) => piece.trim()).join(' ');
  return [pieces.length > 0 ? title : line, body.trim()];
}

/** Enough blanks to indent the text past the name. */
function indent(width: number, style: TextStyleRecord): string {
  const measured = new TextStyle(toTextStyle({ ...style, wordWrap: false }));
  const widthOf = (text: string): number => CanvasTextMetrics.measureText(text, measured).maxLineWidth;
  // A blank at the end of a line has no width.
  const blank = widthOf('a a') - widthOf('aa');
  return ' '.repeat(Math.floor(width / blank) + 1);
}

/** Adds a line to a conversation of this width and tells how high it is. It comes from below and blinks. */
export function drawLine(
  list: Container,
  width: number,
  y: number,
  line: ChatLine,
  styles: ChatStyles,
  icon: Texture,
): number {
  const [title, body] = splitLine(line);
  const { name, text } = styles[line.kind];
  const x = line.kind === 'system' ? ICON_X : 0;
  const wordWrapWidth = Math.min(text.wordWrapWidth ?? Infinity, width - LINE_X - x);
  const style = { ...text, wordWrapWidth };
  const label = new Text({ text: `${title}:`, x, y, style: toTextStyle(name) });
  fitWidth(label, wordWrapWidth);
  const content = new Text({ text: indent(label.width, style) + body, x, y, style: toTextStyle(style) });
  list.addChild(label, content);
  if (line.kind === 'system') list.addChild(new Sprite({ texture: icon, x: x - icon.width, y }));
  gsap.killTweensOf(list);
  gsap.fromTo(list, { y: RISE }, { y: 0, duration: 0.4, ease: 'back.out(2)' });
  for (const part of [label, content]) {
    gsap.fromTo(part, { alpha: 1 }, { alpha: 0, duration: 0.2, delay: 0.4, ease: 'none', repeat: BLINKS, yoyo: true });
  }
  return Math.max(label.height, content.height);
}
