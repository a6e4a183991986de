import { hostOf, webAddressOf } from '../addresses.ts';
import { getParameterByName } from '../getParameterByName.ts';

/**
 * After a web sign-in the page may have been opened only to come back from it: true when its address says so. It goes
 * to places on the portal and nowhere else.
 */
export function ProcessCheatBackByParameter(): boolean {
  if (getParameterByName('mcu') !== '1') return false;
  const target = getParameterByName('srcset');
  const place = target && target !== '/' && placeOnPortal(target);
  if (place) location.assign(place);
  return true;
}

/** The whole address; nothing for other places. */
export function placeOnPortal(target: string): string | undefined {
  // "//host" and "/\\host" begin like a path and lead elsewhere.
  const isNamed = /^\/(?![/\\])/.test(target) || URL.canParse(target);
  const place = isNamed ? webAddressOf(target) : undefined;
  return place && hostOf(place) === webAddressOf('/') ? place : undefined;
}
