import { Text } from 'pixi.js';
import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { AppInfo } from '../../../core/AppInfo.ts';
import type { PopupOwner } from '../../../core/ports/popups.ts';
import { createTestRoom } from '../../../../test/fishRoom/createTestRoom.ts';
import { PopupUserLeaveGame } from './PopupUserLeaveGame.ts';

const textsIn = (node: Container): string[] =>
  node.children.flatMap((child) => (child instanceof Text ? [child.text] : textsIn(child)));

test("the balance has a name also where the portal doesn't name its currency", () => {
  const { room } = createTestRoom({ players: 1 });
  AppInfo.gameMovie = room;
  const popup = new PopupUserLeaveGame({} as PopupOwner);
  popup.init();
  popup.showStatistical();
  expect(textsIn(popup).find((text) => /: \d/.test(text))).toMatch(/^Coin: /);
  room.dispose();
});
