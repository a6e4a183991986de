import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { isBigTotal, totalOfDice } from '../../../../rules/betting/taixiu.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { centredSprite } from '../../../shared/sceneParts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { diePicture, game } from '../game.ts';
import { ANNOUNCEMENT } from '../styles.ts';

const ATLAS = 'AtlasBoxDice';
const MIDDLE_X = 70;
const CUP = { y: -150, lowY: 155, goneY: -200, seconds: 0.4 };
const PLATE = { y: 150, parkedY: -140, parkedScale: 0.4 };
const DIE_SCALE = { shown: 1.5, parked: 0.9 };
const DIE_PLACES = [
  { shown: { x: -30, y: 102 }, parked: { x: 5, y: -166 } },
  { shown: { x: 40, y: 90 }, parked: { x: 50, y: -176 } },
  { shown: { x: 110, y: 102 }, parked: { x: 95, y: -166 } },
];
const RESULT_BOX = { y: 300, height: 56, radius: 10, margin: 50 };
const [DARK_RED, GOLD] = [0x8b0000, 0xd9a441];

/** Seconds from the start of the shake. */
const [DIM_AT, DICE_SHOW_AT, PARK_AT, PARKED_AT] = [0.5, 3, 6, 6.5];

const scaleOf = (scale: number): { x: number; y: number } => ({ x: scale, y: scale });

/** Shakes the cup, shows the dice with their total, and parks them at the top of the table. */
export class TaiXiuDiceShaker extends GameCompo {
  /** When the cup is gone. */
  static readonly OPEN_AT = DICE_SHOW_AT + CUP.seconds;
  static readonly PARKED_AT = PARKED_AT;

  listDiemOfDices: readonly (number | string)[] = [];
  /** Takes all touches while it shows. */
  readonly dimSheet = new Sprite({ texture: game().overlayGame, eventMode: 'static' });
  private readonly _plate = centredSprite(texture(ATLAS, 'Foot'), MIDDLE_X);
  private readonly _cup = centredSprite(texture(ATLAS, 'HopLac'), MIDDLE_X);
  private readonly _dice = DIE_PLACES.map(() => new Sprite());
  private readonly _shakeText = makeText(messageText('Shake'), ANNOUNCEMENT, 65, -70, Anchor.CENTRE);
  private readonly _resultFrame = new Graphics();
  private readonly _resultText = makeText('', { fontFamily: 'Times New Roman', fontSize: 24, fill: DARK_RED });
  private readonly _resultBox = new Container({ y: RESULT_BOX.y, children: [this._resultFrame, this._resultText] });
  private _show?: gsap.core.Timeline;

  protected build(): void {
    const parts = [this._plate, ...this._dice, this._cup, this._resultBox, this._shakeText];
    this.dimSheet.setSize(AppInfo.appRealWidth, AppInfo.appRealHeight);
    this.dimSheet.position.set(-this.x, -this.y);
    this.addChild(this.dimSheet, ...parts);
    for (const part of parts) part.eventMode = 'none';
    this.reset();
  }

  /** A triple is called big or small here like any other throw. */
  set textResult(total: number) {
    const { _resultText: text } = this;
    const { height, radius, margin } = RESULT_BOX;
    text.text = `${total}${messageText(isBigTotal(total) ? 'ResultTAI' : 'ResultXIU')}`;
    const width = text.width + margin;
    text.position.set(margin / 2, (height - text.height) / 2);
    this._resultFrame.clear().roundRect(0, 0, width, height, radius).paint(0xffffff, 1, 3, DARK_RED);
    this._resultFrame.roundRect(6, 6, width - 12, height - 12, radius - 4).stroke({ width: 1.5, color: GOLD });
    this._resultBox.x = (AppInfo.appRealWidth - width) / 2 - this.x;
  }

  showResultDice(): void {
    this.reset();
    this._show = this.keep(gsap.timeline());
    this._shake(this._show);
    this._open(this._show);
    this._moveFoot(this._show);
  }

  /** Also ends a running shake. */
  reset(): void {
    this._show?.kill();
    for (const child of this.children) child.visible = false;
    Object.assign(this._plate, { y: PLATE.y, scale: 1 });
    Object.assign(this._cup, { y: CUP.y, scale: 0 });
    this._dice.forEach((die, index) => Object.assign(die, DIE_PLACES[index]!.shown, { scale: DIE_SCALE.shown }));
  }

  onCompleteLacHop(): void {
    const faces = this.listDiemOfDices.map(Number);
    this._dice.forEach((die, index) => (die.texture = diePicture(faces[index] ?? 0)));
    this.textResult = totalOfDice(faces);
    for (const part of [this._plate, ...this._dice, this._resultBox]) part.visible = true;
    this._shakeText.visible = false;
  }

  private _shake(show: gsap.core.Timeline): void {
    const { _cup: cup } = this;
    cup.visible = true;
    show
      .to(cup.scale, { ...scaleOf(1), duration: CUP.seconds, ease: 'back.out(3)' }, 0)
      .call(() => game().soundController.playSoundLacXiNgauTaiXiu(), [], CUP.seconds)
      .to(cup, { y: CUP.lowY, duration: 0.1, ease: 'none', repeat: 12, yoyo: true }, CUP.seconds)
      .call(() => void (this.dimSheet.visible = this._shakeText.visible = true), [], DIM_AT);
  }

  private _open(show: gsap.core.Timeline): void {
    const { _cup: cup } = this;
    const lift = { duration: CUP.seconds, ease: 'none' };
    show
      .call(() => this.onCompleteLacHop(), [], DICE_SHOW_AT)
      .to(cup.scale, { ...lift, ...scaleOf(0.1) }, DICE_SHOW_AT)
      .to(cup, { ...lift, y: CUP.goneY, onComplete: () => void (cup.visible = false) }, DICE_SHOW_AT);
  }

  private _moveFoot(show: gsap.core.Timeline): void {
    const move = (part: Container, place: gsap.TweenVars, scale: number): void => {
      const duration = PARKED_AT - PARK_AT;
      show.to(part, { ...place, duration }, PARK_AT).to(part.scale, { ...scaleOf(scale), duration }, PARK_AT);
    };
    show.call(() => void (this.dimSheet.visible = this._resultBox.visible = false), [], PARK_AT);
    move(this._plate, { y: PLATE.parkedY }, PLATE.parkedScale);
    this._dice.forEach((die, index) => move(die, DIE_PLACES[index]!.parked, DIE_SCALE.parked));
  }
}
