/** The portal's two hosts; empty means the page's own origin. The page's settings fill them at start. */
export const PortalAddresses = {
  /** The portal's own site. */
  ApiRoot: '',
  /** The host of the web API and of the dialogs' pages. */
  ApiRootUrl: '',

  get ApiUrl(): string {
    return `${this.ApiRootUrl}/api`;
  },
  get ApiMobileUrl(): string {
    return `${this.ApiRoot}/mobile/api`;
  },
};
