import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { Observable } from '../../core/Observable.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';

export interface SwitchLook {
  track: Texture;
  knob: Texture;
}

/** A switch whose knob slides to the other end at each tap. */
export class SwitchBox extends Container {
  readonly _obsClickBox = new Observable<SwitchBox>();

  private readonly bgSwitch = new Sprite();
  private readonly buttonSwitch = new Sprite();
  private readonly txtTurnOn: Text;
  private readonly txtTurnOff: Text;
  private isSelected = false;

  constructor(
    private readonly looks: { on: SwitchLook; off: SwitchLook },
    textOn = 'ON',
    textOff = 'OFF',
    name = '',
  ) {
    super({ label: name });
    this.txtTurnOn = stateText(textOn, 0xffffff);
    this.txtTurnOff = stateText(textOff, 0xa8a8a8);
    this.addChild(this.bgSwitch, this.buttonSwitch, this.txtTurnOn, this.txtTurnOff);
    this.interactButtonMode = true;
    this.mouseclick = () => this.onMouseDown();
    this.selected = false;
  }

  get selected(): boolean {
    return this.isSelected;
  }
  /** Shows a state at once, without telling anybody. */
  set selected(value: boolean) {
    gsap.killTweensOf(this.buttonSwitch);
    this.show(value);
    this.buttonSwitch.x = this.knobPlace;
  }

  get enable(): boolean {
    return this.interactButtonMode;
  }
  set enable(value: boolean) {
    this.interactButtonMode = value;
    this.interactiveChildren = value;
  }

  addCallBackClick(callback: (box: SwitchBox) => void, scope?: object): void {
    this._obsClickBox.add(callback, -1, false, scope);
  }

  onMouseDown(): void {
    this.show(!this.isSelected);
    gsap.killTweensOf(this.buttonSwitch);
    gsap.to(this.buttonSwitch, { x: this.knobPlace, duration: 0.2, ease: 'none' });
    this._obsClickBox.notifyObservers(this);
  }

  private get knobPlace(): number {
    return this.isSelected ? this.bgSwitch.width - this.buttonSwitch.width : 0;
  }

  private show(selected: boolean): void {
    this.isSelected = selected;
    const { track, knob } = selected ? this.looks.on : this.looks.off;
    this.bgSwitch.texture = track;
    this.buttonSwitch.texture = knob;
    this.buttonSwitch.y = (track.height - knob.height) / 2;
    // The text stands where the knob isn't.
    this.txtTurnOn.position.set(track.width / 3, track.height / 2);
    this.txtTurnOff.position.set((track.width * 2) / 3, track.height / 2);
    this.txtTurnOn.visible = selected;
    this.txtTurnOff.visible = !selected;
  }
}

function stateText(text: string, fill: number): Text {
  const style = toTextStyle({ fontFamily: 'Arial', fontSize: 20, fontWeight: 'bold', fill });
  return new Text({ text, style, anchor: 0.5 });
}
