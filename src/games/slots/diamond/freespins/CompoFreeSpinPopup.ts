import { Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { outline } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { setDragItem } from '../../../../ui/touch.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { CountDownPopupBase } from '../../parts/freespins/CountDownPopupBase.ts';
import type { CountDownPopupArt, Entrance, FreeSpinView } from '../../parts/freespins/CountDownPopupBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { EmbossedText } from '../textStyles.ts';

const captionStyle: TextStyleRecord = {
  ...outline('#030b51', 4),
  fontFamily: 'Time new Romans',
  fontSize: '22pt',
  fontWeight: 'bold',
  fill: ['#ffff3b', '#eccc24', '#ffff1b', '#e09c0f', '#ee9708'],
  padding: 20,
};

/** A banner with a heart that carries the number of free spins. */
export class CompoFreeSpinPopup extends CountDownPopupBase {
  protected override readonly countDownDrop = 130;

  private _txtNumFree!: EmbossedText;
  private _txtFreeSpin!: Text;
  protected readonly art: CountDownPopupArt = { plate: texture(atlas.freeSpin, 'BgStartFreeSpin') };

  protected buildPlate(): void {
    const heart = new Sprite({ texture: texture(atlas.freeSpin, 'ItemHeart'), anchor: 0.5, x: -260, y: 110 });
    this._txtNumFree = new EmbossedText('12', '70pt', 6, { x: -2, y: -4 });
    this._txtNumFree.position.copyFrom(heart);
    this._txtFreeSpin = centredText(messageText('txtStartFreeSpin.1').toUpperCase(), captionStyle, 0, 118);
    this.bgFreeSpin.addChild(heart, this._txtNumFree, this._txtFreeSpin);
    setDragItem(this._txtFreeSpin);
  }

  set numFree(count: number) {
    this._txtNumFree.text = count === 0 ? '' : String(count);
  }

  protected entrances(): Entrance[] {
    return [
      { node: this._txtNumFree, delay: 0.4, pulses: true },
      { node: this._txtFreeSpin, delay: 0.6 },
    ];
  }

  protected override onShown(view: FreeSpinView): void {
    game().soundController.cue(view === 'start' ? 'playSoundStartFreeDiamond' : 'playSoundEndFreeGameDiamond');
  }
}
