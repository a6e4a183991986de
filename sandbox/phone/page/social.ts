import { showCard } from './dialogs.ts';
import type { Service } from './Service.ts';

const place = 'phone-social';

function state(): object {
  const userID = localStorage.getItem(place);
  return userID
    ? { status: 'connected', authResponse: { userID, accessToken: `social-${userID}` } }
    : { status: 'unknown' };
}

/** Asks once and remembers the yes until a sign-out. */
const signIn = (): Promise<object> =>
  new Promise((resolve, reject) =>
    showCard('Social network', 'Sign in to the game portal with your account?', {
      'Not now': () => reject({ errorCode: '4201', errorMessage: 'User cancelled dialog' }),
      Continue: () => {
        localStorage.setItem(place, String(100_000 + Math.floor(Math.random() * 900_000)));
        resolve(state());
      },
    }),
  );

/** The social network's sign-in. */
export const social: Service = (action) => {
  if (action === 'login') return signIn();
  if (action === 'logout') localStorage.removeItem(place);
  return action === 'getLoginStatus' ? state() : undefined;
};
