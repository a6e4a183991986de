import { gsap } from 'gsap';
import { CanvasTextMetrics, Container, Text, TextStyle } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { Graphics } from '../extensions/Graphics.ts';
import { toTextStyle } from '../extensions/text.ts';
import type { TextStyleRecord } from '../extensions/text.ts';

export interface TextViewOptions {
  style?: TextStyleRecord;
  /** Lines break at this width; one line without it. */
  wrapWidth?: number;
  lineHeight?: number;
  caretWidth?: number;
  selectedColor?: number;
  selectedBackgroundColor?: number;
}

interface Line {
  text: string;
  /** Index of its first letter in the whole text. */
  start: number;
}

/** Draws a text of one or several lines with a caret and a selection, and knows where each letter stands. */
export class TextView extends Container {
  readonly caret: Graphics;
  readonly textHeight: number;
  readonly lineHeight: number;

  private lines: Line[] = [{ text: '', start: 0 }];
  private style: TextStyle;
  private readonly marked: TextStyle;
  private readonly highlight = this.addChild(new Graphics());
  private readonly drawn = this.addChild(new Container<Text>());
  /** The selected letters in their own colour, cut to the highlight so that joined letters stay whole. */
  private readonly drawnMarked = this.addChild(new Container<Text>());
  private readonly window = this.addChild(new Graphics());

  constructor(private readonly options: TextViewOptions = {}) {
    super();
    this.style = new TextStyle(toTextStyle(options.style ?? {}));
    this.marked = this.style.clone();
    this.marked.fill = options.selectedColor ?? 0xffffff;
    this.textHeight = CanvasTextMetrics.measureText('1', this.style).height;
    this.lineHeight = options.lineHeight ?? this.textHeight;
    this.caret = this.addChild(Graphics.Rectangle(0, 0, options.caretWidth || 1, this.textHeight, 0xffffff));
    this.caret.visible = false;
    this.drawnMarked.mask = this.window;
    this.drawnMarked.visible = false;
  }

  setStyle(style: TextStyleRecord): void {
    this.style = new TextStyle(toTextStyle(style));
    this.setText(this.lines.map((line) => line.text).join(''));
  }

  setText(text: string): void {
    this.lines = this.breakLines(text);
    this.drawLines(this.drawn, this.style);
  }

  /** Top left of the caret before a letter. */
  placeOf(index: number): PointData {
    const number = this.lineOf(index);
    const line = this.lines[number]!;
    return { x: this.widthOf(line.text.slice(0, index - line.start)), y: this.topOf(number) };
  }

  /** The place between two letters that is nearest to a point. */
  indexAt(point: PointData): number {
    const number = Math.min(Math.max(Math.floor(point.y / this.lineHeight), 0), this.lines.length - 1);
    const line = this.lines[number]!;
    let index = 0;
    let before = 0;
    for (const letter of CanvasTextMetrics.graphemeSegmenter(line.text)) {
      const after = this.widthOf(line.text.slice(0, index + letter.length));
      if (point.x < (before + after) / 2) break;
      index += letter.length;
      before = after;
    }
    return line.start + index;
  }

  showCaret(index: number): void {
    this.clearSelection();
    this.caret.position.copyFrom(this.placeOf(index));
    this.caret.visible = true;
    this.caret.alpha = 1;
    gsap.killTweensOf(this.caret);
    gsap.to(this.caret, { alpha: 0, duration: 0.3, repeat: -1, yoyo: true, repeatDelay: 0.2 });
  }

  hideCaret(): void {
    gsap.killTweensOf(this.caret);
    this.caret.visible = false;
  }

  showSelection(start: number, end: number): void {
    this.hideCaret();
    this.highlight.clear();
    this.window.clear();
    this.lines.forEach((line, number) => {
      const from = Math.max(start, line.start) - line.start;
      const to = Math.min(end, line.start + line.text.length) - line.start;
      if (to <= from) return;
      const x = this.widthOf(line.text.slice(0, from));
      const width = this.widthOf(line.text.slice(0, to)) - x;
      for (const box of [this.highlight, this.window]) box.rect(x, this.topOf(number), width, this.textHeight);
    });
    this.highlight.fill({ color: this.options.selectedBackgroundColor ?? 0x318cfa });
    this.window.fill({ color: 0xffffff });
    this.drawLines(this.drawnMarked, this.marked);
    this.highlight.visible = true;
    this.drawnMarked.visible = true;
  }

  clearSelection(): void {
    this.highlight.visible = false;
    this.drawnMarked.visible = false;
  }

  private breakLines(text: string): Line[] {
    const lines: Line[] = [];
    let start = 0;
    for (const paragraph of text.split('\n')) {
      let from = 0;
      for (const part of this.wrap(paragraph)) {
        // Wrapped lines come without the blanks at their ends.
        const place = Math.max(paragraph.indexOf(part, from), from);
        lines.push({ text: part, start: start + place });
        from = place + part.length;
      }
      const last = lines.at(-1)!;
      last.text = paragraph.slice(last.start - start);
      start += paragraph.length + 1;
    }
    return lines;
  }

  private wrap(paragraph: string): string[] {
    const width = this.options.wrapWidth;
    if (!width || !paragraph) return [paragraph];
    const style = this.style.clone();
    Object.assign(style, { wordWrap: true, wordWrapWidth: width, breakWords: true });
    return CanvasTextMetrics.measureText(paragraph, style).lines;
  }

  private drawLines(layer: Container<Text>, style: TextStyle): void {
    this.lines.forEach((line, number) => {
      const text = layer.children[number] ?? layer.addChild(new Text());
      text.style = style;
      text.text = line.text;
      text.y = this.topOf(number);
    });
    while (layer.children.length > this.lines.length) layer.children.at(-1)!.destroy();
  }

  private lineOf(index: number): number {
    return Math.max(
      this.lines.findLastIndex((line) => line.start <= index),
      0,
    );
  }

  private topOf(line: number): number {
    return line * this.lineHeight + (this.lineHeight - this.textHeight) / 2;
  }

  private widthOf(text: string): number {
    return text ? CanvasTextMetrics.measureText(text, this.style).maxLineWidth : 0;
  }
}
