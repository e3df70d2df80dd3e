/** Returns the address if it is a web address, otherwise null. Other addresses could run scripts or start programs. */
export function webAddress(text: string): string | null {
  const url = URL.canParse(text) ? new URL(text) : null;
  return url?.protocol === 'http:' || url?.protocol === 'https:' ? url.href : null;
}

/** Schemes that run scripts in the page or open local content. */
const ownSchemes = ['javascript:', 'data:', 'blob:', 'file:', 'vbscript:', 'about:'];

/** Returns the link if it can open an app, otherwise null. */
export function appLink(text: string): string | null {
  const url = URL.canParse(text) ? new URL(text) : null;
  return url && !ownSchemes.includes(url.protocol) ? url.href : null;
}
