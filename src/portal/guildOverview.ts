import { PortalAddresses } from './addresses.ts';
import { pageText } from './pageText.ts';
import { openPage } from './portalPage.ts';

/** The door to the guild pages, which the lobby opens. */
export function GetInfoGuild(): void {
  openPage(`${PortalAddresses.ApiRootUrl}/Guild/IndexNoGuild`, {}, (dialogs, fragment) =>
    dialogs.PopupBrisaGuild.Show(pageText('GuildTitle'), fragment),
  );
}
