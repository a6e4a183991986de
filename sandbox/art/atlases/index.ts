import type { AtlasTable } from '../frames.ts';
import { bossCentaur } from '../../games/fish/art/bossCentaur.ts';
import { bossFestive } from '../../games/fish/art/bossFestive.ts';
import { bossFish } from '../../games/fish/art/bossFish.ts';
import { bossMedusa } from '../../games/fish/art/bossMedusa.ts';
import { bossSevenSeas } from '../../games/fish/art/bossSevenSeas.ts';
import { chat } from './chat.ts';
import { fishEffects } from '../../games/fish/art/fishEffects.ts';
import { fishGuns } from '../../games/fish/art/fishGuns.ts';
import { fishSea } from '../../games/fish/art/fishSea.ts';
import { fishSeats } from '../../games/fish/art/fishSeats.ts';
import { fishShoal } from '../../games/fish/art/fishShoal.ts';
import { general } from './general.ts';
import { goldenFang } from '../../games/goldenfang/art/index.ts';
import { gunsBoss } from '../../games/fish/art/gunsBoss.ts';
import { gunsSkill } from '../../games/fish/art/gunsSkill.ts';
import { lobby } from './lobby.ts';
import { lobbyEffects } from './lobbyEffects.ts';
import { lobbyOcean } from './lobbyOcean.ts';
import { luckyDragons } from '../../games/luckydragons/art/index.ts';
import { overlays } from './overlays.ts';
import { popupBrisa } from './popupBrisa.ts';
import { popupButtons } from './popupButtons.ts';
import { popupLanguage } from './popupLanguage.ts';
import { popupReward } from './popupReward.ts';
import { popupStyle } from './popupStyle.ts';
import { sideGames } from '../../games/fish/art/sideGames.ts';
import { slotEffects } from './slotEffects.ts';
import { slotHud } from './slotHud.ts';
import { specimens } from './specimens.ts';
import { start } from './start.ts';
import { tableLobby } from './tableLobby.ts';
import { tableSeat } from './tableSeat.ts';
import { thanTai } from '../../games/thantai/art/index.ts';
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
