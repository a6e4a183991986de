import { Circle } from 'pixi.js';
import { messageText } from '../../../core/texts.ts';
import { fitWidth } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { TextureButton } from '../../../ui/widgets/TextureButton.ts';
import { itemTexture } from '../LuckySpinCompo.ts';

const RADIUS = 90;
const LABEL: TextStyleRecord = { fontWeight: 'bold', stroke: '#5a0a14', lineJoin: 'round', dropShadow: true };

/** `centre` is that of the round area that takes taps, from the picture's corner. */
const SKINS: Record<'default' | 'ombrel', { centre: number; style: TextStyleRecord }> = {
  default: {
    centre: 115,
    style: {
      fontSize: 40,
      fill: '#ffffff',
      strokeThickness: 4,
      dropShadowColor: '#ffe27a',
      dropShadowBlur: 10,
      dropShadowDistance: 0,
    },
  },
  ombrel: {
    centre: 130,
    style: {
      fontSize: 50,
      fill: ['#ffffff', '#ffd23a'],
      fillGradientStops: [0.5, 0.8],
      strokeThickness: 8,
      dropShadowAlpha: 0.5,
      dropShadowBlur: 4,
      dropShadowDistance: 3,
    },
  },
};

/** The button on the wheel's hub. */
export class SpinButton extends TextureButton {
  constructor() {
    const up = itemTexture('ButtonQuay');
    super(up, itemTexture('ButtonQuayHover'), up, 'ButtonSpinRotation', itemTexture('ButtonQuayDisable'));
    this.position.set(-this.width / 2, -this.height / 2);
    this.useSkin('default');
  }

  useSkin(skin: keyof typeof SKINS): void {
    const { centre, style } = SKINS[skin];
    this.hitArea = new Circle(centre, centre, RADIUS);
    const label = this.createLabel(messageText('txtBtnSpin'), {
      ...LABEL,
      ...style,
      fontFamily: fontName('fontColossalis'),
    });
    fitWidth(label, 2 * RADIUS);
    this.updateLabelDimensions();
  }
}
