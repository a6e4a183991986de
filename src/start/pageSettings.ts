import type { facebook } from '../portal/facebook.ts';
import type { PortalSettings } from '../portal/portalSettings.ts';

/** What differs from portal to portal before any configuration is there. It stands in the page as JSON. */
export interface PageSettings {
  /** Folder of the configuration files. */
  configuration: string;
  /** Hosts of the portal's site and of its web API; empty means the page's own. */
  portal: string;
  api: string;
  /** The analytics service's script and the portal's id there; without them nothing is measured. */
  analytics: { script: string; id: string };
  /** Digest of the portal's buy-coin script ("sha384-…"); the script is taken only when it matches. */
  buyCoinDigest: string;
  /** What the portal has besides the games, as far as it has it. */
  site: Partial<typeof PortalSettings>;
  /** The portal at the social network: ids of its app and its page, and the address that players share. */
  facebook: Partial<Pick<typeof facebook, 'appid' | 'fanpageid' | 'url'>>;
}

const defaults: PageSettings = {
  configuration: '/content/config/',
  portal: '',
  api: '',
  analytics: { script: '', id: '' },
  buyCoinDigest: '',
  site: {},
  facebook: {},
};

const withoutSlash = (address: string): string => address.replace(/\/+$/, '');

/** Addresses count with and without a slash at their end, as a browser's address line shows them. */
export function pageSettings(): PageSettings {
  const written = document.getElementById('settings')?.textContent;
  const settings = { ...defaults, ...(written ? (JSON.parse(written) as Partial<PageSettings>) : {}) };
  return {
    ...settings,
    configuration: settings.configuration.replace(/[^/]$/, '$&/'),
    portal: withoutSlash(settings.portal),
    api: withoutSlash(settings.api),
  };
}
