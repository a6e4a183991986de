import { texture } from '../../../net/resources/Atlases.ts';
import { TokenWinEffect } from './TokenWinEffect.ts';

export class TicketWinEffect extends TokenWinEffect {
  protected readonly picture = texture('AtlasEffectsInGame', 'ticket');
}
