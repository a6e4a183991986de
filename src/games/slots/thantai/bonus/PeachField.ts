import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import type { BonusPick } from '../../../../net/protocol/slots.ts';
import { ARROW } from '../../../../net/protocol/thanTai.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { centredSprite, centredText } from '../../../shared/sceneParts.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { DARK_RED, numberStyle } from '../textStyles.ts';
import { Peach } from './Peach.ts';

const listPosXTraiDao = [321, 510, 697, 872, 1057, 321, 527, 722, 903, 1115, 390, 579, 801, 1010];
const listPosYTraiDao = [452, 439, 384, 455, 415, 279, 263, 214, 289, 263, 124, 72, 73, 119];

/** Seconds in which a peach bursts, its content appears, and fresh peaches grow. */
const SECONDS = { burst: 1, appear: 0.4, grow: 0.8 };

const PICKED = { fill: ['#ffffff', '#e9a8ff'], stroke: DARK_RED };
const MISSED = { fill: ['#ccbebe', '#7d7c7c'], stroke: '#393737' };
const MISSED_ARROW_TINT = 0x716e6e;

/** The peaches of one stage, the highlight that wanders over them, and what they have shown. */
export class PeachField extends SlotCompo {
  private _peaches: Peach[] = [];
  private _highlight!: Sprite;
  private _highlighted?: Peach | undefined;
  private readonly _contents = new Container({ label: 'listItemsResult', eventMode: 'none' });
  /** By peach: the picks of this stage and, once they have appeared, their arrows and numbers. */
  private readonly _picks = new Map<number, { value: number; view?: Container }>();
  private readonly _openings: Delay[] = [];

  constructor(private readonly _onTap: (index: number) => void) {
    super();
  }

  protected build(): void {
    const [picture] = textures(atlas.bonusGame, 'TraiDaoRun');
    this._highlight = this.addChild(new Sprite({ texture: picture!, anchor: 0.5, visible: false, eventMode: 'none' }));
    this._peaches = listPosXTraiDao.map((x, index) =>
      this.addChild(new Peach(index, { x, y: listPosYTraiDao[index]! }, () => this._onTap(index))),
    );
    this.addChild(this._contents);
  }

  get closedPeaches(): number[] {
    return this._peaches.flatMap((peach, index) => (peach.isOpen ? [] : index));
  }

  /** One of this stage's picks has brought this value. */
  hasFound(value: number): boolean {
    return [...this._picks.values()].some((pick) => pick.value === value);
  }

  /** The numbers on the screen that were picked with this value. */
  numbersOf(value: number): Container[] {
    return [...this._picks.values()].flatMap((pick) => (pick.value === value && pick.view) || []);
  }

  /** Fresh peaches grow for a new stage. */
  resetAllItemsPeach(seconds = SECONDS.grow): void {
    for (const opening of this._openings.splice(0)) opening.kill();
    for (const content of this._contents.removeChildren()) content.destroy();
    this._picks.clear();
    for (const peach of this._peaches) peach.reset(seconds);
  }

  /** Shows a stage in which these picks have been made, without animation. Found arrows lie in their slots. */
  restore(picks: readonly BonusPick[]): void {
    this.resetAllItemsPeach(0);
    for (const { itx, iid } of picks) {
      const peach = this._peaches[itx]!;
      peach.isOpen = true;
      peach.visible = false;
      this._picks.set(itx, { value: iid, ...(iid !== ARROW && { view: this._addContent(itx, iid, true) }) });
    }
  }

  /** Opens a picked peach. `onShown` gets its arrow or number when that has appeared. */
  effectPeachOpen(index: number, value: number, onShown: (content: Container) => void): void {
    this._picks.set(index, { value });
    this._showItemPeachByIndex(index, value, true, (view) => {
      this._picks.set(index, { value, view });
      onShown(view);
    });
  }

  /** Shows in grey what the other peaches hid. The highlight ends with it. */
  openAllItemsPeach(values: readonly number[]): void {
    game().soundController.cue('playShowEndBonusThanTai');
    this.stopHighlight();
    for (const index of this.closedPeaches)
      if (index < values.length) this._showItemPeachByIndex(index, values[index]!, false);
  }

  /** Draws the eye to one closed peach after another. */
  playAnimationPeachRandom(): void {
    const closed = this.closedPeaches;
    const peach = (this._highlighted = this._peaches[closed[NumberUtils.randRange(0, closed.length - 1)] ?? -1]);
    if (!peach) return;
    peach.rock();
    this._highlight.position.copyFrom(peach);
    this._highlight.visible = true;
    const motion = { duration: 0.8, ease: 'back.in(3)', yoyo: true, repeat: 5, overwrite: true };
    const near = { ...motion, alpha: 0.4, scaleX: 1, scaleY: 1, onComplete: () => this.playAnimationPeachRandom() };
    gsap.fromTo(this._highlight, { alpha: 0, scaleX: 1.6, scaleY: 1.6 }, near);
  }

  stopHighlight(): void {
    gsap.killTweensOf(this._highlight);
    this._highlight.visible = false;
  }

  private _showItemPeachByIndex(
    index: number,
    value: number,
    isPicked: boolean,
    onShown?: (content: Container) => void,
  ): void {
    const peach = this._peaches[index]!;
    if (peach === this._highlighted) this._highlight.visible = false;
    peach.playMovies();
    const show = (): void => {
      peach.visible = false;
      const content = this._addContent(index, value, isPicked);
      const shown = { alpha: 1, scaleX: 1, scaleY: 1, duration: SECONDS.appear, ease: 'none' };
      gsap.fromTo(content, { alpha: 0, scaleX: 0, scaleY: 0 }, { ...shown, onComplete: () => onShown?.(content) });
    };
    this._openings.push(this.after(SECONDS.burst, show));
  }

  private _addContent(index: number, value: number, isPicked: boolean): Container {
    const { x, y } = this._peaches[index]!;
    if (value === ARROW) {
      const arrow = this._contents.addChild(centredSprite(texture(atlas.bonusGame, 'ArrowUp'), x, y));
      if (!isPicked) arrow.tint = MISSED_ARROW_TINT;
      return arrow;
    }
    const number = centredText(String(value), { ...numberStyle(60), ...(isPicked ? PICKED : MISSED) }, x, y);
    number.label = `resultNumber${index}`;
    return this._contents.addChild(number);
  }
}
