import { Sprite } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { keepClear } from '../../../../ui/widgets/keepClear.ts';
import { TOURNAMENT } from '../atlases.ts';
import { root } from '../game.ts';
import { capitals } from '../texts.ts';
import { at, bold, caption, outlined, shadowed, textButton } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

/** Tells whether the player has won the round of the tournament that has just ended. */
export class TienLenTourResultOverlay extends TienLenCompo {
  private readonly _shade = this.addChild(keepClear(Graphics.Overlay()));
  private readonly _title = this.addChild(new Sprite({ x: 640, y: 100, anchor: 0.5, eventMode: 'none' }));
  private readonly _icon = this.addChild(new Sprite({ x: 640, y: 400, anchor: 0.5, eventMode: 'none' }));
  private readonly _rank = this._icon.addChild(at(90, -110, caption('', outlined(bold(64), 8, 0x7a1408))));

  constructor() {
    super({ label: 'tourResult', visible: false });
    this._shade.interactive = true;
    this._shade.mouseclick = () => this.hide();
    const look = { atlas: TOURNAMENT, frame: 'BtnRank', text: capitals('Tournament.rank'), style: shadowed(bold(28)) };
    const button = textButton('btnRank', look, () => {
      root().popupController.showPopupInfoTour();
      this.hide();
    });
    this.addChild(at(640, 600, button));
  }

  override show(won: boolean, rank: number): void {
    this._title.texture = texture(TOURNAMENT, won ? 'TextWin' : 'LoseSeeYou');
    this._icon.texture = texture(TOURNAMENT, won ? 'EmoWin' : 'EmoLose');
    this._rank.text = rank;
    this._rank.visible = won;
    this.visible = true;
  }
}
