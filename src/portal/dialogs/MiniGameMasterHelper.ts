import { setMarkup } from '../markup.ts';
import { loadPage, withQuery } from '../portalPage.ts';
import { one } from './dom.ts';

/** The mini games' menu and their place, as the portal's own pages show them. */
export const MiniGameMasterHelper = {
  Load(): void {
    const parts = {
      MasterMiniGameMenuLoad: 'MasterMiniGameMenuContainer',
      MasterMiniGameLoad: 'MasterMiniGameContainer',
    };
    for (const [action, container] of Object.entries(parts)) {
      loadPage(withQuery(`/Game/${action}`, { parent: location.href }), {
        onReply: (fragment) => setMarkup(one(`#${container}`), fragment),
      });
    }
  },
};
