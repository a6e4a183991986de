import { Text } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { isOmbrelSkin } from '../../../core/skin.ts';
import { messageText } from '../../../core/texts.ts';
import { textures } from '../../../net/resources/Atlases.ts';
import { outline, toTextStyle } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { ParticleEffect } from '../../../ui/particles/ParticleEffect.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { GameCompo } from '../../shared/GameCompo.ts';
import { addCompo } from '../../shared/sceneParts.ts';
import { ITEMS_ATLAS } from '../LuckySpinCompo.ts';

/** From the bottom to the top. `frame` is a place in the list "BubbleFly". */
const BUBBLES = [
  { frame: 3, key: 'ConfigParticleBubblesInLobbyGreen', x: 1040, y: 690 },
  { frame: 1, key: 'ConfigParticleBubbles1InLobbyGreen', x: 160, y: 410 },
  { frame: 2, key: 'ConfigParticleBubblesInLobbyGreen', x: 285, y: 680 },
  { frame: 0, key: 'ConfigParticleBubbles1InLobbyGreen', x: 920, y: 450 },
] as const;

const GLOWING: TextStyleRecord = {
  fontSize: 50,
  fontWeight: 'bold',
  dropShadow: true,
  dropShadowDistance: 0,
  dropShadowBlur: 10,
};

/** The game's title, and the bubbles that rise behind the wheel. */
export class LuckySpinHeader extends GameCompo {
  protected build(): void {
    const style = toTextStyle({ ...GLOWING, ...(isOmbrelSkin() ? this._getStyleOmbrel() : this._getStyleNormal()) });
    const title = this.addChild(new Text({ text: messageText('txtGameName'), style, y: 5 }));
    title.x = (AppInfo.appRealWidth - title.width) / 2;
    this._onAutoPlayEffectParticle();
  }

  private _onAutoPlayEffectParticle(): void {
    const pictures = textures(ITEMS_ATLAS, 'BubbleFly');
    for (const { frame, key, x, y } of BUBBLES) {
      const config = PreLoaderConfig[key];
      if (config) addCompo(this, new ParticleEffect(pictures[frame % pictures.length]!, config)).playParticle(x, y);
    }
  }

  private _getStyleOmbrel(): TextStyleRecord {
    return {
      fontFamily: fontName('fontHelvetins'),
      fill: [0xffffff, 0xc2f0ff],
      fillGradientStops: [0.4, 0.8],
      ...outline(0x004b5d, 8),
      dropShadowColor: 0x00baff,
    };
  }

  private _getStyleNormal(): TextStyleRecord {
    return {
      fontFamily: fontName('fontColossalis'),
      fill: ['#ffe49e', '#ff5531', '#ff9d7d'],
      stroke: '#d91c00',
      strokeThickness: 6,
      lineJoin: 'bevel',
      dropShadowColor: '#ffffff',
    };
  }
}
