import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { ErrorCode } from '../../net/protocol/ErrorCode.ts';
import type {
  DepositInfo,
  Purchase,
  SpinHistory,
  SpinResult,
  TopList,
  WheelUserInfo,
} from '../../net/protocol/luckySpin.ts';
import type { ReplyOf } from '../../net/protocol/webApi.ts';
import { LuckySpinWebHelper } from '../../portal/LuckySpinWebHelper.ts';
import { page } from '../../portal/page.ts';
import { pageText } from '../../portal/pageText.ts';
import type { ApiReply } from '../../portal/web/callApi.ts';
import type { ServiceReply, WebServiceController } from '../../portal/WebServiceController.ts';

type Callback<T> = (value: T) => void;

const HISTORY_LENGTH = 10;

const appId = (): number => AppInfo.VersionConfig?.AppId ?? 0;

/** The web service, with the spinner that it hides when its call ends. */
function serviceWithSpinner(): WebServiceController {
  page.ClientHtmlGameHelper?.showSpinner();
  return AppInfo.preLoader.webServiceController;
}

/**
 * The wheel's web calls, through the page helper or, with `isUseWS`, the web service. A call that fails shows a notice
 * before its `onFail` runs. After `dispose` nothing calls back any more; an answer only leads to the new balance.
 */
export class WheelService {
  private _isDisposed = false;

  constructor(private readonly _notify: Callback<string>) {
    LuckySpinWebHelper.registerNotifyFunc(this._whileOpen(_notify));
  }

  dispose(): void {
    this._isDisposed = true;
    LuckySpinWebHelper.registerNotifyFunc(() => undefined);
  }

  getUserInfo(
    onReply: Callback<ApiReply<WheelUserInfo | null>>,
    onFail: () => void,
    useService = PreLoaderConfig.isUseWS,
  ): void {
    if (useService)
      serviceWithSpinner().getUserInfoLuckySpin(appId(), this._onSuccess(onReply, onFail), this._onLost(onFail));
    else LuckySpinWebHelper.getUserInfo(this._whileOpen(onReply), this._whileOpen(onFail));
  }

  /** Only the page helper has this call. */
  getListSpinItem(onReply: Callback<ApiReply<ReplyOf<'GetListSpinItem'>>>, onFail: () => void): void {
    LuckySpinWebHelper.getListSpinItem(this._whileOpen(onReply), this._whileOpen(onFail));
  }

  /** `choice` is 0 outside the choice mode. A success without data reaches `onResult` too. */
  spin(choice: number, matchId: number, onResult: Callback<SpinResult | null>, onFail: () => void): void {
    if (!PreLoaderConfig.isUseWS) {
      LuckySpinWebHelper.spin(this._whileOpen(onResult), choice, matchId, this._whileOpen(onFail));
      return;
    }
    const onReply = this._onSuccess<SpinResult | null>(({ Data, Message }) => {
      if (!Data) this._notify(Message);
      onResult(Data);
    }, onFail);
    const [match, app] = PreLoaderConfig.isEnableBetting ? [matchId, appId()] : [0, 0];
    AppInfo.preLoader.webServiceController.userSpin(choice, match, match, app, onReply, this._onLost(onFail));
  }

  buySpin(turn: number, onReply: Callback<Purchase | null>, onFail: () => void): void {
    LuckySpinWebHelper.buySpin(this._whileOpen(onReply), { turn }, this._whileOpen(onFail));
  }

  getDepositInfo(onData: Callback<DepositInfo | null>): void {
    if (PreLoaderConfig.isUseWS) serviceWithSpinner().getDepositInfo(appId(), this._whileOpen(onData), this._onLost());
    else LuckySpinWebHelper.getDepositInfo(this._whileOpen(onData));
  }

  getTopUsers(period: 'Recent' | 'InMonth', onData: Callback<TopList | null>): void {
    const onReply = this._onSuccess<TopList | null>(({ Data }) => onData(Data));
    if (PreLoaderConfig.isUseWS) serviceWithSpinner()[`getTopUser${period}LuckySpin`](onReply, this._onLost());
    else LuckySpinWebHelper[`getTopUser${period}`](this._whileOpen(onData));
  }

  /** The page helper shows a page of the portal, and doesn't call back. */
  showHistory(onReply: Callback<ServiceReply<SpinHistory | null>>): void {
    if (!PreLoaderConfig.isUseWS) LuckySpinWebHelper.showPopupHistorySpin();
    else
      serviceWithSpinner().getListHistoryLuckySpin(
        0,
        HISTORY_LENGTH,
        appId(),
        this._whileOpen(onReply),
        this._onLost(),
      );
  }

  private _whileOpen<A extends unknown[]>(callback: (...values: A) => void): (...values: A) => void {
    return (...values) => {
      // The lobby may have asked for the balance before the server booked a spin or a purchase.
      if (this._isDisposed) AppInfo.updateCoin();
      else callback(...values);
    };
  }

  private _onSuccess<T>(onReply: Callback<ApiReply<T>>, onFail?: () => void): Callback<ApiReply<T>> {
    return this._whileOpen((reply) => {
      if (reply.Code === ErrorCode.WSError.SUCCESS) return onReply(reply);
      this._notify(reply.Message);
      onFail?.();
    });
  }

  private _onLost(onFail?: () => void): () => void {
    return this._whileOpen(() => {
      this._notify(pageText('NotifiMess3'));
      onFail?.();
    });
  }
}
