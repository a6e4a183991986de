import { gsap } from 'gsap';
import type { Text } from 'pixi.js';
import { beforeEach, expect, test } from 'vitest';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { ChatTab } from './ChatTab.ts';
import { CompoToolTipChat } from './CompoToolTipChat.ts';
import { ToastChat } from './ToastChat.ts';

function after(seconds: number): void {
  const end = gsap.globalTimeline.time() + seconds;
  while (gsap.globalTimeline.time() < end) gsap.updateRoot(gsap.globalTimeline.time() + 0.05);
}

beforeEach(() => {
  gsap.ticker.remove(gsap.updateRoot);
  gsap.globalTimeline.clear();
  PreLoaderConfig.TimeShowToastChat = 2;
});

test('toasts stack downwards, the oldest leaves first and the others close up', () => {
  const toasts = new ToastChat();
  const views = toasts.containerBox.children;
  toasts.addToastMessage('A', ' one ');
  after(1);
  toasts.addToastMessage('B', 'two');
  toasts.addToastMessage('C', 'three');
  after(0.5);
  const [first, second, third] = views.slice();
  expect([first!.y, second!.y, third!.y]).toEqual([0, first!.height, first!.height + second!.height].map(Math.round));
  after(1.4);
  expect([first!.destroyed, second!.destroyed, second!.y]).toEqual([true, false, 0]);
});

test('over something that lies right below, the latest line stays in its place and pushes the others up', () => {
  const toasts = new ToastChat();
  toasts.growsUp = true;
  const bottoms = ['one', 'two', 'three'].map((text) => {
    toasts.addToastMessage('A', text);
    after(0.5);
    const [oldest, latest] = [toasts.containerBox.children[0]!, toasts.containerBox.children.at(-1)!];
    return [oldest.y <= latest.y, latest.y + latest.height];
  });
  expect(bottoms).toEqual(Array(3).fill([true, bottoms[0]![1]]));
  expect(toasts.containerBox.children[0]!.y).toBeLessThan(0);
});

test('a line that comes while another leaves does not lie on the one before it', () => {
  const toasts = new ToastChat();
  toasts.growsUp = true;
  toasts.addToastMessage('A', 'one');
  after(1.8);
  toasts.addToastMessage('B', 'two');
  after(0.4);
  toasts.addToastMessage('C', 'three');
  after(1);
  const [two, three] = toasts.containerBox.children;
  expect(three!.y - two!.y).toBe(Math.round(two!.height));
});

test('a line does not rise over the one above it that still waits for a leaving one', () => {
  const toasts = new ToastChat();
  toasts.addToastMessage('A', 'one');
  after(1.9);
  toasts.addToastMessage('B', 'two');
  after(0.2);
  toasts.addToastMessage('C', 'three');
  const [, two, three] = toasts.containerBox.children;
  for (let step = 0; step < 5; step++) {
    expect(three!.y - two!.y).toBeGreaterThanOrEqual(Math.floor(two!.height));
    after(0.1);
  }
});

test('of many lines that come at once only the latest stay', () => {
  const toasts = new ToastChat();
  for (let line = 1; line <= 60; line++) toasts.addToastMessage('A', String(line));
  after(0.5);
  const views = toasts.containerBox.children;
  expect([views.length < 31, (views.at(-1)!.children.at(-1) as Text).text, views[0]!.y]).toEqual([true, '60', 0]);
  after(4);
  expect(views).toHaveLength(0);
});

test('a message stays inside the mask and keeps room for its words, however long the name is', () => {
  const toasts = new ToastChat();
  toasts.creatMaskInContainer(0, 0, 220, 720);
  for (const name of ['Dara', 'Bopha from Siem Reap'])
    toasts.addToastMessage(name, 'Who comes to the tournament tonight?');
  const messages = toasts.containerBox.children.map((view) => view.children.at(-1) as Text);
  for (const { x, style } of messages) {
    expect(style.wordWrapWidth).toBeGreaterThan(90);
    expect(x + style.wordWrapWidth).toBeLessThanOrEqual(220);
  }
});

test('lines that were hidden at once do not disturb later ones', () => {
  const toasts = new ToastChat();
  toasts.addToastMessage('A', 'one');
  toasts.hideNow();
  toasts.addToastMessage('B', 'two');
  toasts.show();
  after(1.5);
  expect(toasts.containerBox.children).toHaveLength(1);
  after(3);
  expect(toasts.containerBox.children).toHaveLength(0);
});

test('lines that slid away come back', () => {
  const toasts = new ToastChat();
  toasts.addToastMessage('A', 'one');
  after(0.5);
  toasts.hide();
  after(1);
  expect(toasts.containerBox.visible).toBe(false);
  toasts.show();
  after(0.4);
  const { visible, x, alpha } = toasts.containerBox;
  expect([visible, x, alpha]).toEqual([true, 0, 1]);
});

test.each([
  [CompoToolTipChat.TOP_LEFT, 'second\rthird'],
  [CompoToolTipChat.BOTTOM_LEFT, 'third\rsecond'],
])('in place %i the oldest line of a balloon leaves first', (place, left) => {
  const balloon = new CompoToolTipChat();
  balloon.Orient = place;
  for (const line of ['first', 'second', 'third']) balloon.addLine(line);
  after(1.6);
  expect([balloon.messageChat, balloon.visible]).toEqual([left, true]);
  after(3);
  expect([balloon.totalMessage, balloon.visible]).toEqual([0, false]);
  after(1);
  balloon.addLine('later');
  after(1.4);
  expect(balloon.visible, 'the whole time again').toBe(true);
});

test('the tab of a conversation blinks from a new message on until it is opened', () => {
  const tab = new ChatTab();
  const colours = (): number => {
    const seen = new Set<number>();
    for (let i = 0; i < 8; i++) {
      after(0.2);
      seen.add(tab.bg_mc.tint);
    }
    return seen.size;
  };
  expect([0, 2, 1].map((look) => (tab.changeTabState(look as 0 | 1 | 2), colours()))).toEqual([1, 2, 1]);
});
