import type { PushService, PushState } from './services.ts';

interface PluginState {
  permissionStatus: { hasPrompted: boolean; state: number };
  subscriptionStatus: { subscribed: boolean; userId: string; pushToken: string };
  emailSubscriptionStatus: { emailUserId: string; emailAddress: string; subscribed: boolean };
}

interface PushPlugin {
  OSInFocusDisplayOption: { Notification: number };
  startInit(appId: string): PushPlugin;
  inFocusDisplaying(option: number): PushPlugin;
  endInit(): void;
  addPermissionObserver(callback: () => void): void;
  addSubscriptionObserver(callback: () => void): void;
  getPermissionSubscriptionState(callback: (state: PluginState) => void): void;
}

export class CordovaPush implements PushService {
  private constructor(private readonly _plugin: PushPlugin) {}

  static find(): CordovaPush | undefined {
    const plugin = (window as unknown as { plugins?: { OneSignal?: PushPlugin } }).plugins?.OneSignal;
    return plugin && new CordovaPush(plugin);
  }

  start(appId: string, onChange: () => void): void {
    const plugin = this._plugin;
    plugin.startInit(appId).inFocusDisplaying(plugin.OSInFocusDisplayOption.Notification).endInit();
    plugin.addPermissionObserver(onChange);
    plugin.addSubscriptionObserver(onChange);
  }

  async state(): Promise<PushState> {
    const state = await new Promise<PluginState>((resolve) => this._plugin.getPermissionSubscriptionState(resolve));
    const { emailUserId, emailAddress, subscribed } = state.emailSubscriptionStatus;
    return {
      permission: state.permissionStatus,
      subscription: state.subscriptionStatus,
      email: { userId: emailUserId, address: emailAddress, subscribed },
    };
  }
}
