export interface Credentials {
  userName: string;
  password: string;
}

let pending: Credentials | undefined;

/**
 * What the player typed into a sign-in or registration form, kept only until the form hands the sign-in to the canvas
 * app: that hand-over lacks the socket keys and the access token, which only a sign-in with the password gives.
 */
export const formCredentials = {
  keep(credentials: Credentials | undefined): void {
    pending = credentials;
  },

  take(): Credentials | undefined {
    const credentials = pending;
    pending = undefined;
    return credentials;
  },
};

/** The sign-in forms have no captcha; the portal expects this value in its place. */
export const noCaptcha = 123;
