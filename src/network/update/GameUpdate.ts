import { fetchFile } from '#engine/host/fetchFile';
import type { Files } from '#engine/host/files';
import { host } from '#engine/host/Host';
import { storage } from '#engine/host/storage';
import { report } from '#engine/report';
import { md5 } from '#GameUtils/md5';
import { bare, isUpToDate, locationOf, type Manifest, manifestName, readManifest } from './Manifest';

export type Found = 'unreachable' | 'upToDate' | 'newVersion';
/** damaged: a file differs from the manifest. broken: a file couldn't be downloaded or stored. */
export type Outcome = 'unreachable' | 'damaged' | 'broken' | 'done';

/** The number of simultaneous downloads. */
const lanes = 6;

/** Updates the game's files on a device to the version in a package's manifest. The old files are used until all new ones are complete. */
export class GameUpdate {
  /** Called after each file, with the number of bytes so far, the total, and the file's name. */
  progress: (done: number, total: number, file: string) => void = () => {};
  /** Called when a file was downloaded, before it is checked. */
  checking: (file: string, md5: string) => void = () => {};
  /** Called when a file couldn't be downloaded or differs from the manifest. */
  failed: (file: string, why: string) => void = () => {};

  private readonly folder: string;
  private readonly fresh: string;
  private local = bare;

  constructor(
    private readonly files: Files,
    /** The name of the updates' own folder, inside the folder that the game may write to. */
    name: string,
  ) {
    this.folder = `${files.writable}${name}/`;
    this.fresh = `${files.writable}${name}.new/`;
  }

  /** The version of the game's files on this device. */
  get version(): string {
    return this.local.version;
  }

  /** Removes all earlier updates. */
  async clear(): Promise<void> {
    await this.files.remove(this.folder);
  }

  /** Sets the package from which updates are loaded. Returns false if this can't be stored on the device. */
  async follow(packageUrl: string): Promise<boolean> {
    try {
      const own = (await this.readOwn(this.folder + manifestName)) ?? (await this.readOwn(manifestName)) ?? bare;
      await this.keep({ ...own, ...locationOf(packageUrl) });
      return true;
    } catch (fault) {
      report(fault, 'update');
      return false;
    }
  }

  async check(): Promise<Found> {
    const remote = await readRemote(this.local.remoteVersionUrl);
    if (!remote) return 'unreachable';
    return isUpToDate(this.local.version, remote.version) ? 'upToDate' : 'newVersion';
  }

  async download(): Promise<Outcome> {
    const { local } = this;
    const remote = await readRemote(local.remoteManifestUrl);
    if (!remote) return 'unreachable';
    // The files are always loaded from where the manifest was found, whatever addresses the manifest contains.
    Object.assign(remote, locationOf(local.packageUrl));
    const paths = Object.keys(remote.assets).filter((path) => remote.assets[path]?.md5 !== local.assets[path]?.md5);
    try {
      if (!(await this.fetchAll(remote, paths))) return 'damaged';
      for (const path of paths) await this.files.move(this.fresh + path, this.folder + path);
      await this.keep(remote);
      await this.files.remove(this.fresh);
      return 'done';
    } catch (fault) {
      report(fault, 'update');
      return 'broken';
    }
  }

  /** Makes the app use the updated files first, now and at all later starts, and restarts the game. */
  restart(pathsKey: string): void {
    const { files, folder, local } = this;
    const own = [folder, ...local.searchPaths.map((path) => folder + path)];
    files.searchPaths = [...new Set([...own, ...files.searchPaths])];
    storage.set(pathsKey, JSON.stringify(files.searchPaths));
    storage.set('curVersion', this.version);
    host.restart();
  }

  /** Downloads files. Returns false as soon as one differs from the manifest. */
  private async fetchAll({ packageUrl, assets }: Manifest, paths: string[]): Promise<boolean> {
    const total = paths.reduce((sum, path) => sum + (assets[path]?.size ?? 0), 0);
    let done = 0;
    let isWhole = true;
    const waiting = paths.values();
    const work = async () => {
      for (const path of waiting) {
        const { md5: digest } = assets[path] as Manifest['assets'][string];
        const data = await fetchFile(packageUrl + path).catch((fault) => {
          this.failed(path, (fault as Error).message);
          throw fault;
        });
        this.checking(path, digest);
        if (md5(data) !== digest) {
          isWhole = false;
          this.failed(path, 'md5');
        }
        if (!isWhole) return;
        await this.files.write(this.fresh + path, data);
        done += data.length;
        this.progress(done, total, path);
      }
    };
    await Promise.all(Array.from({ length: lanes }, work));
    return isWhole;
  }

  private async readOwn(path: string): Promise<Manifest | null> {
    const data = await this.files.read(path);
    return data && readManifest(new TextDecoder().decode(data));
  }

  private async keep(manifest: Manifest): Promise<void> {
    await this.files.write(this.folder + manifestName, JSON.stringify(manifest));
    this.local = manifest;
  }
}

async function readRemote(address: string): Promise<Manifest | null> {
  try {
    return readManifest(new TextDecoder().decode(await fetchFile(address)));
  } catch {
    return null;
  }
}
