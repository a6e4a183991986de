import { Container, Texture, TextureSource } from 'pixi.js';
import type { GenerateTextureOptions, Renderer } from 'pixi.js';
import { test } from 'vitest';
import { buttons } from '../../src/gallery/entries/buttons.ts';
import { chat } from '../../src/gallery/entries/chat.ts';
import { controls } from '../../src/gallery/entries/controls.ts';
import { inputs } from '../../src/gallery/entries/inputs.ts';
import { popups } from '../../src/gallery/entries/popups.ts';
import { scrolling } from '../../src/gallery/entries/scrolling.ts';
import { texts } from '../../src/gallery/entries/texts.ts';
import { stage as screen } from '../../src/ui/stage.ts';
import { Recorder } from './Recorder.ts';

/** Of the rows of a list a few are enough. */
const TAPS = 8;

/** A drawn picture is known by its size. */
const generateTexture = ({ frame }: GenerateTextureOptions): Texture => {
  const { width = 1, height = 1 } = frame ?? {};
  return new Texture({ source: new TextureSource({ width, height }), label: `drawn ${width}x${height}` });
};

test('the widgets of the gallery look the same, and answer taps and drags', async () => {
  const visit = await Recorder.inLobby({ noise: /master/ });
  const { bench } = visit;
  for (const child of bench.stage.children) child.visible = false;
  await visit.startHere();
  for (const [name, show] of Object.entries({
    ...buttons,
    ...controls,
    ...inputs,
    ...scrolling,
    ...texts,
    ...chat,
    ...popups,
  })) {
    const place = new Container({ label: name, x: 40, y: 70 });
    await visit.step(name, () => {
      // Fields would look for its page.
      screen.renderer = name in inputs ? undefined : ({ generateTexture } as Renderer);
      show(bench.stage.addChild(place));
      screen.renderer = undefined;
    });
    for (const target of bench.touchables().slice(0, TAPS)) {
      const point = target.destroyed ? undefined : bench.pointOn(target);
      if (point)
        await visit.step(`tap ${Math.round(point.x)},${Math.round(point.y)}`, () => bench.tapAt(point.x, point.y));
    }
    await visit.step('drag', async () => {
      bench.touch('pointerdown', 200, 400);
      for (let y = 380; y >= 250; y -= 20) {
        bench.touch('pointermove', 200, y);
        await bench.pass(0.02);
      }
      bench.touch('pointerup', 200, 250);
    });
    place.removeFromParent();
    place.destroy({ children: true });
  }
  await visit.end('widgets.txt');
});
