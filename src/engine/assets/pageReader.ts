import { Texture } from '../draw/Texture';
import { fetchJson } from '../host/fetchFile';
import { Helper } from '../host/Helper';
import type { AssetReader } from './Assets';
import FilesWorker from './files.worker?worker&inline';
import { readFile } from './readFile';

/** Reads the content's files from the page's server. Each would take a part of a frame; a worker has the time. `misses` is called for one that can't be had. */
export function pageReader(folder: string, prefab: AssetReader['prefab'], misses = () => {}): AssetReader {
  const files = new Helper(() => new FilesWorker(), readFile);
  // The worker has no address of its own that another could begin at.
  const ask = (file: string, isPicture: boolean) =>
    files.ask({ address: new URL(folder + file, location.href).href, isPicture }).catch((error) => {
      misses();
      throw error;
    });
  return {
    prefab,
    async json(file) {
      // What the page's head has asked for comes only to the page itself.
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
