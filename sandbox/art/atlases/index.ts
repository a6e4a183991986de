import type { AtlasTable } from '../frames.ts';
import { bossCentaur } from './bossCentaur.ts';
import { bossFestive } from './bossFestive.ts';
import { bossFish } from './bossFish.ts';
import { bossMedusa } from './bossMedusa.ts';
import { bossSevenSeas } from './bossSevenSeas.ts';
import { chat } from './chat.ts';
import { fishEffects } from './fishEffects.ts';
import { fishGuns } from './fishGuns.ts';
import { fishSea } from './fishSea.ts';
import { fishSeats } from './fishSeats.ts';
import { fishShoal } from './fishShoal.ts';
import { general } from './general.ts';
import { goldenFang } from './goldenFang.ts';
import { gunsBoss } from './gunsBoss.ts';
import { gunsSkill } from './gunsSkill.ts';
import { lobby } from './lobby.ts';
import { lobbyEffects } from './lobbyEffects.ts';
import { lobbyOcean } from './lobbyOcean.ts';
import { luckyDragons } from './luckyDragons.ts';
import { overlays } from './overlays.ts';
import { popupBrisa } from './popupBrisa.ts';
import { popupButtons } from './popupButtons.ts';
import { popupLanguage } from './popupLanguage.ts';
import { popupReward } from './popupReward.ts';
import { popupStyle } from './popupStyle.ts';
import { sideGames } from './sideGames.ts';
import { slotEffects } from './slotEffects.ts';
import { slotHud } from './slotHud.ts';
import { specimens } from './specimens.ts';
import { start } from './start.ts';
import { tableLobby } from './tableLobby.ts';
import { tableSeat } from './tableSeat.ts';
import { thanTai } from './thanTai.ts';
import { tournament } from './tournament.ts';

/** All tables of frames by the name of their file in this folder (without ".ts"). */
export const tables: Record<string, AtlasTable> = {
  general,
  bossCentaur,
  bossFestive,
  bossFish,
  bossMedusa,
  bossSevenSeas,
  fishEffects,
  fishGuns,
  fishSea,
  fishSeats,
  fishShoal,
  gunsBoss,
  gunsSkill,
  lobby,
  lobbyEffects,
  lobbyOcean,
  start,
  chat,
  luckyDragons,
  slotEffects,
  slotHud,
  goldenFang,
  thanTai,
  overlays,
  tableLobby,
  tournament,
  sideGames,
  specimens,
  popupBrisa,
  popupButtons,
  popupLanguage,
  popupReward,
  popupStyle,
  tableSeat,
};
