import { Rectangle } from 'pixi.js';
import { Observable } from '../../core/Observable.ts';
import { FormatNumber } from '../../core/utilities/coins.ts';
import { Door } from '../../net/protocol/miniGames.ts';
import { REACTION } from '../../ui/SecondTap.ts';
import { ownTexture } from '../MiniGameResources.ts';
import { label, OUTLINE, plate, setFitted, YELLOW } from '../shared/looks.ts';
import { MiniCompo } from '../shared/MiniCompo.ts';
import { MiniTextButton } from '../shared/MiniTextButton.ts';
import { doorName } from './taiXiuLooks.ts';

export interface ChosenAmount {
  valueBet: number;
  idBet: number;
}

/** In smallest bets, each with a chip of its own. */
const AMOUNTS = [1, 5, 10, 50, 100];
const PICTURES = ['chipBet', 'chipGreen', 'chipRed', 'chipPurple', 'chipOrange'];
const SIZE = { width: 440, height: 84 };
const NAME = { x: 62, width: 84 };
const CHIPS = { x: 140, pitch: 62 };

/** The chips from which an amount for one door is chosen. The origin is the top-left corner. */
export class MiniTaiXiuAmountBox extends MiniCompo {
  readonly onAmount = new Observable<ChosenAmount>();
  private readonly _doorName = label('', { fill: YELLOW, ...OUTLINE }, NAME.x, SIZE.height / 2);
  private readonly _chips: MiniTextButton[];
  private _door: number = Door.BIG;
  private _minBet = 0;

  constructor() {
    super({ label: 'miniTaiXiuAmounts', visible: false, eventMode: 'static', interactiveChildren: false });
    this.hitArea = new Rectangle(0, 0, SIZE.width, SIZE.height);
    this.addChild(plate('bgTray', SIZE.width, SIZE.height), this._doorName).position.set(
      SIZE.width / 2,
      SIZE.height / 2,
    );
    this._chips = AMOUNTS.map((times, index) => {
      const chip = new MiniTextButton(
        ownTexture(PICTURES[index]!),
        '',
        { fontSize: 18, ...OUTLINE },
        `miniTaiXiuAmount${times}`,
      );
      chip.position.set(CHIPS.x + index * CHIPS.pitch, SIZE.height / 2);
      chip.pointerTap(() => this.onAmount.notifyObservers({ valueBet: times * this._minBet, idBet: this._door }));
      return this.addChild(chip);
    });
  }

  /** Not any more while it fades away. */
  get isOpen(): boolean {
    return !!this.interactiveChildren;
  }

  /** Stays closed until the server has told the smallest bet. */
  show(door: number): void {
    this._door = door;
    setFitted(this._doorName, doorName(door), 26, NAME.width);
    this.stop('fade');
    this.alpha = 1;
    this.visible = this.interactiveChildren = this._minBet > 0;
  }

  /** A finger on its way to an amount must not hit the game below. */
  hide(): void {
    this.interactiveChildren = false;
    const onComplete = (): void => void (this.visible = false);
    this.play('fade').to(this, { alpha: 0, duration: REACTION / 1000, onComplete });
  }

  /** Blocking closes it, so that it cannot open the next round on this round's door. */
  blockBet(isBlocked: boolean): void {
    if (isBlocked) this.hide();
  }

  updateValueBets(minBet: number): void {
    this._minBet = minBet;
    this._chips.forEach((chip, index) => chip.updateText(FormatNumber(minBet * AMOUNTS[index]!)));
  }
}
