/** Digits in groups of three from the right. */
export const groupDigits = (value: unknown, separator: string): string =>
  String(value).replace(/\d+/g, (digits) => digits.replace(/\B(?=(\d{3})+$)/g, separator));

export const FormatMoney = (value: unknown): string => groupDigits(value, '.');

/** The leading whole number of a price such as "1,234 VND". */
export const ConvertToNumber = (value: unknown): number => parseInt(String(value).replace(/VND|VNĐ|[,\s]/g, ''), 10);

/** Whole amounts without sign; the fraction is dropped after rounding to hundredths. */
function wholeAmount(value: unknown): number {
  const amount = Number(String(value).replaceAll(',', ''));
  return Math.floor(Math.floor(Math.abs(amount || 0) * 100 + 0.50000000001) / 100);
}

export const ConvertToCurrency = (value: unknown): string => groupDigits(wholeAmount(value), ',');
export const ConvertToCurrencyTypePoint = (value: unknown): string => groupDigits(wholeAmount(value), '.');

/** Kilobytes, rounded up. */
export const byte2Kb = (bytes: number): number => Math.ceil(bytes / 1024);
