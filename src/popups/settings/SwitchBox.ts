import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { Observable } from '../../core/Observable.ts';
import { drawnPlate } from '../../ui/drawnTexture.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../ui/extensions/text.ts';

export interface SwitchLook {
  track: Texture;
  knob: Texture;
}

const box = (width: number, fill: string, edge: string): (() => Texture) =>
  drawnPlate(width, 60, { fill, edge, radius: 10 });
const PLAIN_TEXT = { fontFamily: 'Myriad Pro', fontSize: '19pt', stroke: 0xffffff, strokeThickness: 3 };
const plainTrack = box(150, '#2ded46bf', '#ffffff');
const plainKnob = box(70, '#ffffff', '#ffffff80');

/** A switch whose knob slides to the other end at each tap. */
export class SwitchBox extends Container {
  readonly obsClickBox = new Observable<SwitchBox>();

  private readonly _bgSwitch = new Sprite();
  private readonly _buttonSwitch = new Sprite();
  private readonly _txtTurnOn: Text;
  private readonly _txtTurnOff: Text;
  private _isSelected = false;

  constructor(
    /** Without pictures the switch draws itself. */
    private readonly _looks?: { on: SwitchLook; off: SwitchLook },
    textOn = 'ON',
    textOff = 'OFF',
    name = '',
  ) {
    super({ label: name });
    this._txtTurnOn = stateText(textOn, _looks ? { fill: 0xffffff } : { ...PLAIN_TEXT, fill: 0x2eb924 });
    this._txtTurnOff = stateText(textOff, _looks ? { fill: 0xa8a8a8 } : { ...PLAIN_TEXT, fill: 0 });
    this.addChild(this._bgSwitch, this._buttonSwitch, this._txtTurnOn, this._txtTurnOff);
    this.interactButtonMode = true;
    this.mouseclick = () => this.onMouseDown();
    this.selected = false;
  }

  get selected(): boolean {
    return this._isSelected;
  }
  /** Sets the state at once, without notifying the owner. */
  set selected(value: boolean) {
    gsap.killTweensOf(this._buttonSwitch);
    this._show(value);
    this._buttonSwitch.x = this._knobPlace;
  }

  get enable(): boolean {
    return this.interactButtonMode;
  }
  set enable(value: boolean) {
    this.interactButtonMode = value;
    this.interactiveChildren = value;
  }

  onMouseDown(): void {
    this._show(!this._isSelected);
    gsap.killTweensOf(this._buttonSwitch);
    gsap.to(this._buttonSwitch, { x: this._knobPlace, duration: 0.2, ease: 'none' });
    this.obsClickBox.notifyObservers(this);
  }

  private get _knobPlace(): number {
    return this._isSelected ? this._bgSwitch.width - this._buttonSwitch.width : 0;
  }

  private _show(selected: boolean): void {
    this._isSelected = selected;
    const { track, knob } = this._looks?.[selected ? 'on' : 'off'] ?? { track: plainTrack(), knob: plainKnob() };
    this._bgSwitch.texture = track;
    this._buttonSwitch.texture = knob;
    this._buttonSwitch.y = (track.height - knob.height) / 2;
    // The text stands where the knob isn't.
    const inset = track.width / (this._looks ? 3 : 4);
    this._txtTurnOn.position.set(inset, track.height / 2);
    this._txtTurnOff.position.set(track.width - inset, track.height / 2);
    this._txtTurnOn.visible = selected;
    this._txtTurnOff.visible = !selected;
  }
}

function stateText(text: string, look: TextStyleRecord): Text {
  const style = toTextStyle({ fontFamily: 'Arial', fontSize: 20, fontWeight: 'bold', ...look });
  return new Text({ text, style, anchor: 0.5 });
}
