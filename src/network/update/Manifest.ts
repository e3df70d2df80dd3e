/** What a package of the game consists of. */
export interface Manifest {
  version: string;
  /** The folder of the package's files, with "/" at its end. */
  packageUrl: string;
  remoteManifestUrl: string;
  remoteVersionUrl: string;
  /** By path within the package. */
  assets: Record<string, { size: number; md5: string }>;
  /** Folders of the package in which files are looked for as well. */
  searchPaths: string[];
}

export const manifestName = 'project.manifest';

/** Stands for a game that came without one. */
export const bare: Manifest = { ...locationOf(''), version: '1.0.0', assets: {}, searchPaths: [] };

/** Null for a text that is none, as when another page answers, or that names files outside its package. What else it lacks is empty. */
export function readManifest(text: string): Manifest | null {
  try {
    const manifest: Manifest = { ...bare, version: '', ...JSON.parse(text) };
    const isWhole = typeof manifest.version === 'string' && manifest.version !== '';
    return isWhole && [...Object.keys(manifest.assets), ...manifest.searchPaths].every(staysInside) ? manifest : null;
  } catch {
    return null;
  }
}

/** The fields that follow from the package's address. */
export function locationOf(packageUrl: string): Pick<Manifest, 'packageUrl' | 'remoteManifestUrl' | 'remoteVersionUrl'> {
  const file = (name: string) => packageUrl && packageUrl + name;
  return { packageUrl, remoteManifestUrl: file(manifestName), remoteVersionUrl: file('version.manifest') };
}

/** Any difference asks for an update, also an older remote version; only parts that the remote one lacks don't count. */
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
