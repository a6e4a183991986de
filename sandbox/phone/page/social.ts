import { showCard } from './dialogs.ts';

const place = 'phone-social';

function answer(): object {
  const userID = localStorage.getItem(place);
  return userID
    ? { status: 'connected', authResponse: { userID, accessToken: `social-${userID}` } }
    : { status: 'unknown' };
}

/** The social network's sign-in: asks once and remembers the yes. */
export const social = {
  getLoginStatus: (onSuccess: (state: object) => void): void => void setTimeout(() => onSuccess(answer()), 0),
  login: (_permissions: string[], onSuccess: (state: object) => void, onFailure: (reason: unknown) => void): void =>
    showCard('Social network', 'Sign in to the game portal with your account?', {
      'Not now': () => onFailure({ errorCode: '4201', errorMessage: 'User cancelled dialog' }),
      Continue: () => {
        localStorage.setItem(place, String(100_000 + Math.floor(Math.random() * 900_000)));
        onSuccess(answer());
      },
    }),
  logout(onSuccess: () => void): void {
    localStorage.removeItem(place);
    setTimeout(onSuccess, 0);
  },
  logEvent: (): void => undefined,
  logPurchase: (): void => undefined,
};
