/*
 * Shows an on/off state as a thumb at one end of a background and a text at the other. A press
 * flips isEnabled, swaps the texts and slides the thumb, whereas setEnabled() does the same in one
 * step and stays silent. Both take the thumb's target from _place, so isEnabled must be set before
 * it is read.
 */
import { gsap } from 'gsap';
import { Text } from 'pixi.js';
import type { Container, Sprite } from 'pixi.js';
import { toTextStyle } from '../extensions/text.ts';
import type { TextStyleRecord } from '../extensions/text.ts';
import { UIInputBase } from './UIInputBase.ts';

export interface ToggleOptions {
  background: Container;
  thumb: Sprite;
  /** Texts of the two states. */
  valueOn?: string;
  valueOff?: string;
  styleValue?: TextStyleRecord;
  enabled?: boolean;
  onToggleClick?: (toggle: UIToggleButton) => void;
  tabIndex?: number;
  tabGroup?: string | number;
}

const EDGE = 5;

/** A switch whose thumb slides between its two ends. It flips on the press. */
export class UIToggleButton extends UIInputBase {
  readonly background: Container;
  readonly thumb: Sprite;
  readonly textOn: Text;
  readonly textOff: Text;
  /**
   * Writing this field alone changes neither the thumb nor the texts; setEnabled() keeps the three
   * together.
   */
  isEnabled: boolean;

  constructor(options: ToggleOptions) {
    super(options.tabIndex, options.tabGroup);
    this.background = this.addChild(options.background);
    this.thumb = this.addChild(options.thumb);
    const { width, height } = this.background;
    const style = toTextStyle({ fill: 0xffffff, fontSize: 20, fontWeight: 'bold', ...options.styleValue });
    this.textOn = this.addChild(new Text({ text: options.valueOn ?? '', style, anchor: { x: 0, y: 0.5 } }));
    this.textOff = this.addChild(new Text({ text: options.valueOff ?? '', style, anchor: { x: 1, y: 0.5 } }));
    // Each text stands at the end that the thumb leaves free in its state: on puts the thumb right
    // and this text left.
    this.textOn.position.set(EDGE, height / 2);
    this.textOff.position.set(width - EDGE, height / 2);
    this.thumb.anchor.set(0.5);
    this.thumb.y = height / 2;
    this.isEnabled = options.enabled !== false;
    this.setEnabled(this.isEnabled);
    this.buttonMode = true;
    this.on('pointerdown', () => {
      this.isEnabled = !this.isEnabled;
      this._showTexts();
      // Without this, a press during a slide would leave two tweens pulling the thumb to opposite
      // ends.
      gsap.killTweensOf(this.thumb);
      gsap.to(this.thumb, { x: this._place, duration: 0.2, ease: 'none' });
      // Called last, so the callback already reads the new isEnabled, though the thumb is still on
      // its way.
      options.onToggleClick?.(this);
    });
  }

  /** Sets the switch at once, without calling its callback. */
  setEnabled(on: boolean): void {
    this.isEnabled = on;
    this._showTexts();
    gsap.killTweensOf(this.thumb);
    this.thumb.x = this._place;
  }

  private get _place(): number {
    // The thumb is anchored at its middle, so its centre, not its edge, comes to lie on the end of
    // the background.
    return this.isEnabled ? this.background.width : 0;
  }

  private _showTexts(): void {
    this.textOn.visible = this.isEnabled;
    this.textOff.visible = !this.isEnabled;
  }
}
