import { texture } from '../../net/resources/Atlases.ts';
import type { TextStyleRecord } from '../extensions/text.ts';
import { pictureTheme } from './Button.ts';
import { ToggleButton } from './ToggleButton.ts';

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
export class CellRenderDropDownSkin extends ToggleButton {
  value: unknown;
  currentIndex = 0;
  callBackOnClick?: (index: number) => void;

  constructor(readonly style?: TextStyleRecord) {
    const pictures = Object.entries(SKINS).map(([state, frame]) => [state, texture(ATLAS, frame)] as const);
    const theme = pictureTheme('CellRenderDropDownSkin', Object.fromEntries(pictures));
    super(theme, 'CellRenderDropDownSkin', ['up', 'hover', 'down', 'disable']);
    this.createLabel('', style ?? DROP_DOWN_TEXT);
    // The list under the entry would take the tap for its own and open again.
    this.on('pointertap', (event) => event.stopPropagation());
  }

  /** The list selects one of its entries. */
  override toggle(): void {
    this.callBackOnClick?.(this.currentIndex);
  }

  override updateLabelDimensions(): void {
    this.captionText?.position.set(90, 7);
  }
}
