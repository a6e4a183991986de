import { Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { COLLECTED_NOTES } from '../../../../net/protocol/mono.ts';
import type { Collection } from '../../../../net/protocol/mono.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { lettering } from '../looks.ts';
import { shortAmount } from './shortAmount.ts';

const SLOTS = { x: 92, pitch: 39 };
/** The upper part of the bar stays free for the row buttons, which lie over it. */
const LINES = { upper: 30, lower: 45 };

/** The money bar: the coins collected for the wheel, by kind of banknote. */
export class MonoCompoBonusInfo extends SlotCompo {
  private _slots: { icon: Sprite; amount: Text }[] = [];

  protected build(): void {
    this.eventMode = 'none';
    this.addChild(
      new Sprite(texture(atlas.background, 'bgBonusInfo')),
      centredText(messageText('txtItemBonusInfo'), lettering('fontHelvetins', 14, '#a4ff88'), 36, LINES.upper),
      centredText(messageText('txtTotalBonusInfo'), lettering('fontHelvetins', 14, '#ff9e2b'), 36, LINES.lower),
    );
    this._slots = COLLECTED_NOTES.map((id, index) => {
      const x = SLOTS.x + index * SLOTS.pitch;
      const icon = new Sprite({ anchor: 0.5, scale: 0.8, x, y: LINES.upper + 1 });
      const amount = centredText('0', lettering('RozivovoSlotNumberFreeExtra', 14), x, LINES.lower);
      amount.label = `txtCollected${id}`;
      this.addChild(icon, amount);
      return { icon, amount };
    });
    this.updateBonusInfo({});
  }

  updateBonusInfo(collection: Collection): void {
    this._slots.forEach(({ icon, amount }, index) => {
      const coins = collection[COLLECTED_NOTES[index]!];
      icon.texture = texture(atlas.money, `money${index + 1}${coins === undefined ? 'Disable' : 'Enable'}`);
      amount.text = shortAmount(game().gameBoard.setBetRate(coins ?? 0));
      fitWidth(amount, SLOTS.pitch - 2);
    });
  }
}
