import { Refusal } from './ApiMethod.ts';
import type { ApiCall, ApiMethods } from './ApiMethod.ts';
import { textArgument } from './arguments.ts';
import { newPlayer, signInRecord } from './signInRecord.ts';

/** Guests are known by the web view's cookie, and after that by their phone. */
function playNow(call: ApiCall) {
  const { HardwareID } = call.envelope;
  const phone = typeof HardwareID === 'string' ? HardwareID : '';
  const { players } = call.portal;
  const known =
    call.signIn.player ?? players.find((player) => phone !== '' && player.notes['phone'] === phone && player.guest);
  return signInRecord(call, known ?? newPlayer(call.portal, { notes: { phone } }), !known);
}

function loginWithProvider(call: ApiCall) {
  const provider = textArgument(call, 'providerName');
  const id = textArgument(call, 'openProviderID');
  if (!textArgument(call, 'access_token')) throw new Refusal(0, 'The social network did not confirm you');
  const email = `${provider}.${id}`;
  const known = call.portal.players.find((player) => player.email === email);
  return signInRecord(
    call,
    known ?? newPlayer(call.portal, { email, displayName: `Player ${id}`, guest: false }),
    !known,
  );
}

export const signInApi = {
  PlayNow: playNow,
  LoginOpenProviderMobile: loginWithProvider,
  /** After a sign-in in the portal's own forms: who the player of the cookie is, without keys. */
  GetFlashVar: (call) => {
    if (!call.signIn.player) throw new Refusal(0, 'Please sign in');
    const { userId, email, flashVar } = signInRecord(call, call.signIn.player);
    return { userId, email, flashVar };
  },
  SignOut: ({ signIn }) => signIn.end(),
} satisfies ApiMethods;
