/** The address, if it leads to the web: others run scripts or start programs. */
export function webAddress(text: string): string | null {
  const url = URL.canParse(text) ? new URL(text) : null;
  return url?.protocol === 'http:' || url?.protocol === 'https:' ? url.href : null;
}

/** Schemes that stay in the page, or open what lies on the device. */
const ownSchemes = ['javascript:', 'data:', 'blob:', 'file:', 'vbscript:', 'about:'];

/** The link, if it can lead to an app. */
export function appLink(text: string): string | null {
  const url = URL.canParse(text) ? new URL(text) : null;
  return url && !ownSchemes.includes(url.protocol) ? url.href : null;
}
