import { argument, Refusal } from './ApiMethod.ts';
import type { ApiCall } from './ApiMethod.ts';

/** An argument that the app must send; a wrong call is the app's fault and shows up in the list of findings. */
export function textArgument(call: ApiCall, name: string): string {
  const value = argument(call, name);
  return typeof value === 'string' ? value : badCall(call, name, value);
}

/** Some callers send the text of a form field, so digits pass too. */
export function numberArgument(call: ApiCall, name: string): number {
  const value = argument(call, name);
  const number = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : badCall(call, name, value);
}

function badCall(call: ApiCall, name: string, value: unknown): never {
  const method = String(call.envelope['MethodName'] ?? call.envelope['ApiName']);
  call.portal.reportUnknown('api', `${method}: ${name} is ${JSON.stringify(value)}`);
  throw new Refusal(0, 'Bad request');
}
