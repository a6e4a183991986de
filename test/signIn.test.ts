import { describe, expect, test } from 'vitest';
import { AppInfo } from '../src/core/AppInfo.ts';
import type { SocialService, SocialSignIn } from '../src/platform/Platform.ts';
import { LobbyBench } from './lobbyBench.ts';

test.each([
  [
    'at the next start',
    async (bench: LobbyBench) => {
      const record = { ...AppInfo.gameSetting.reloadChangeLanguage };
      await bench.signOut();
      AppInfo.gameSetting.reloadChangeLanguage = record;
      bench.screens.showLogin();
    },
  ],
  ['when the connection comes back', (bench: LobbyBench) => void bench.control({ do: 'cut', server: 'master' })],
])("who isn't known to the portal any more is given no other account %s", async (_when, comeBack) => {
  const bench = await LobbyBench.inLobby();
  bench.network.cookie = '.XFORM_VENDRAL_WEB_BC_API=; Max-Age=0';
  await comeBack(bench);
  await bench.pass(5);
  expect([bench.screens.isLogin(), bench.player]).toEqual([true, 0]);
  bench.app.popUpController.hideAllPopup();
  await bench.signIn();
});

/** The phone's social network. It remembers who has signed in there, but not whether that still counts. */
class Social implements SocialService {
  /** How often it has asked who is there. */
  windows = 0;
  private _known?: string;

  /** `person` signs in there; without one its window goes away and nothing is answered. */
  constructor(public person?: string) {}

  loginStatus = async (): Promise<SocialSignIn> => {
    const { _known: userID, windows } = this;
    if (!userID) return { status: 'unknown' };
    return { status: 'connected', authResponse: { userID, accessToken: `${userID} ${windows}` } };
  };
  login(): Promise<SocialSignIn> {
    this.windows++;
    this._known = this.person;
    return this.person ? this.loginStatus() : new Promise(() => {});
  }
  logout(): void {
    this._known = undefined;
  }
  logEvent(): void {}
  logPurchase(): void {}
}

describe('the social sign-in', () => {
  const open = async (person?: string): Promise<[LobbyBench, Social]> => {
    const social = new Social(person);
    return [await LobbyBench.start({}, { social }), social];
  };
  const signIn = async (bench: LobbyBench): Promise<number> => {
    bench.tap('btnFacebook');
    await bench.passUntil(() => bench.screens.isLobby());
    return bench.player;
  };

  test('is offered only where the phone has one', async () => {
    for (const services of [{}, { social: new Social() }]) {
      const bench = await LobbyBench.start({}, services);
      await bench.pass(1);
      const isOffered = 'social' in services;
      expect([bench.sees('btnFacebook'), bench.texts.includes('with Facebook')]).toEqual([isOffered, isOffered]);
    }
  });

  test('lets the next person in with an account of their own after a sign-out', async () => {
    const [bench, social] = await open('anna');
    const anna = await signIn(bench);
    await bench.signOut();
    social.person = 'boris';
    expect(await signIn(bench)).not.toBe(anna);
  });
});
