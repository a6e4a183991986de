import { Container } from 'pixi.js';
import { describe, expect, it, vi } from 'vitest';
import type { Popup } from '../core/ports/popups.ts';
import '../ui/extensions/display.ts';
import { PopupControllerBase } from './PopupControllerBase.ts';

class TestPopup extends Container implements Popup {
  constructor(
    readonly owner: PopupControllerBase,
    label: string,
  ) {
    super({ label });
  }
  show(): void {
    this.visible = true;
  }
  hide(): void {
    this.visible = false;
    this.owner.onHidePopup(this);
  }
}

function setUp() {
  const layer = new Container();
  const controller = new PopupControllerBase(layer);
  const [a, b, c] = ['a', 'b', 'c'].map((label) => new TestPopup(controller, label)) as [
    TestPopup,
    TestPopup,
    TestPopup,
  ];
  const layers = () => layer.children.filter((child) => child.visible).map((child) => child.label);
  return { layer, controller, a, b, c, layers };
}

describe('PopupControllerBase', () => {
  it('keeps the shade right under the top popup', () => {
    const { controller, a, b, layers } = setUp();
    controller.onShowPopup(a);
    controller.onShowPopup(b);
    expect(layers()).toEqual(['a', 'overlay', 'b']);
    controller.onShowPopup(a);
    expect(layers()).toEqual(['b', 'overlay', 'a']);
    controller.onOverlayClick();
    expect(layers()).toEqual(['overlay', 'b']);
    controller.onOverlayClick();
    expect(layers()).toEqual([]);
    expect(controller._currentPopup).toBeUndefined();
  });

  it('takes away only the popup that hides, however late or often it reports', () => {
    const { controller, a, b, c, layers } = setUp();
    for (const popup of [a, b, c]) controller.onShowPopup(popup);
    a.hide();
    expect(layers()).toEqual(['b', 'overlay', 'c']);
    a.hide();
    expect(layers()).toEqual(['b', 'overlay', 'c']);
    controller.hideAllPopup();
    controller.onShowPopup(b);
    b.visible = true;
    c.hide();
    expect(layers()).toEqual(['overlay', 'b']);
  });

  it('closes everything without running the popups own hide', () => {
    const { controller, layer, a, b, layers } = setUp();
    controller.onShowPopup(a);
    controller.onShowPopup(b);
    const hide = vi.spyOn(b, 'hide');
    controller.hideAllPopup();
    expect([layer.children.length, a.visible, b.visible, hide.mock.calls.length]).toEqual([0, false, false, 0]);
    controller.onOverlayClick();
    controller.onHidePopup();
    expect(layers()).toEqual([]);
  });

  it('never dims the screen for popups that are not there', () => {
    const { controller, layer, a, b, c, layers } = setUp();
    controller.onShowPopup(a);
    controller.onShowPopup(b);
    layer.removeChildren();
    b.hide();
    expect(layers()).toEqual([]);
    a.destroy();
    controller.onShowPopup(c);
    expect(layers()).toEqual(['overlay', 'c']);
  });
});
