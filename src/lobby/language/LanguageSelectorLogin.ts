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
      flagX: 30,
      flagRadius: 17,
      nameX: 26,
      fontSize: 18,
      rowX: 30,
      rowHeight: 46,
      rowRadius: 15,
      rowFontSize: 17,
    });
  }

  override updateLang(): void {
    this.title.text = languageText('key_text_select_language');
    this.title.anchor.set(1, 0.5);
    this.title.x = 12;
    this.box.position.set(20, 5);
  }
}
