/** True for a path without a host, which browsers look for at the page's own. */
export const isBarePath = (address: string): boolean => /^\/(?!\/)/.test(address);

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

/** A page or a call of the web API's host. */
export const onApi = (path: string): string => PortalAddresses.ApiRootUrl + path;

/** Servers name pictures and pages of the portal by their paths, wherever the app lies. */
export function onSite(address: string): string {
  return isBarePath(address) ? PortalAddresses.ApiRoot + address : address;
}
