/** Addresses and names that belong to the operator of a portal; the page's settings fill them. Empty ones are skipped. */
export const PortalSettings = {
  /** Where the event slides lead after the last one. */
  afterEvents: '',
  /** The live-support chat. */
  supportChat: '',
  /** The app's page in the App Store. */
  appStore: '',
  community: { name: '', address: '' },
  /** Host that a guild's fan page must lie on. */
  fanPageHost: 'www.facebook.com',
  /** Services that tell the phone's country, asked in turn; none means no look-up. */
  countryServices: [] as { address: string; field: string }[],
};
