import { Texture } from 'pixi.js';
import { expect, test } from 'vitest';
import { shownTexts } from '../../../../../test/benchParts.ts';
import { NodeUserInfo } from './NodeUserInfo.ts';

test("the player's name stands whole on its badge when it is short, and is cut when it is long", () => {
  const text = { x: 0, y: 0, style: {} };
  const picture = { x: 0, y: 0, size: 50, covers: 70 };
  const look = { background: Texture.EMPTY, longestName: 9, name: text, label: text, picture };
  const badge = new NodeUserInfo({ ...look, nameField: 'DisplayName', defaultPicture: Texture.EMPTY });
  badge.init();
  const shown = (DisplayName: string): string | undefined => {
    badge.onGetUserInfo({ DisplayName });
    return shownTexts(badge)[0]?.trim();
  };
  expect(['Dara', 'Chanthou', 'Chanthavy Sok'].map(shown)).toEqual(['Dara', 'Chanthou', 'Chanthavy...']);
});
