import { Texture } from 'pixi.js';
import type { Container } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { after, createStage } from '../../../../../test/overlayStage.ts';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { GlobalConstants } from '../../../../core/GlobalConstants.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { SlotChatPanel } from './SlotChatPanel.ts';

class Panel extends SlotChatPanel {
  protected get art() {
    const picture = new Texture({
      source: Texture.WHITE.source,
      orig: { x: 0, y: 0, width: 215, height: 290 } as never,
    });
    return {
      background: picture,
      track: picture,
      thumb: picture,
      button: { up: picture, hover: picture, down: picture },
      header: {},
    };
  }
}

function openGame() {
  const { overlays, preLoader } = createStage();
  Object.assign(PreLoaderConfig, {
    miniGameConfig: { GameID: GlobalConstants.LuckyDragonsGameId },
    MaxCharChat: 100,
    CompoChat: { visible: true },
  });
  const compoChat = new Panel();
  AppInfo.gameMovie = { componentController: { compoChat } } as never;
  preLoader.layerComponent.addChild(compoChat);
  compoChat.init();
  const { compoPrivateChat: chat, toastChat } = overlays;
  return { compoChat, chat, toastChat, layer: preLoader.layerComponent };
}

test('the chat slides in for those who want to write, and its lines show as toasts for all others', () => {
  const { compoChat, chat, toastChat } = openGame();
  const focus = vi.spyOn(chat.mainMovie.txtInput, 'focus').mockImplementation(() => {});
  const toasts = toastChat.containerBox.children;
  const press = (key: { key: string; id?: number }) => compoChat.onOpenCompoChat(key as KeyboardEvent);

  after(0.6);
  expect([chat.x, toasts.length], 'a newcomer hears of the chat').toEqual([-210, 1]);
  press({ key: 'Enter' });
  after(0.5);
  expect(chat.x).toBe(0);
  expect(focus).toHaveBeenCalledOnce();
  chat.appendChat('Dara', 'Hello', GlobalConstants.TAB_PHONG);
  expect(toasts).toHaveLength(1);

  press({ key: 'Enter', id: 1 });
  expect(compoChat.isShowChat, 'the chat has dealt with this key itself').toBe(true);
  compoChat.onClickButtonCompoChat();
  after(0.5);
  chat.appendChat('Dara', 'Hello again', GlobalConstants.TAB_PHONG);
  expect([chat.x, toasts.length]).toEqual([-210, 2]);

  compoChat.dispose();
  expect([chat.destroyed, toastChat.destroyed], 'they belong to the app').toEqual([false, false]);
});

test('only a chat that is seen has masks, which take long to draw', () => {
  const { compoChat, chat } = openGame();
  vi.spyOn(chat.mainMovie.txtInput, 'focus').mockImplementation(() => {});
  const masks = ({ visible, mask, children }: Container): number =>
    visible ? children.reduce((sum, child) => sum + masks(child), mask ? 1 : 0) : 0;
  const slideFor = (seconds: number): number => {
    after(seconds);
    return masks(chat);
  };

  expect(slideFor(0.6)).toBe(0);
  compoChat.onClickButtonCompoChat();
  const open = slideFor(0.2);
  expect(open).toBeGreaterThan(0);
  expect(slideFor(0.3)).toBe(open);
  compoChat.onClickButtonCompoChat();
  expect([slideFor(0.2), slideFor(0.3)]).toEqual([open, 0]);
  compoChat.dispose();
});
