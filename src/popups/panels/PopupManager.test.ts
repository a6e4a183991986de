import { Container } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { passTweens } from '../../../test/passTweens.ts';
import * as reloading from '../../core/utilities/reloadPage.ts';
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

test('a panel over a notice that nobody can close is closed by a tap beside it, and the notice is not', () => {
  const { manager, notice, tapBeside } = open();
  manager.showPopupCannotClose('Wait');
  manager.showPopup(ranking);
  tapBeside();
  expect([manager.getPopupByInfo(ranking)?.visible, notice()?.visible]).toEqual([false, true]);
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

test.each<[string, (manager: PopupManager, onAgree: () => void) => void, string, boolean]>([
  ['that nobody can close', (manager) => manager.showPopupCannotClose('Wait'), '', false],
  ['that can be closed', (manager) => manager.showPopupWithBtnClose('Read'), 'btnClose', true],
  ['that offers coins', (manager, buy) => manager.showPopupRecharge('More?', buy), 'agree btnClose', true],
  [
    'that needs a new page',
    (manager, again) => {
      vi.spyOn(reloading, 'reloadPage').mockImplementation(() => Promise.resolve(again()) as never);
      manager.showPopupRefresh('Lost');
    },
    'agree',
    false,
  ],
  [
    'with a question',
    (manager, yes) => manager.showPopupNotifyWithBtnAgreeAndDisagree('Yes?', yes),
    'agree btnClose disagree',
    true,
  ],
])('a notice %s has just its own buttons, and goes or stays at a tap beside it', (_, show, buttons, closes) => {
  const { manager, notice, tapBeside } = open();
  const onAgree = vi.fn();
  const shown = (): string =>
    ['agree', 'btnClose', 'disagree'].filter((name) => notice()!.getChildByLabel(name, true)!.visible).join(' ');
  manager.showPopupNotifyWithBtnAgreeAndDisagree('Another question before');
  show(manager, onAgree);
  expect(shown()).toBe(buttons);
  tapBeside();
  expect(notice()!.visible).toBe(!closes);
  show(manager, onAgree);
  if (buttons.startsWith('agree'))
    notice()!
      .getChildByLabel('agree')!
      .emit('pointertap', {} as never);
  expect(onAgree).toHaveBeenCalledTimes(buttons.startsWith('agree') ? 1 : 0);
});
