import { texture } from '../../net/resources/Atlases.ts';
import type { TextStyleRecord } from '../extensions/text.ts';
import { RIGHT_BUTTON } from '../press/PressState.ts';
import { Button, pictureTheme } from './Button.ts';

const ATLAS = 'AtlasButtonFunny';

/** Pictures of an entry by its state. The names are those of the art, whose order differs. */
const SKINS = {
  up: 'CellRenderer_selectedDisableSkin',
  hover: 'CellRenderer_selectedOverSkin',
  down: 'CellRenderer_selectedUpSkin',
  disable: 'CellRenderer_disabledSkin',
  selected_up: 'CellRenderer_selectedUpSkin',
  selected_hover: 'CellRenderer_selectedOverSkin',
  selected_down: 'CellRenderer_selectedDownSkin',
  selected_disable: 'CellRenderer_selectedOverSkin',
};

export const DROP_DOWN_TEXT: TextStyleRecord = { fontFamily: 'Arial', fontSize: 20, fill: 0x00ffff, align: 'left' };

/** One entry of a drop-down list. */
export class CellRenderDropDownSkin extends Button {
  value: unknown;
  currentIndex = 0;
  callBackOnClick?: (index: number) => void;

  private _isSelected = false;

  constructor(readonly style?: TextStyleRecord) {
    const pictures = Object.entries(SKINS).map(([state, frame]) => [state, texture(ATLAS, frame)] as const);
    const theme = pictureTheme('CellRenderDropDownSkin', Object.fromEntries(pictures));
    super(theme, 'CellRenderDropDownSkin', Object.keys(SKINS));
    this.createLabel('', style ?? DROP_DOWN_TEXT);
    this.on('pointertap', (event) => {
      // The list under the entry would take the tap for its own and open again.
      event.stopPropagation();
      if (this.enabled && event.button !== RIGHT_BUTTON) this.callBackOnClick?.(this.currentIndex);
    });
  }

  get selected(): boolean {
    return this._isSelected;
  }
  set selected(value: boolean) {
    const look = this.currentState.replace('selected_', '');
    this._isSelected = value;
    this.press.pressed = false;
    this.currentState = look;
  }

  override get currentState(): string {
    return super.currentState;
  }
  override set currentState(look: string) {
    super.currentState = this._isSelected ? `selected_${look}` : look;
  }

  override updateLabelDimensions(): void {
    this.captionText?.position.set(90, 7);
  }
}
