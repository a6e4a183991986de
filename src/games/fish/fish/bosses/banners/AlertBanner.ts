import { listText } from '../../../../../core/texts.ts';
import { RoomEffect } from '../../../effects/RoomEffect.ts';
import type { BanCa } from '../../../room/BanCa.ts';
import { FlashingTitle } from './FlashingTitle.ts';

/** A title that drops into the room and slides away. It is used once. */
export class AlertBanner extends RoomEffect {
  private _title!: FlashingTitle;

  constructor(
    room: BanCa,
    private readonly _text = '',
  ) {
    super(room);
    this.name = 'alertBanner';
  }

  protected override build(): void {
    this.room.gameBoard.listEffects.add(this);
    this._title = this.addChild(new FlashingTitle(this._text || listText('RedAlert'), 100, 'white'));
  }

  showEffectDrop(): void {
    this.timeline = this._title.drop().call(() => this.dispose());
  }
}
