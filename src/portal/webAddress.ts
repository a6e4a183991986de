/** True for what a link of the portal may open: web pages, and nothing that runs as a script. */
export function isWebAddress(address: string): boolean {
  const own = document.baseURI;
  return URL.canParse(address, own) && /^https?:$/.test(new URL(address, own).protocol);
}
