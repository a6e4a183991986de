import { gemTexture } from './gemTexture.ts';
import { TokenWinEffect } from './TokenWinEffect.ts';

export class GemWinEffect extends TokenWinEffect {
  protected readonly picture = gemTexture();
}
