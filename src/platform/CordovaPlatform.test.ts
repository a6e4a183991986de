import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { noteCalls } from '../../test/noteCalls.ts';
import { CordovaPlatform } from './CordovaPlatform.ts';

type Call = (...values: unknown[]) => unknown;

/** What was asked of the phone, in its order. */
let asked: string[] = [];
/** The results of its services by their names; a function gets the values of the call. */
const results: Record<string, unknown> = {};

const service = (path: string, parts?: object): unknown =>
  noteCalls(
    (name, values) => {
      const texts = values.map((value) => (typeof value === 'function' ? 'f' : JSON.stringify(value)));
      asked.push(`${name}(${texts.join(', ')})`);
      const result = results[name];
      return typeof result === 'function' ? (result as Call)(...values) : result;
    },
    path,
    parts,
  );

const page = new EventTarget();

beforeEach(() => {
  asked = [];
  for (const name of Object.keys(results)) delete results[name];
  vi.stubGlobal('document', Object.assign(page, { baseURI: 'https://localhost/www/index.html' }));
  vi.stubGlobal('navigator', {
    language: 'th-TH',
    connection: { type: '4g' },
    globalization: service('globalization'),
    notification: service('notification'),
  });
  vi.stubGlobal('window', {
    cordova: service('cordova'),
    device: { platform: 'Android', uuid: 'a1' },
    StatusBar: service('StatusBar', { isVisible: true }),
    facebookConnectPlugin: service('facebook'),
    codePush: service('codePush'),
    plugins: {
      insomnia: service('insomnia'),
      OneSignal: service('push'),
    },
  });
});
afterEach(() => {
  vi.unstubAllGlobals();
});

test('what the app wants from the phone reaches the service that has it, and its answer comes back', async () => {
  const phone = new CordovaPlatform();
  const yes = (_: unknown, done: Call): unknown => done({ status: 'connected' });
  Object.assign(results, {
    'cordova.getAppVersion.getPackageName': 'com.example.game',
    'cordova.getAppVersion.getVersionNumber': '12.3',
    'globalization.getLocaleName': (done: Call) => done({ value: 'km-KH' }),
    'facebook.getLoginStatus': (done: Call) => done({ status: 'unknown' }),
    'facebook.login': yes,
    'cordova.exec': (done: Call) => done('heard'),
    'notification.alert': (_: string, onClose: Call) => onClose(),
    'push.Notifications.requestPermission': Promise.resolve(true),
    'push.Notifications.getPermissionAsync': false,
    'push.Notifications.canRequestPermission': true,
    'push.User.pushSubscription.getOptedInAsync': true,
    'push.User.pushSubscription.getIdAsync': 'id-7',
    'push.User.pushSubscription.getTokenAsync': 'token-8',
  });
  const heard = vi.fn();
  const answers = {
    platform: phone.device?.platform,
    isBrowser: phone.isBrowser,
    network: phone.network.type,
    package: await phone.app.packageName(),
    version: await phone.app.versionNumber(),
    locale: await phone.app.localeName(),
    folder: phone.app.folder,
    sim: await phone.simInfo!(),
    status: await phone.social!.loginStatus(),
    signIn: await phone.social!.login(['email']),
    push: await phone.push!.state(),
  };
  phone.social!.logEvent('level', { id: 3 }, 20);
  phone.social!.logPurchase(5.99, 'USD');
  phone.push!.start('app-9', heard);
  phone.call('Service', 'action', [1, 'two'], heard);
  phone.alert('No coins', 'Sorry', heard);
  phone.hideStatusBar();
  phone.keepAwake();
  phone.update!.restart();
  expect(heard.mock.calls).toEqual([['heard'], []]);
  expect({ answers, asked }).toMatchInlineSnapshot(`
    {
      "answers": {
        "folder": "/www/",
        "isBrowser": false,
        "locale": "km-KH",
        "network": "4g",
        "package": "com.example.game",
        "platform": "Android",
        "push": {
          "email": {
            "address": "",
            "subscribed": false,
            "userId": "",
          },
          "permission": {
            "hasPrompted": false,
            "state": 2,
          },
          "subscription": {
            "pushToken": "token-8",
            "subscribed": true,
            "userId": "id-7",
          },
        },
        "signIn": {
          "status": "connected",
        },
        "sim": "heard",
        "status": {
          "status": "unknown",
        },
        "version": "12.3",
      },
      "asked": [
        "cordova.getAppVersion.getPackageName()",
        "cordova.getAppVersion.getVersionNumber()",
        "globalization.getLocaleName(f, f)",
        "cordova.exec(f, f, "Sim", "getSimInfo", [])",
        "facebook.getLoginStatus(f, f)",
        "facebook.login(["email"], f, f)",
        "push.Notifications.getPermissionAsync()",
        "push.Notifications.canRequestPermission()",
        "push.User.pushSubscription.getOptedInAsync()",
        "push.User.pushSubscription.getIdAsync()",
        "push.User.pushSubscription.getTokenAsync()",
        "facebook.logEvent("level", {"id":3}, 20, f, f)",
        "facebook.logPurchase(5.99, "USD", f, f)",
        "push.initialize("app-9")",
        "push.Notifications.addEventListener("permissionChange", f)",
        "push.User.pushSubscription.addEventListener("change", f)",
        "push.Notifications.requestPermission(false)",
        "cordova.exec(f, f, "Service", "action", [1,"two"])",
        "notification.alert("No coins", f, "Sorry")",
        "StatusBar.hide()",
        "insomnia.keepAwake(f, f)",
        "codePush.restartApplication(f, f)",
      ],
    }
  `);
});

