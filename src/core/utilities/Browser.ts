/** What the page runs in, told by the browser itself. */
export const Browser = {
  get isIOS(): boolean {
    // Tablets call themselves desktop computers, but no desktop has a touch screen there.
    return (
      /iPad|iPhone|iPod/.test(navigator.userAgent) || (/Mac/.test(navigator.platform) && navigator.maxTouchPoints > 1)
    );
  },
  get isMobile(): boolean {
    // Other tablets do so too, and so may any phone. A laptop with a touch screen has a mouse before it.
    const isTouched = navigator.maxTouchPoints > 1 && matchMedia('(pointer: coarse)').matches;
    return this.isIOS || isTouched || /Android|Mobi/i.test(navigator.userAgent);
  },
};
