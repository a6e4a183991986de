/** The portal's two hosts. The page's settings fill them at start. */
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

/**
 * Where a server's or a page's address leads, which often names no host: to that of `sender`, or else to the portal's
 * site, wherever the app lies.
 */
export function addressOf(written: string, sender = PortalAddresses.ApiRoot): string {
  return written && URL.canParse(written, sender) ? new URL(written, sender).href : written;
}

/** The same on the web API's host, which has the dialogs' pages too. It may lie in a folder there. */
export function onApi(written: string): string {
  const { ApiRootUrl } = PortalAddresses;
  return addressOf(/^\/(?!\/)/.test(written) ? ApiRootUrl + written : written, ApiRootUrl);
}

/** The same for a link: nothing unless it leads to a web page, since any other could run as a script. */
export function webAddressOf(written: unknown, sender?: string): string | undefined {
  // Many write "#" where there is no link.
  if (typeof written !== 'string' || !written || written === '#') return undefined;
  const address = addressOf(written, sender);
  const page = URL.canParse(address, document.baseURI) ? new URL(address, document.baseURI) : undefined;
  return page && /^https?:$/.test(page.protocol) ? page.href : undefined;
}

/** The root of the host to which an address leads. */
export const hostOf = (address: string): string => addressOf('/', address);
