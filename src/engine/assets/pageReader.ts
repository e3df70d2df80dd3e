import { Texture } from '../draw/Texture';
import { fetchFile, fetchJson } from '../host/fetchFile';
import { Helper } from '../host/Helper';
import { persist } from '../host/persist';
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
  const ask = (file: string, isPicture: boolean) => files.ask({ address: new URL(folder + file, location.href).href, isPicture });
  const miss = (error: Error) => {
    misses();
    throw error;
  };
  /** Whether the worker's pictures reach the graphics card. Known as soon as the first one was tried. */
  let isAccepted: boolean | undefined;
  const readPicture = async (file: string) => {
    if (isAccepted !== false) {
      const picture = (await ask(file, true)) as ImageBitmap;
      isAccepted ??= Texture.accepts(picture);
      if (isAccepted) return picture;
      picture.close();
    }
    const bytes = await fetchFile(folder + file);
    // Safari stops decoding when the player leaves the page. After the back button, the same page goes on and still needs the picture.
    return persist(() => decode(bytes));
  };
  return {
    prefab: (path) => prefab(path).catch(miss),
    async json(file) {
      // Files that the page's head preloads are only available to the page itself, not to the worker.
      if (document.querySelector(`link[href="${folder}${file}"]`)) return fetchJson(folder + file);
      return JSON.parse((await ask(file, false).catch(miss)) as string);
    },
    async picture(file) {
      const reload = () => readPicture(file).catch(miss);
      const picture = await reload();
      return Object.assign(new Texture(picture, picture.width, picture.height), { reload });
    },
  };
}

/** Decodes a picture without the worker. An image element works in every browser, while a bitmap may be empty where the worker's are refused. */
async function decode(bytes: BlobPart): Promise<HTMLImageElement> {
  const picture = new Image();
  picture.src = URL.createObjectURL(new Blob([bytes]));
  await picture.decode().finally(() => URL.revokeObjectURL(picture.src));
  return picture;
}
