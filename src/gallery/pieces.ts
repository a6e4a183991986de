import { Rectangle, Text } from 'pixi.js';
import type { Container, Texture } from 'pixi.js';
import { Graphics } from '../ui/extensions/Graphics.ts';
import { stage } from '../ui/stage.ts';

/** A drawn button face as a texture, for widgets that take pictures. */
export function face(width: number, height: number, color: number): Texture {
  const target = Graphics.RoundedRect(0, 0, width, height, 14, color, 1, 3, 0xffd34d);
  target.roundRect(5, 4, width - 10, height * 0.4, 10).fill({ color: 0xffffff, alpha: 0.18 });
  return stage.renderer!.generateTexture({ target, frame: new Rectangle(0, 0, width, height) });
}

export function note(place: Container, text: string, x: number, y: number): Text {
  return place.addChild(new Text({ text, x, y, style: { fill: 0xcdb4ea, fontSize: 16 } }));
}

/** Logs a widget's events on the screen. */
export function log(place: Container, x: number, y: number): (line: string) => void {
  const lines: string[] = [];
  const text = note(place, '', x, y);
  text.label = 'log';
  return (line) => {
    lines.push(line);
    text.text = lines.slice(-16).join('\n');
  };
}
