import { OPEN } from './Service.ts';
import type { Service } from './Service.ts';

const place = 'phone-push';
/** Milliseconds until the push service has answered a new phone. */
const REGISTRATION = 2000;

const id = (): string => localStorage.getItem(place) ?? '';
let tellSubscription = (_change: object): void => undefined;

/** Notifications are allowed. The phone keeps its id over all starts, and only changes are told. */
export const push: Service = (action, _values, tell) => {
  switch (action) {
    case 'init':
      if (!id()) setTimeout(register, REGISTRATION);
      return true;
    case 'addPushSubscriptionObserver':
      tellSubscription = tell;
      return OPEN;
    case 'addPermissionObserver':
      return OPEN;
    case 'getPushSubscriptionId':
    case 'getPushSubscriptionToken':
      return id();
    case 'canRequestPermission':
      return false;
    default:
      return true;
  }
};

function register(): void {
  localStorage.setItem(place, crypto.randomUUID());
  tellSubscription({ previous: {}, current: { id: id(), token: id(), optedIn: true } });
}
