/** Listener options of the page's events; only `passiveFalse` lets a listener cancel what the page would do. */
export const passiveFalse: AddEventListenerOptions = { passive: false };
export const passiveTrue: AddEventListenerOptions = { passive: true };

export const Helpers = {
  Lerp(start: number, stop: number, amount: number): number {
    return start + (stop - start) * Math.min(Math.max(amount, 0), 1);
  },
  Round(value: number, decimals: number): number {
    const unit = 10 ** decimals;
    return Math.round(value * unit) / unit;
  },
};
