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

  private readonly bgSwitch = new Sprite();
  private readonly buttonSwitch = new Sprite();
  private readonly txtTurnOn: Text;
  private readonly txtTurnOff: Text;
  private isSelected = false;

  constructor(
    /** Without pictures the switch draws itself. */
    private readonly looks?: { on: SwitchLook; off: SwitchLook },
    textOn = 'ON',
    textOff = 'OFF',
    name = '',
  ) {
    super({ label: name });
    this.txtTurnOn = stateText(textOn, looks ? { fill: 0xffffff } : { ...PLAIN_TEXT, fill: 0x2eb924 });
    this.txtTurnOff = stateText(textOff, looks ? { fill: 0xa8a8a8 } : { ...PLAIN_TEXT, fill: 0 });
    this.addChild(this.bgSwitch, this.buttonSwitch, this.txtTurnOn, this.txtTurnOff);
    this.interactButtonMode = true;
    this.mouseclick = () => this.onMouseDown();
    this.selected = false;
  }

  get selected(): boolean {
    return this.isSelected;
  }
  /** Sets the state at once, without notifying the owner. */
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

  onMouseDown(): void {
    this.show(!this.isSelected);
    gsap.killTweensOf(this.buttonSwitch);
    gsap.to(this.buttonSwitch, { x: this.knobPlace, duration: 0.2, ease: 'none' });
    this.obsClickBox.notifyObservers(this);
  }

  private get knobPlace(): number {
    return this.isSelected ? this.bgSwitch.width - this.buttonSwitch.width : 0;
  }

  private show(selected: boolean): void {
    this.isSelected = selected;
    const { track, knob } = this.looks?.[selected ? 'on' : 'off'] ?? { track: plainTrack(), knob: plainKnob() };
    this.bgSwitch.texture = track;
    this.buttonSwitch.texture = knob;
    this.buttonSwitch.y = (track.height - knob.height) / 2;
    // The text stands where the knob isn't.
    const inset = track.width / (this.looks ? 3 : 4);
    this.txtTurnOn.position.set(inset, track.height / 2);
    this.txtTurnOff.position.set(track.width - inset, track.height / 2);
    this.txtTurnOn.visible = selected;
    this.txtTurnOff.visible = !selected;
  }
}

function stateText(text: string, look: TextStyleRecord): Text {
  const style = toTextStyle({ fontFamily: 'Arial', fontSize: 20, fontWeight: 'bold', ...look });
  return new Text({ text, style, anchor: 0.5 });
}
