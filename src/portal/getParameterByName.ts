/** A value of the address's query: null when the name isn't there, "" when it stands without a value. */
export function getParameterByName(name: string, address = location.href): string | null {
  const literal = name.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  const found = new RegExp(`[?&]${literal}(=([^&#]*)|&|#|$)`).exec(address);
  if (!found) return null;
  const value = (found[2] ?? '').replaceAll('+', ' ');
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}
