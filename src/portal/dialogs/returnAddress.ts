import { PortalAddresses } from '../addresses.ts';
import { getParameterByName } from '../getParameterByName.ts';

/**
 * After a web sign-in the page may have been opened only to come back from it: true when its address says so. It goes
 * to places on the portal and nowhere else.
 */
export function ProcessCheatBackByParameter(): boolean {
  if (getParameterByName('mcu') !== '1') return false;
  const target = getParameterByName('srcset');
  if (target && target !== '/' && isOnPortal(target)) location.assign(target);
  return true;
}

function isOnPortal(target: string): boolean {
  const own = document.baseURI;
  if (!URL.canParse(target, own)) return false;
  const { origin } = new URL(target, own);
  // "//host" and "/\\host" begin like a path and lead elsewhere.
  if (target.startsWith('/')) return !/^\/[/\\]/.test(target) && origin === new URL('/', own).origin;
  return URL.canParse(target) && origin === new URL(PortalAddresses.ApiRoot || '/', own).origin;
}
