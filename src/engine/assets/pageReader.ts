import { Texture } from '../draw/Texture';
import { fetchJson } from '../host/fetchFile';
import { Helper } from '../host/Helper';
import type { AssetReader } from './Assets';
import FilesWorker from './files.worker?worker&inline';
import { readFile } from './readFile';

/**
 * Reads the content's files from the page's server. A worker does it, because each file would take up a part of a frame. Calls `misses`
 * when a file can't be loaded.
 */
export function pageReader(folder: string, prefab: AssetReader['prefab'], misses = () => {}): AssetReader {
  const files = new Helper(() => new FilesWorker(), readFile);
  // The worker can't resolve relative addresses, so it gets the full one.
  const ask = (file: string, isPicture: boolean) =>
    files.ask({ address: new URL(folder + file, location.href).href, isPicture }).catch((error) => {
      misses();
      throw error;
    });
  return {
    prefab,
    async json(file) {
      // Files that the page's head preloads are only available to the page itself, not to the worker.
      if (document.querySelector(`link[href="${folder}${file}"]`)) return fetchJson(folder + file);
      return JSON.parse((await ask(file, false)) as string);
    },
    async picture(file) {
      const reload = async () => (await ask(file, true)) as ImageBitmap;
      const bitmap = await reload();
      return Object.assign(new Texture(bitmap, bitmap.width, bitmap.height), { reload });
    },
  };
}
