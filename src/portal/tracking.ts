interface Tags {
  /** The social network's conversion tag. */
  fbq?: (action: string, event: string, fields?: object) => void;
  gtag?: (command: string, event: string, fields: object) => void;
  /** The older command queue of the site analytics. */
  ga?: (command: string, record: object) => void;
}

const tags = globalThis as unknown as Tags;

/** A missing or failing tag never stops what it counts. */
function report(send: () => void): void {
  try {
    send();
  } catch (error) {
    console.info('an analytics tag failed:', error);
  }
}

export function EventTracking(action: string, category: string, value?: unknown, label?: unknown): void {
  const currency = category === 'Purchase' ? { currency: 'USD' } : {};
  report(() => tags.fbq?.('track', category, { action, value, ...currency }));
  report(() => tags.gtag?.('event', action, { event_category: category, event_label: label ?? value, value }));
}

export function TrackPageView(path: string): void {
  report(() => tags.gtag?.('event', 'page_view', { page_path: path, page_title: path }));
}

export function TrackPurchaseSuccess(value: number, action: string): void {
  report(() => tags.fbq?.('track', 'Purchase', { value, currency: 'VND' }));
  report(() => sendHit('Purchase', action, value));
}

/** A new account, counted by up to three tags; `type` is left out by the themed form. */
export function TrackRegistration(type?: 'Form'): void {
  report(() => tags.fbq?.('track', 'CompleteRegistration', type && { register_type: type }));
  if (type) report(() => sendHit('ComplateRegister', type, 1));
  report(() => reportConversion());
}

function sendHit(eventCategory: string, eventAction: string, eventValue: number): void {
  tags.ga?.('send', { hitType: 'event', eventCategory, eventAction, eventValue });
}

interface ConversionSettings {
  globalGoogleConversionId?: string | number;
  globalGoogleConversionLabel?: string;
}

/** Counted only where the page names its account with the advertising network. */
function reportConversion(): void {
  const { globalGoogleConversionId: id, globalGoogleConversionLabel: label } = globalThis as ConversionSettings;
  if (id && label) tags.gtag?.('event', 'conversion', { send_to: `${id}/${label}` });
}
