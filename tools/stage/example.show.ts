import { Text } from 'pixi.js';
import type { Show } from './stage.ts';

export const show: Show = (stage) => {
  stage.addChild(new Text({ text: 'The stage is empty', label: 'hello', x: 40, y: 40, style: { fill: 'white' } }));
};
