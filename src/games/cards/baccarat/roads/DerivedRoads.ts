/*
 * Draws three roads that are derived from the columns of the big road, and below a shared tap area
 * shows a digest and its key. The caller passes the columns for each road, getTypeRoad turns them
 * into a colour or nothing, and a colour is added to the matching grid. The digest and the key
 * arrive in separate calls, and a tap copies the key only once there is one.
 */
import { Container, Rectangle } from 'pixi.js';
import { stringText } from '../../../../core/texts.ts';
import { derivedMark } from '../../../../rules/baccarat/roads.ts';
import type { Column, RoadColour } from '../../../../rules/baccarat/roads.ts';
import { UITextInput } from '../../../../ui/kit/UITextInput.ts';
import { setNonEvent } from '../../../../ui/touch.ts';
import { makeText, WHITE } from '../parts.ts';
import { BigEyeRoadGrid, CockroachRoadGrid, SmallRoadGrid } from './grids.ts';
import { PANEL, RoadPanelBase } from './RoadPanelBase.ts';

const LINE = { fontSize: 14, fontWeight: 'bold', fill: WHITE } as const;
const FIELD_WIDTH = PANEL.width - 20;

/** The right panel: the three derived roads, and the digest and key with which a player can check a round. */
export class DerivedRoads extends RoadPanelBase {
  readonly compoBigEyeRoad = new BigEyeRoadGrid();
  readonly compoSmallRoad = new SmallRoadGrid();
  readonly compoCockroachRoad = new CockroachRoadGrid();
  /** The key; empty until the round's cards have been turned. */
  txtMD5 = '';

  private readonly _fairness = new Container({ label: 'fairness', x: 10, y: 8 });
  private readonly _digest = makeText('', LINE, { anchor: 0, label: 'txtDigest' });
  private readonly _key = new UITextInput({
    style: LINE,
    width: FIELD_WIDTH,
    height: 22,
    caretWidth: 0,
    onlyCopy: true,
  });

  constructor() {
    super();
    this._key.y = 18;
    setNonEvent(this._key);
    this._fairness.hitArea = new Rectangle(0, 0, FIELD_WIDTH, 50);
    // The value is a translated label followed by the key, so the difference in length is the
    // index where the key starts, in any language. With a label of 5 and a key of 32 characters,
    // it is 37 - 32 = 5.
    this._fairness.pointerTap(() => this._key.copy(this._key.value.length - this.txtMD5.length));
    this.addChild(this._fairness).addChild(this._digest, this._key);
    this._stackGrids(this.compoBigEyeRoad, this.compoSmallRoad, this.compoCockroachRoad);
    this.addMD5();
    this.addKeyMD5('');
  }

  updateBigEyeRoad(current: Column, back1: Column, back2: Column): void {
    // The newest column is compared with the one 1 back here, 2 back for the small road and 3 back
    // for the cockroach road. The last argument is always the column just before the compared one,
    // and the third is always the previous column. No mark is added while there is no colour.
    const colour = this.getTypeRoad(current, back1, back1, back2);
    if (colour) this.compoBigEyeRoad.addRoad(colour);
  }

  updateSmallRoad(current: Column, back1: Column, back2: Column, back3: Column): void {
    const colour = this.getTypeRoad(current, back2, back1, back3);
    if (colour) this.compoSmallRoad.addRoad(colour);
  }

  updateCockroachRoad(current: Column, back1: Column, back3: Column, back4: Column): void {
    const colour = this.getTypeRoad(current, back3, back1, back4);
    if (colour) this.compoCockroachRoad.addRoad(colour);
  }

  getTypeRoad(current: Column, compare: Column, previous: Column, older: Column): RoadColour | undefined {
    return derivedMark(current, compare, previous, older);
  }

  /**
   * True as soon as one of the three grids reports that it must be cleared for the mark it would
   * get next. The caller then clears all three, which keeps them in step.
   */
  checkCleanRoad(bigEye?: RoadColour, small?: RoadColour, cockroach?: RoadColour): boolean {
    return (
      this.compoBigEyeRoad.isClean(bigEye) ||
      this.compoSmallRoad.isClean(small) ||
      this.compoCockroachRoad.isClean(cockroach)
    );
  }

  cleanUIRoad(): void {
    for (const road of [this.compoBigEyeRoad, this.compoSmallRoad, this.compoCockroachRoad]) road.cleanUIRoad();
  }

  addMD5(digest = ''): void {
    this._digest.text = stringText('key_md5') + digest;
    // Switches the button mode off until addKeyMD5 brings a key. The key line itself is not
    // changed here.
    this._fairness.interactButtonMode = false;
  }

  addKeyMD5(key: string): void {
    // The tap handler uses this length to find the key, so it must change together with the
    // field's value.
    this.txtMD5 = key;
    this._key.value = stringText('key_result_md5') + key;
    this._fairness.interactButtonMode = key !== '';
    if (!key) this._key.blur();
  }
}
