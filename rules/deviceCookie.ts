/**
 * The name of the cookie with the device's id, which opens the device's guest account. It is no common word, because cookies are shared with
 * pages of other programs on the same machine.
 */
export const deviceCookie = 'sea-device';
