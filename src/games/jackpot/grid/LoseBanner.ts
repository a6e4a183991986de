import { gsap } from 'gsap';
import { BitmapText, Sprite } from 'pixi.js';
import type { Container } from 'pixi.js';
import { messageText } from '../../../core/texts.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { BitmapFonts } from '../../../net/resources/bitmapFonts.ts';
import { outline } from '../../../ui/extensions/text.ts';
import { centredText } from '../../shared/sceneParts.ts';

const FONT = 'JackpotWsUserLose';
const FONT_SIZE = 75;
/** Seconds. */
const FADE = 0.45;
const HOLD = 2.1;

export class LoseBanner extends Sprite {
  constructor() {
    super({
      texture: texture('AtlasJackpotBackground', 'BGNotifyLose'),
      label: 'loseBanner',
      alpha: 0,
      visible: false,
    });
    this.setToCenterScreen();
    this.addChild(loseText()).position.set(Math.floor(this.width / 2), Math.floor(this.height / 2) - 25);
  }

  /** Fades in and out again. */
  play(onEnd: () => void): void {
    this.visible = true;
    const onComplete = (): void => {
      this.visible = false;
      onEnd();
    };
    gsap.to(this, { alpha: 1, duration: FADE, repeat: 1, repeatDelay: HOLD, yoyo: true, onComplete });
  }
}

/** A bitmap font rarely has the letters of every language. */
function loseText(): Container {
  const text = messageText('MessagesConfig.NotifyUserlose');
  const letters = BitmapFonts.get(FONT)?.chars ?? {};
  if (Array.from(text).every((letter) => letter in letters)) {
    return new BitmapText({ text, anchor: 0.5, style: { fontFamily: FONT, fontSize: FONT_SIZE, fill: 0xffffff } });
  }
  const fill = ['#ffffff', '#aab6d4'];
  return centredText(text, { fontSize: FONT_SIZE, fontWeight: 'bold', fill, ...outline('#1c2440', 8) });
}
