import { AppInfo } from '../../../core/AppInfo.ts';
import type { TournamentNews } from '../../../net/master/tournament.ts';
import { FishEntry } from '../../fish/FishEntry.ts';
import type { CompoNotiFindParty } from '../findParty/CompoNotiFindParty.ts';
import type { CompoTourInfo } from './CompoTourInfo.ts';

interface Panels {
  readonly compoTourInfo: CompoTourInfo;
  readonly compoNotiFindParty: CompoNotiFindParty;
}

/** Passes the master server's tournament messages to the panel. */
export function showTournamentNews(news: TournamentNews, panels: Panels): void {
  const { GameInfo, gameSetting } = AppInfo;
  switch (news.type) {
    case 'open':
      // A registration is for one tournament only.
      if (gameSetting.tourID !== news.values.tournament) GameInfo.accpectTournament = false;
      gameSetting.tourID = news.values.tournament;
      return panels.compoTourInfo.show(news.values);
    case 'accepted':
      FishEntry.loadAhead();
      return panels.compoTourInfo.updateTicker(news.values.seconds);
    case 'waiting':
      return panels.compoTourInfo.updateUserWaiting(news.values.users);
    case 'playing':
      return panels.compoTourInfo.updateUserPlay(news.values.users, news.values.kind);
    case 'server':
      panels.compoTourInfo.server = news.values;
      return panels.compoTourInfo.connectTour();
    case 'cancelled':
      panels.compoNotiFindParty.hideAll();
      return panels.compoTourInfo.cancel();
    case 'partner': {
      const { nickName, userId, kind, looking } = news.values;
      if (looking) panels.compoNotiFindParty.showItemMission(nickName, userId, kind);
      else panels.compoNotiFindParty.hideItem(userId);
    }
  }
}
