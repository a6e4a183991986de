import { page } from '../page.ts';

type Flag = 'FLAG_SubmitRegister' | 'FLAG_ChangePass' | 'FLAG_UpdateInfo';

/** Takes the form's guard: false while its last submission is still under way. */
export function takeGuard(flag: Flag): boolean {
  const isFree = page[flag];
  page[flag] = false;
  return isFree;
}

export function releaseGuard(flag: Flag): void {
  page[flag] = true;
}
