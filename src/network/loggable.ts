/**
 * A message as the log may show it. Its texts stay out: they are what players type and own, such as passwords, codes,
 * phone numbers and the device id that opens a visitor's account.
 */
export function loggable(body: unknown): string {
  return JSON.stringify(body, (_key, value) => (typeof value === 'string' ? '…' : value));
}
