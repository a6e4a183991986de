import { messageText } from '../../../../core/texts.ts';
import { BtnAutoSpin as BtnAutoSpinBase } from '../../framework/bar/BtnAutoSpin.ts';
import { SlotButton } from '../../framework/bar/SlotButton.ts';
import type { ButtonPictures } from '../../framework/bar/SlotButton.ts';
import { showToast } from '../../framework/showToast.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';

const pictures = (name: string, up = name): ButtonPictures => ({
  atlas: atlas.button,
  up,
  hover: `${name}Hover`,
  down: `${name}Disable`,
  disable: `${name}Disable`,
});

export class BtnAutoSpin extends BtnAutoSpinBase {
  constructor() {
    super(
      pictures('BtnAutoQuay', 'BtnAutoQuayUp'),
      pictures('BtnAutoQuaySelect', 'BtnAutoQuaySelectUp'),
      'BtnAutoSpin',
    );
  }

  /** Both switches are silent. */
  protected override playClickSound(): void {}

  resetAutoQuay(): void {
    if (this.board.autoSpinSelected) this.act();
  }
}

/** Turbo shortens the pauses between automatic spins, and nothing else. */
export class V88TurboButton extends SlotButton {
  constructor() {
    super(pictures('BtnTurbo'), 'BtnTurbo');
  }

  protected override playClickSound(): void {}

  protected act(): void {
    const { gameBoard } = game();
    gameBoard.isTurbo = !gameBoard.isTurbo;
    this.showPictures(pictures(gameBoard.isTurbo ? 'BtnTurboActive' : 'BtnTurbo'));
    showToast(messageText(gameBoard.isTurbo ? 'OnTurboSpin' : 'OffTurboSpin'));
  }
}
