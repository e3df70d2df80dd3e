/** Describes a package of the game: its version and its files. */
export interface Manifest {
  version: string;
  /** The address of the folder with the package's files. It ends with "/". */
  packageUrl: string;
  remoteManifestUrl: string;
  remoteVersionUrl: string;
  /** The files by their paths in the package. The sizes only serve to show the progress, and may be missing. */
  assets: Record<string, { size?: number; md5: string }>;
  /** Further folders in the package in which the game looks for files. */
  searchPaths: string[];
}

export const manifestName = 'project.manifest';

/** Used if the game has no manifest. */
export const bare: Manifest = { ...locationOf(''), version: '1.0.0', assets: {}, searchPaths: [] };

/**
 * Parses a manifest. Returns null if the text isn't one, for example because another page has answered, or if it names files outside of its
 * package. Missing fields get default values.
 */
export function readManifest(text: string): Manifest | null {
  try {
    const manifest: Manifest = { ...bare, version: '', ...JSON.parse(text) };
    const isWhole = typeof manifest.version === 'string' && manifest.version !== '';
    return isWhole && [...Object.keys(manifest.assets), ...manifest.searchPaths].every(staysInside) ? manifest : null;
  } catch {
    return null;
  }
}

/** Returns the fields that depend on the package's address. */
export function locationOf(packageUrl: string): Pick<Manifest, 'packageUrl' | 'remoteManifestUrl' | 'remoteVersionUrl'> {
  const file = (name: string) => packageUrl && packageUrl + name;
  return { packageUrl, remoteManifestUrl: file(manifestName), remoteVersionUrl: file('version.manifest') };
}

/**
 * Whether the local version needs no update. Any difference requires one, even if the remote version is older. Further parts of the local
 * version are ignored.
 */
export function isUpToDate(local: string, remote: string): boolean {
  const [own, wanted] = [local, remote].map((version) => version.split('.').map(Number)) as [number[], number[]];
  return wanted.length <= own.length && wanted.every((part, i) => part === own[i]);
}

function staysInside(path: string): boolean {
  return (
    path !== '' &&
    !path.includes('\\') &&
    path.split('/').every((part, i, all) => part !== '..' && part !== '.' && (part !== '' || i === all.length - 1))
  );
}
