/** The shell's popup controller, as the floors below the popups see it. */
export interface PopUpControllerPort {
  showPopupNotify(text: string, onClose?: () => void, delay?: number): void;
  showPopupNotifyWithBtnAgree(text: string, onAgree: () => void, onClose?: () => void): void;
  showPopupNotifyWithBtnAgreeAndDisagree(text: string, onAgree: () => void, onDisagree?: () => void): void;
  showPopupNotifyWithBtnRefresh(text: string): void;
  showPopupNotifyCannotClose(text: string): void;
  hidePopupNotify(): void;
  hideAllPopup(): void;
  onHidePopup(): void;
  showPopupObtained(record: unknown): void;
  showPopupPurchase(): void;
  showPopupLogin(): void;
}
