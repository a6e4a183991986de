import { languageText } from '../../core/texts.ts';
import { LanguageSelector } from './LanguageSelector.ts';

/** The selector in the corner of the sign-in screen: its title ends where the box begins. */
export class LanguageSelectorLogin extends LanguageSelector {
  constructor() {
    super({
      hasStrip: false,
      title: {
        fontFamily: 'Arial',
        fontWeight: 'bold',
        fontSize: 22,
        fill: 0x7df3ff,
        dropShadow: true,
        dropShadowAngle: 1.5,
        dropShadowDistance: 5,
        dropShadowAlpha: 0.5,
      },
      shown: { x: 20, y: 19, radius: 17, scale: 1, nameX: 22, fontSize: 15 },
      rows: { x: 25, y: 50, gap: 15, width: 140, radius: 15, scale: 0.92, nameGap: 0, fontSize: 15 },
    });
  }

  override updateLang(): void {
    this.title.text = languageText('key_text_select_language');
    this.title.anchor.set(1, 0.5);
    this.title.x = 20;
    this.box.position.set(20, 5);
  }
}
