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

  private _lines: Line[] = [{ text: '', start: 0 }];
  private _style: TextStyle;
  private readonly _marked: TextStyle;
  private readonly _highlight = this.addChild(new Graphics());
  private readonly _drawn = this.addChild(new Container<Text>());
  /** The selected letters in their own colour, cut to the highlight so that joined letters stay whole. */
  private readonly _drawnMarked = this.addChild(new Container<Text>());
  private readonly _window = this.addChild(new Graphics());

  constructor(private readonly _options: TextViewOptions = {}) {
    super();
    this._style = new TextStyle(toTextStyle(_options.style ?? {}));
    this._marked = this._style.clone();
    this._marked.fill = _options.selectedColor ?? 0xffffff;
    this.textHeight = CanvasTextMetrics.measureText('1', this._style).height;
    this.lineHeight = _options.lineHeight ?? this.textHeight;
    this.caret = this.addChild(Graphics.Rectangle(0, 0, _options.caretWidth || 1, this.textHeight, 0xffffff));
    this.caret.visible = false;
    this._drawnMarked.mask = this._window;
    this._drawnMarked.visible = false;
  }

  setStyle(style: TextStyleRecord): void {
    this._style = new TextStyle(toTextStyle(style));
    this.setText(this._lines.map((line) => line.text).join(''));
  }

  setText(text: string): void {
    this._lines = this._breakLines(text);
    this._drawLines(this._drawn, this._style);
  }

  /** Top left of the caret before a letter. */
  placeOf(index: number): PointData {
    const number = this._lineOf(index);
    const line = this._lines[number]!;
    return { x: this._widthOf(line.text.slice(0, index - line.start)), y: this._topOf(number) };
  }

  /** The place between two letters that is nearest to a point. */
  indexAt(point: PointData): number {
    const number = Math.min(Math.max(Math.floor(point.y / this.lineHeight), 0), this._lines.length - 1);
    const line = this._lines[number]!;
    let index = 0;
    let before = 0;
    for (const letter of CanvasTextMetrics.graphemeSegmenter(line.text)) {
      const after = this._widthOf(line.text.slice(0, index + letter.length));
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
    this._highlight.clear();
    this._window.clear();
    this._lines.forEach((line, number) => {
      const from = Math.max(start, line.start) - line.start;
      const to = Math.min(end, line.start + line.text.length) - line.start;
      if (to <= from) return;
      const x = this._widthOf(line.text.slice(0, from));
      const width = this._widthOf(line.text.slice(0, to)) - x;
      for (const box of [this._highlight, this._window]) box.rect(x, this._topOf(number), width, this.textHeight);
    });
    this._highlight.fill({ color: this._options.selectedBackgroundColor ?? 0x318cfa });
    this._window.fill({ color: 0xffffff });
    this._drawLines(this._drawnMarked, this._marked);
    this._highlight.visible = true;
    this._drawnMarked.visible = true;
  }

  clearSelection(): void {
    this._highlight.visible = false;
    this._drawnMarked.visible = false;
  }

  private _breakLines(text: string): Line[] {
    const lines: Line[] = [];
    let start = 0;
    for (const paragraph of text.split('\n')) {
      let from = 0;
      for (const part of this._wrap(paragraph)) {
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

  private _wrap(paragraph: string): string[] {
    const width = this._options.wrapWidth;
    if (!width || !paragraph) return [paragraph];
    const style = this._style.clone();
    Object.assign(style, { wordWrap: true, wordWrapWidth: width, breakWords: true });
    return CanvasTextMetrics.measureText(paragraph, style).lines;
  }

  private _drawLines(layer: Container<Text>, style: TextStyle): void {
    this._lines.forEach((line, number) => {
      const text = layer.children[number] ?? layer.addChild(new Text());
      text.style = style;
      text.text = line.text;
      text.y = this._topOf(number);
    });
    while (layer.children.length > this._lines.length) layer.children.at(-1)!.destroy();
  }

  private _lineOf(index: number): number {
    return Math.max(
      this._lines.findLastIndex((line) => line.start <= index),
      0,
    );
  }

  private _topOf(line: number): number {
    return line * this.lineHeight + (this.lineHeight - this.textHeight) / 2;
  }

  private _widthOf(text: string): number {
    return text ? CanvasTextMetrics.measureText(text, this._style).maxLineWidth : 0;
  }
}
