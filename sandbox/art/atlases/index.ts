import type { AtlasTable } from '../frames.ts';
import { betting } from './betting.ts';
import { chat } from './chat.ts';
import { fishEmotions } from './fishEmotions.ts';
import { general } from './general.ts';
import { lobby } from './lobby.ts';
import { lobbyOcean } from './lobbyOcean.ts';
import { overlays } from './overlays.ts';
import { indianOwn } from './indianOwn.ts';
import { own } from './own.ts';
import { popupBrisa } from './popupBrisa.ts';
import { popupButtons } from './popupButtons.ts';
import { popupLanguage } from './popupLanguage.ts';
import { popupReward } from './popupReward.ts';
import { popupStyle } from './popupStyle.ts';
import { slotEffects } from './slotEffects.ts';
import { slotHud } from './slotHud.ts';
import { start } from './start.ts';
import { tableLobby } from './tableLobby.ts';
import { tableSeat } from './tableSeat.ts';
import { tournament } from './tournament.ts';

/** The shared tables of frames by the name of their file in this folder (without ".ts"). */
export const tables: Record<string, AtlasTable> = {
  general,
  lobby,
  own,
  indianOwn,
  lobbyOcean,
  start,
  chat,
  slotEffects,
  slotHud,
  overlays,
  tableLobby,
  tournament,
  popupBrisa,
  popupButtons,
  popupLanguage,
  popupReward,
  popupStyle,
  tableSeat,
  betting,
  fishEmotions,
};
