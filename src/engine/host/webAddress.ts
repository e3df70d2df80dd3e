/** Returns the address if it is a web address, otherwise null. Other addresses could run scripts or start programs. */
export function webAddress(text: string): string | null {
  const url = parse(text);
  return url?.protocol === 'http:' || url?.protocol === 'https:' ? url.href : null;
}

/** Schemes that run scripts in the page or open local content. */
const ownSchemes = ['javascript:', 'data:', 'blob:', 'file:', 'vbscript:', 'about:'];

/** Returns the link if it can open an app, otherwise null. */
export function appLink(text: string): string | null {
  const url = parse(text);
  return url && !ownSchemes.includes(url.protocol) ? url.href : null;
}

/** Returns null if the text is no address. Browsers that are a few years old have no `URL.canParse`. */
function parse(text: string): URL | null {
  try {
    return new URL(text);
  } catch {
    return null;
  }
}
