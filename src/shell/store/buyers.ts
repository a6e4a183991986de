import { browserStore, keepInBrowser } from '../../core/utilities/browserStore.ts';

const KEY = 'purchaseBuyers';

type Buyers = Record<string, number>;

function read(): Buyers {
  try {
    return JSON.parse(browserStore('localStorage')?.getItem(KEY) ?? '{}') as Buyers;
  } catch {
    return {};
  }
}

const write = (buyers: Buyers): void => keepInBrowser(KEY, JSON.stringify(buyers));

/**
 * User ids of those who have paid for the purchases that are open at the phone's store, also after a restart.
 * A payment may take longer than the player stays; until the store reports it, the product stands for it.
 */
export const buyers = {
  of: (purchase: string): number | undefined => read()[purchase],

  keep(purchase: string, userId: number): void {
    write({ ...read(), [purchase]: userId });
  },

  forget(purchase: string): void {
    const { [purchase]: _buyer, ...others } = read();
    write(others);
  },
};
