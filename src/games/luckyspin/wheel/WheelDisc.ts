import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { SpinItem } from '../../../net/protocol/luckySpin.ts';
import { textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import { fitWidth } from '../../../ui/extensions/text.ts';
import { centredSprite } from '../../shared/sceneParts.ts';
import { ITEMS_ATLAS, itemTexture } from '../LuckySpinCompo.ts';
import { LuckySpinWheelItem } from './LuckySpinWheelItem.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds that the wheel turns. */
    TimeSpinRotationSpin: number;
    /** Radians added to every spin: whole turns. */
    AdditionRotationSpin: number;
    /** The largest angle, in radians, between the pointer and the axis of the won slot. */
    DeltaRotation: number;
  }
}

const FULL_TURN = 2 * Math.PI;
/** Pixels around the wheel that the slots share for their names. */
const NAMES_LENGTH = 1280;
/** Whatever the number of slots. */
const LIGHT_STEP = Math.PI / 4;
const LIGHT_PHASES = 4;
/** A light touches the pointer when its x is within `reach` of the point `offset` left of the pointer. */
const TOUCH = { offset: 30, reach: 15, lever: 95 };
const TICK = { seconds: 0.1, kick: (20 * Math.PI) / 180 };

/** The wheel's picture and motion: border, slots, rim lights and the pointer that ticks against them. */
export class WheelDisc extends Container {
  readonly vongQuay = this.addChild(centredSprite(itemTexture('SprinBoder')));
  readonly spinContainer = this.addChild(new Container({ label: 'spinContainer' }));
  readonly lightContainer = this.addChild(new Container({ eventMode: 'none' }));
  readonly conTroQuay = new Sprite({
    texture: itemTexture('ConTroQuay'),
    anchor: { x: 0.5, y: 0.3 },
    eventMode: 'none',
  });
  listItems: LuckySpinWheelItem[] = [];
  listItemsLight: MovieClip[] = [];
  /** The part of the rotation that brought the last won slot under the pointer. */
  currentItemRotaion = 0;
  /** Radians between the pointer and the light that touched it last. */
  betweenAngle = 0;
  private _touchingLight?: MovieClip;

  constructor(private readonly _onTick: () => void) {
    super();
    this.vongQuay.rotation = Math.PI / 6;
    this.vongQuay.eventMode = 'none';
    // The height is that of the turned border's bounding box.
    this.conTroQuay.y = 105 - this.height / 2;
    this.addChild(this.conTroQuay);
  }

  initItemByList(records: SpinItem[], minValueCoin: number): void {
    this.listItems = records.map((record, index) => {
      const item = this.spinContainer.addChild(new LuckySpinWheelItem(record, index, minValueCoin));
      item.rotation = (FULL_TURN * index) / records.length;
      fitWidth(item.txtValue, NAMES_LENGTH / records.length);
      return item;
    });
    this.listItemsLight = records.map((_, index) => this._addLight(index, this.listItems[0]!.width));
    this.stopEffectLight();
  }

  /** Turns until the slot rests under the pointer. */
  turnTo(item: LuckySpinWheelItem, onStop: () => void): void {
    const { AdditionRotationSpin, DeltaRotation, TimeSpinRotationSpin } = PreLoaderConfig;
    const offset = FULL_TURN - item.rotation + (2 * Math.random() - 1) * DeltaRotation;
    const rotation = this.spinContainer.rotation - this.currentItemRotaion + AdditionRotationSpin + offset;
    this.currentItemRotaion = offset;
    this.listItemsLight.forEach((light, index) => light.gotoAndPlay(index % LIGHT_PHASES));
    gsap.to(this.spinContainer, {
      rotation,
      duration: TimeSpinRotationSpin,
      ease: 'back.inOut(0.2)',
      overwrite: true,
      onUpdate: () => this.onSpinUpdate(),
      onComplete: () => {
        this.stopEffectLight();
        onStop();
      },
    });
  }

  onSpinUpdate(): void {
    this.lightContainer.rotation = this.spinContainer.rotation;
    const light = this._checkCollision();
    if (light && light !== this._touchingLight) this._onTick();
    if (light || this._touchingLight) this._turnPointer(light ? -this.betweenAngle - TICK.kick : 0);
    this._touchingLight = light;
  }

  stopEffectLight(): void {
    this.listItemsLight.forEach((light, index) => light.gotoAndStop(index % LIGHT_PHASES));
  }

  private _addLight(index: number, slotWidth: number): MovieClip {
    const light = this.lightContainer.addChild(new MovieClip(textures(ITEMS_ATLAS, 'LightingSpin')));
    const angle = LIGHT_STEP * (index + 0.5);
    light.anchor.set(0.5);
    light.position.set(-(slotWidth + light.width) * Math.sin(angle), -(slotWidth + light.height) * Math.cos(angle));
    light.animationSpeed = 0.1;
    return light;
  }

  /** The first light that touches the pointer. Only x decides, so the lights on the far side touch it too. */
  private _checkCollision(): MovieClip | undefined {
    const { rotation } = this.lightContainer;
    const [sin, cos] = [Math.sin(rotation), Math.cos(rotation)];
    const turnedX = ({ x, y }: PointData): number => x * cos - y * sin;
    const light = this.listItemsLight.find(({ position }) => Math.abs(turnedX(position) + TOUCH.offset) <= TOUCH.reach);
    if (!light) return undefined;
    const { x, y } = light.position;
    this.betweenAngle = Math.atan2(x * sin + y * cos - this.conTroQuay.y, turnedX(light.position) + TOUCH.lever);
    return light;
  }

  private _turnPointer(rotation: number): void {
    gsap.to(this.conTroQuay, { rotation, duration: TICK.seconds, ease: 'none', overwrite: true });
  }
}
