/** What the page runs in, told by the browser itself. */
export const Browser = {
  get isIOS(): boolean {
    // Tablets call themselves desktop computers, but no desktop has a touch screen there.
    return (
      /iPad|iPhone|iPod/.test(navigator.userAgent) || (/Mac/.test(navigator.platform) && navigator.maxTouchPoints > 1)
    );
  },
  get isMobile(): boolean {
    return this.isIOS || /Android|Mobi/i.test(navigator.userAgent);
  },
};
