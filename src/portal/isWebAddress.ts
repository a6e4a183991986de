/** True for what a link of the portal may open: web pages, and nothing that runs as a script. */
export function isWebAddress(address: unknown): boolean {
  const own = document.baseURI;
  return typeof address === 'string' && URL.canParse(address, own) && /^https?:$/.test(new URL(address, own).protocol);
}
