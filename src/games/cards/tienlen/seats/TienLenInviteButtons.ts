import { stringText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { TextSpriteButton } from '../../../../ui/widgets/TextSpriteButton.ts';
import { POPUP_STYLE } from '../atlases.ts';
import { root } from '../game.ts';
import { bold } from '../widgets/pieces.ts';
import { Pool } from '../widgets/Pool.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';
import { PLACES, Situation } from './places.ts';

export class TienLenInviteButton extends TextSpriteButton {
  /** The situation that it stands for. */
  index = 0;

  constructor() {
    super(texture(POPUP_STYLE, 'BtnInvite'));
    this.label = 'btnPositionInvite';
    this.updateText(stringText('txtBtnInvite'), bold(14));
    this.textName.y = 20;
    this.mouseclick = () => root().popupController.showPopupInvite();
  }
}

/** The invite buttons on the empty places of the table. */
export class TienLenInviteButtons extends TienLenCompo {
  declare children: TienLenInviteButton[];

  private readonly _pool = new Pool(this, () => new TienLenInviteButton());

  addBtnInvite(index: number): void {
    const button = this.addChild(this._pool.take());
    button.index = index;
    button.position.copyFrom(PLACES[index || Situation.BOTTOM] ?? this);
  }

  removeBtnInvite(index: number): TienLenInviteButton | undefined {
    const button = this.children.find((shown) => shown.index === index);
    if (button) this._pool.release(button);
    return button;
  }

  removeAll(): void {
    for (const button of this.children.slice()) this._pool.release(button);
  }
}
