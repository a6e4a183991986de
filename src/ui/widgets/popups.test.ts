import { gsap } from 'gsap';
import { beforeEach, expect, test, vi } from 'vitest';
import { passTweens } from '../../../test/passTweens.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { GamePopupBase } from './GamePopupBase.ts';
import { PopupBase } from './PopupBase.ts';

function shown<T extends { init(): void; show(): void }>(popup: T): T {
  popup.init();
  popup.show();
  return popup;
}

beforeEach(() => {
  gsap.ticker.remove(gsap.updateRoot);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  PreLoaderConfig.DomainConfig = undefined;
});

test('missing sizes take the defaults, and a zero does so only for the older popups', () => {
  const owner = { onHidePopup: vi.fn() };
  const sizes = (popup: { _w: number; _h: number }) => [popup._w, popup._h];
  expect(sizes(new PopupBase(0, 0, '', undefined, owner))).toEqual([569, 467]);
  expect(sizes(new GamePopupBase(0, 0, '', undefined, owner))).toEqual([0, 0]);
  PreLoaderConfig.DomainConfig = { CurrentDomain: 'd', D: 'd' };
  expect(sizes(new GamePopupBase(undefined, 400, '', undefined, owner))).toEqual([755, 430]);
});

test('a popup is centred, and its close control hides it once and stops the tap', () => {
  const owner = { onHidePopup: vi.fn() };
  const popup = shown(new PopupBase(0, 0, 'Title', undefined, owner));
  expect([popup.x, popup.y, popup.visible]).toEqual([356, 127, true]);
  const tap = { stopPropagation: vi.fn() };
  popup.btnClose!.mouseclick!(tap as never);
  expect(owner.onHidePopup.mock.calls).toEqual([[popup]]);
  expect([popup.visible, tap.stopPropagation.mock.calls.length]).toEqual([false, 1]);
});

test.each([
  ['shell', PopupBase, { hasEffect: true }],
  ['game', GamePopupBase, { effectPopup: true }],
] as const)('a %s popup that is shown while it slides out stays and reports nothing', (_name, Popup, effect) => {
  const owner = { ...effect, onHidePopup: vi.fn() };
  const popup = shown(new Popup(300, 200, ' ', undefined, owner));
  passTweens(1);
  const place = popup.y;
  popup.hide();
  passTweens(0.2);
  popup.show();
  passTweens(1);
  expect([popup.visible, popup.y, owner.onHidePopup.mock.calls.length]).toEqual([true, place, 0]);
  popup.hide();
  passTweens(1);
  expect([popup.visible, owner.onHidePopup.mock.calls.length]).toEqual([false, 1]);
});

test.each([true, false])('a popup tells when it is there and when it has gone (sliding: %s)', (hasEffect) => {
  const popup = new PopupBase(300, 200, ' ', undefined, { hasEffect, onHidePopup: vi.fn() });
  const told: string[] = [];
  popup.callbackOnShowComplete = () => void told.push('there');
  popup.callbackOnHideComplete = () => void told.push('gone');
  shown(popup);
  passTweens(1);
  expect(told).toEqual(['there']);
  popup.hide();
  passTweens(1);
  expect(told).toEqual(['there', 'gone']);
});

test('a game popup is drawn anew at another size', () => {
  const popup = shown(new GamePopupBase(300, 200, 'Title', undefined, { onHidePopup: vi.fn() }));
  popup.updateSize(500, 400);
  popup.initBackGround();
  expect([popup.bg!.width, popup.background!.height, popup.backgroundTitle!.width]).toEqual([500, 400, 299]);
  popup.dispose();
  expect(popup.destroyed).toBe(true);
});
