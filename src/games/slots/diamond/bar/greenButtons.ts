import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { fitWidth, outline } from '../../../../ui/extensions/text.ts';
import { SpriteButton } from '../../../../ui/widgets/SpriteButton.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { novecento } from '../textStyles.ts';
import { speaks } from '../speaks.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The range from which the board's `numAutoSpin` is drawn. */
    AutoSpinConfig?: { Enable: boolean; MinValue: number; MaxValue: number };
  }
}

const LABEL_SIZE = 21;

/** A green button with a word on it. */
abstract class GreenButton extends SpriteButton {
  constructor(name: string, textKey: string, khmerSize = LABEL_SIZE) {
    super(texture(atlas.button, 'BtnGreen'), name);
    const size = speaks('key_language_cambodia') ? khmerSize : LABEL_SIZE;
    const label = this.createLabel(messageText(textKey), {
      ...novecento(size),
      ...outline('#7eff39', 3),
      fill: '#014914',
    });
    fitWidth(label, this.texture.width - 14);
    this.mouseclick = () => this.onClick();
  }

  abstract onClick(): void;
}

/** Switches automatic play. Switching it on starts no spin. */
export class BtnAutoSpin extends GreenButton {
  constructor() {
    super('BtnAutoSpin', 'txtAutoSpin');
  }

  onClick(): void {
    const { gameBoard, displayController } = game();
    gameBoard.numAutoSpin = this.getNumAutoSpin() ?? gameBoard.numAutoSpin;
    displayController.toggleAutoSpin();
    this.texture = texture(atlas.button, gameBoard.autoSpinSelected ? 'BtnAutoSpinActive' : 'BtnGreen');
  }

  /** Undefined unless the configuration asks for a random number of spins. */
  getNumAutoSpin(): number | undefined {
    const range = PreLoaderConfig.AutoSpinConfig;
    return range?.Enable ? NumberUtils.randRange(range.MinValue, range.MaxValue) : undefined;
  }
}

/** Chooses the highest level that the balance covers. */
export class BtnBetAll extends GreenButton {
  constructor() {
    super('BtnBetAll', 'txtBetAll', 18);
  }

  onClick(): void {
    game().soundController.cue('playBet');
    game().displayController.betAll();
  }
}
