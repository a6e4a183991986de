import { Rectangle, Texture } from 'pixi.js';
import { headOf, NUMBERS, tailOf } from '../../../../rules/betting/doanso.ts';
import { drawnTexture } from '../../../../ui/drawnTexture.ts';
import { LINE } from './measures.ts';

const SIZE = { width: 40, height: 32 };

const frameOf = (number: number): Rectangle =>
  new Rectangle(tailOf(number) * SIZE.width, headOf(number) * SIZE.height, SIZE.width, SIZE.height);

/** One sheet for all numbers: a hundred texts would be a hundred textures to bind in every frame. */
const sheet = drawnTexture(LINE * SIZE.width, LINE * SIZE.height, (context) => {
  context.font = 'bold 23px Tahoma, Arial, "Be Vietnam Pro", sans-serif';
  Object.assign(context, { textAlign: 'center', textBaseline: 'middle' });
  Object.assign(context, { fillStyle: '#ffffff', strokeStyle: '#000000', lineWidth: 4, lineJoin: 'round' });
  for (let number = 0; number < NUMBERS; number++) {
    const { x, y } = frameOf(number);
    const middle = [x + SIZE.width / 2, y + SIZE.height / 2 + 1] as const;
    context.strokeText(`${number}`, ...middle);
    context.fillText(`${number}`, ...middle);
  }
});

const pictures: Texture[] = [];

export const numberPicture = (number: number): Texture =>
  (pictures[number] ??= new Texture({ source: sheet().source, frame: frameOf(number) }));
