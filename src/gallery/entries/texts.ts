/*
 * Shows text drawing in two entries: one style with plain and with gradient fill, and one line
 * that mixes styles by tag.
 */
import { Text } from 'pixi.js';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { MultiStyleText } from '../../ui/extensions/MultiStyleText.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import type { Entries } from '../Entries.ts';

const khmer = 'សូមស្វាគមន៍មកកាន់ហ្គេមបាញ់ត្រីដ៏រំភើបបំផុត ឈ្នះកាក់រាល់ថ្ងៃ និងលេងជាមួយមិត្តភក្តិរបស់អ្នកនៅគ្រប់ទីកន្លែង';

export const texts: Entries = {
  TextStyle(place) {
    const style = { fontSize: 26, wordWrap: true, wordWrapWidth: 360 };
    const fills = [[0xffffff], ['#ffff00', '#ffff76', '#ffc516', '#ffd519']];
    // The first round gives Khmer text with no outline or shadow, the second an English line with
    // an outline of 5 and a shadow.
    fills.forEach((fill, index) => {
      const text = new Text({
        text: index ? 'Gradient, outline and shadow' : khmer,
        style: toTextStyle({ ...style, fill, stroke: 0x5a2a00, strokeThickness: index * 5, dropShadow: !!index }),
      });
      // The box is as wide as the wrap width and as tall as the wrapped text, and being added
      // first it lies behind.
      place.addChild(Graphics.Rectangle(index * 420, 0, 360, text.height, 0x3b1a61));
      text.x = index * 420;
      place.addChild(text);
    });
  },

  // The tag names in the string must match the style keys, and text outside tags takes default.
  MultiStyleText(place) {
    place.addChild(
      new MultiStyleText('Player <b>Sokha</b> won <coin>200.000</coin> coins', {
        default: { fill: 0xffffff, fontSize: 28 },
        b: { fill: 0x74c0fc, fontWeight: 'bold' },
        coin: { fill: 0xffd34d, fontSize: 36, fontWeight: 'bold' },
      }),
    );
  },
};
