import { Container } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { CardManager } from './CardManager.ts';
import { CardPool } from './CardPool.ts';

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  CardManager.destroyCards();
});

test('a released card is reset, and reused only for the same face', () => {
  const card = CardManager.getCard(7);
  expect(CardManager.getCard(7)).not.toBe(card);
  const onPress = vi.fn();
  card.on('pointerdown', onPress);
  const cover = card.addChild(new Container({ label: 'coverSprite' }));
  CardManager.releaseCard(card);
  card.emit('pointerdown', {} as never);
  expect(onPress).not.toHaveBeenCalled();
  expect([cover.destroyed, card.children.length]).toEqual([true, 0]);
  expect(CardManager.getCard(8)).not.toBe(card);
  expect(CardManager.getCard(7)).toBe(card);
  expect(card.isIdle).toBe(false);
});

test('all ids beyond the faces share the backs, and too many cards are not kept', () => {
  const back = CardPool.createCardById(60);
  expect(CardPool.getListCardPoolByID(52)).toEqual([back]);
  for (let i = 1; i < 200; i++) CardPool.createCardById(i % 52);
  CardPool.releaseAllCards();
  expect(CardPool.countAllCards()).toBe(200);
  for (let i = 0; i < 200; i++) CardPool.createCardById(52);
  CardPool.releaseAllCards();
  expect(CardPool.countAllCards()).toBe(0);
});