test('an update installs itself at the next start only, and tells its steps and its progress', () => {
  const [onStatus, onProgress] = [vi.fn(), vi.fn()];
  results['codePush.sync'] = (status: Call, _: object, progress: Call) => {
    for (const code of [0, 1, 2, 3, 5, 7, 8]) status(code);
    progress({ receivedBytes: 20, totalBytes: 50 });
  };
  new CordovaPlatform().update!.sync(onStatus, onProgress);
  expect(asked).toEqual(['codePush.sync(f, {"installMode":1,"mandatoryInstallMode":1}, f)']);
  expect(onStatus.mock.calls.map(([status]) => status as string)).toEqual(
    'upToDate installed ignored error other downloading installing'.split(' '),
  );
  expect(onProgress).toHaveBeenCalledExactlyOnceWith(20, 50);
});

test('a link to another app is opened by the phone, not in the browser of the app', () => {
  new CordovaPlatform().openWindow('bank://pay?order=7');
  expect(asked).toEqual(['cordova.InAppBrowser.open("bank://pay?order=7", "_system", "")']);
});

test('pages open in the browser of the app, and learn when it was closed', async () => {
  const phone = new CordovaPlatform();
  const hooks: Record<string, Call> = {};
  results['cordova.InAppBrowser.open'] = {
    addEventListener: (event: string, hook: Call) => (hooks[event] = hook),
    close: () => asked.push('close'),
  };
  page.dispatchEvent(new Event('deviceready'));
  await phone.ready;
  const view = window.open('help.html', '_system')!;
  expect([asked, view.closed]).toEqual([
    ['cordova.InAppBrowser.open("https://localhost/www/help.html", "_system", "")'],
    false,
  ]);
  hooks['exit']!();
  expect(view.closed).toBe(true);
  view.close();
  expect(asked.at(-1)).toBe('close');
});

test('whoever no longer listens to the network or never did hears nothing', () => {
  const phone = new CordovaPlatform();
  const heard = vi.fn();
  const ends = [phone.network.onOnline(() => heard('online')), phone.network.onOffline(() => heard('offline'))];
  phone.onResume(() => heard('resume'));
  const tell = (): void => ['offline', 'online', 'resume'].forEach((name) => page.dispatchEvent(new Event(name)));
  tell();
  for (const end of ends) end();
  tell();
  expect(heard.mock.calls.flat()).toEqual(['offline', 'online', 'resume', 'resume']);
});

/** A folder of the phone, whose entries keep their texts. */
function folderEntry(name: string): object {
  const entries = new Map<string, object>();
  const get =
    (make: (name: string) => object) =>
    (key: string, { create }: { create: boolean }, done: Call, fail: Call) => {
      if (!entries.has(key) && !create) return fail(`no ${key}`);
      if (!entries.has(key)) entries.set(key, make(key));
      return done(entries.get(key));
    };
  const fileEntry = (key: string): object => {
    let text = 'old and long';
    const entry = {
      name: key,
      nativeURL: `file:///data/${key}`,
      file: (done: Call) => done(new Blob([text])),
      createWriter: (done: Call) => {
        const writer = {
          onwriteend: () => undefined,
          truncate: (length: number) => ((text = text.slice(0, length)), writer.onwriteend()),
          write: (content: Blob) =>
            void content.text().then((written) => ((text = written + text.slice(written.length)), writer.onwriteend())),
        };
        done(writer);
      },
      moveTo: (_: object, to: string, done: Call) => {
        entries.delete(key);
        entries.set(to, Object.assign(entry, { name: to, nativeURL: `file:///data/${to}` }));
        done(entry);
      },
      remove: (done: Call) => (entries.delete(entry.name), done()),
    };
    return entry;
  };
  return {
    name,
    nativeURL: 'file:///data/',
    toURL: () => 'https://localhost/__file__/',
    getFile: get(fileEntry),
    getDirectory: get(folderEntry),
    removeRecursively: (done: Call) => (entries.clear(), done()),
  };
}

test('a file of the phone is made, written anew, renamed, found again and removed', async () => {
  const root = folderEntry('root');
  Object.assign(window, {
    cordova: { file: { dataDirectory: 'file:///data/' } },
    resolveLocalFileSystemURL: (_: string, done: Call) => done(root),
  });
  class Reader {
    result = '';
    onload = (): void => undefined;
    readAsText = (file: Blob): void => void file.text().then((text) => ((this.result = text), this.onload()));
  }
  vi.stubGlobal('FileReader', Reader);
  const { files } = new CordovaPlatform();
  expect(files.loadable('file:///data/a.png')).toBe('file:///data/a.png');
  const folder = await (await files.root()).folder('sounds', true);
  await expect(folder.file('a.mp3')).rejects.toBe('no a.mp3');
  const file = await folder.file('a.tmp', true);
  await file.write('new');
  const renamed = await file.rename('a.mp3');
  expect([renamed.name, renamed.address, await (await folder.file('a.mp3')).text()]).toEqual([
    'a.mp3',
    'file:///data/a.mp3',
    'new',
  ]);
  await expect(folder.file('a.tmp')).rejects.toBe('no a.tmp');
  await renamed.remove();
  await expect(folder.file('a.mp3')).rejects.toBe('no a.mp3');
  expect(['file:///data/sounds/b.mp3', 'https://elsewhere/b.mp3'].map((address) => files.loadable(address))).toEqual([
    'https://localhost/__file__/sounds/b.mp3',
    'https://elsewhere/b.mp3',
  ]);
});
