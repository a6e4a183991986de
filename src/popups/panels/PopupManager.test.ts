import { Container } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { passTweens } from '../../../test/passTweens.ts';
import { PopupManager } from './PopupManager.ts';
import { PopupPanel } from './PopupPanel.ts';

class Ranking extends PopupPanel {}
const ranking = { name: 'Ranking', main: Ranking };

function open() {
  const manager = new PopupManager(new Container());
  const notice = () => manager.getPopupByInfo(PopupManager.Popup_Notify);
  const overlay = () => manager.layerPopup.getChildByLabel(PopupManager.NAME_OVERLAY, true);
  const tapBeside = () => overlay()?.emit('pointertap', {} as never);
  return { manager, notice, overlay, tapBeside };
}

test('a tap beside the top panel closes it, and the shade goes under the next one', () => {
  const { manager, notice, overlay, tapBeside } = open();
  const onHide = vi.fn();
  manager.showPopup(ranking);
  manager.showPopupWithBtnClose('Hello', onHide);
  manager.showPopupWithBtnClose('Hello again', onHide);
  const panels = overlay()?.parent?.children ?? [];
  expect(panels.slice(-2)).toEqual([overlay(), notice()]);

  tapBeside();
  expect(notice()?.visible).toBe(false);
  expect(onHide).toHaveBeenCalledTimes(1);
  expect(panels.slice(-2)).toEqual([overlay(), manager.getPopupByInfo(ranking)]);
  tapBeside();
  expect(overlay()?.visible).toBe(false);
});

test('a panel is out of sight while another lies above it, but not below a notice', () => {
  const { manager, tapBeside } = open();
  const isSeen = () => manager.getPopupByInfo(ranking)?.renderable;
  manager.showPopup(ranking);
  manager.showPopup({ name: 'Player', main: Ranking });
  expect(isSeen()).toBe(false);
  manager.showPopupWithBtnClose('Hello');
  expect(isSeen()).toBe(false);
  tapBeside();
  tapBeside();
  expect(isSeen()).toBe(true);
  manager.showPopupWithBtnClose('Hello');
  expect(isSeen()).toBe(true);
});

test('a notice that wants an answer stays until it has one', () => {
  const { manager, notice, tapBeside } = open();
  const onAgree = vi.fn();
  manager.showPopupAgree('Really?', onAgree);
  tapBeside();
  expect(notice()?.visible).toBe(true);
  notice()
    ?.getChildByLabel('agree')
    ?.emit('pointertap', {} as never);
  expect(onAgree).toHaveBeenCalledOnce();
  expect(notice()?.visible).toBe(false);
});

test('a notice that follows one with a time of its own stays until it is closed', () => {
  const { manager, notice, tapBeside } = open();
  manager.showPopupNotifyAutoHide('For a while');
  passTweens(1);
  tapBeside();
  manager.showPopupWithBtnClose('Read me');
  passTweens(30);
  expect(notice()?.visible).toBe(true);
  manager.showPopupNotifyAutoHide('For a while');
  manager.showPopupWithBtnClose('Read me too');
  passTweens(30);
  expect(notice()?.visible).toBe(true);
});
