import { Container, Graphics, Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { messageText } from '../../../../core/texts.ts';
import { ARROWS_PER_STAGE } from '../../../../net/protocol/thanTai.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { centredSprite, centredText } from '../../../shared/sceneParts.ts';
import { atlas } from '../atlases.ts';
import { numberStyle } from '../textStyles.ts';

/** From the bottom: the top of the lit band, and the rows of the stage's arrows and of its caption. */
const STAGES = [
  { litFrom: 520, arrowY: 555, captionY: 650 },
  { litFrom: 355, arrowY: 395, captionY: 495 },
  { litFrom: 190, arrowY: 225, captionY: 330 },
  { litFrom: 0, arrowY: 60, captionY: 165 },
];
const WIDTH = 236;
const CAPTION_X = 120;
const ARROW_X = [90, 150];
/** A stage's number stands this far above its caption. */
const NUMBER_LIFT = 50;

const picture = (frame: string) => texture(atlas.bonusGame, frame);

/** The four stages at the left edge, lit up to the one that is played, with two arrow slots each. */
export class StageLadder extends Container {
  private readonly _band = new Graphics();
  private readonly _slots: Sprite[] = [];

  constructor() {
    super({ label: 'stageLadder', eventMode: 'none' });
    const lit = new Sprite(picture('BgTangUp'));
    this.addChild(new Sprite(picture('BgTangNormal')), lit, this._band);
    lit.mask = this._band;
    STAGES.forEach(({ arrowY, captionY }, index) => {
      this.addChild(centredText(messageText('txtRoundBonus'), numberStyle(28), CAPTION_X, captionY));
      this.addChild(centredText(String(index + 1), numberStyle(60), CAPTION_X, captionY - NUMBER_LIFT));
      for (const x of ARROW_X) this._slots.push(this.addChild(centredSprite(picture('ArrowNormal'), x, arrowY)));
    });
    this._slots.forEach((slot, index) => (slot.label = `arrow${index}`));
  }

  /** Shows where a player stands who has found so many arrows. */
  showProgress(arrows: number): void {
    this._slots.forEach((slot, index) => (slot.texture = picture(index < arrows ? 'ArrowUp' : 'ArrowNormal')));
    this.changeMaskByStageIndex(Math.min(STAGES.length, Math.floor(arrows / ARROWS_PER_STAGE) + 1));
  }

  /** Stages count from 1; any other number changes nothing. */
  changeMaskByStageIndex(stage: number): void {
    const top = STAGES[stage - 1]?.litFrom;
    if (top === undefined) return;
    this._band.clear().rect(0, top, WIDTH, AppInfo.appRealHeight - top);
    this._band.fill(0xffffff);
  }

  /** Slots count from 0. */
  changeItemsArrowHasOpen(slot: number): void {
    if (this._slots[slot]) this._slots[slot].texture = picture('ArrowUp');
  }

  placeOfSlot(slot: number): PointData {
    return (this._slots[slot] ?? this._slots.at(-1)!).position;
  }
}
