import { Texture } from '../draw/Texture';
import { fetchJson } from '../host/fetchFile';
import { Helper } from '../host/Helper';
import type { AssetReader } from './Assets';
import PictureWorker from './pictures.worker?worker&inline';
import { readPicture } from './readPicture';

/** Reads the content's files from the page's server. Each picture would take a part of a frame; a worker has the time. */
export function pageReader(folder: string, prefab: AssetReader['prefab']): AssetReader {
  const pictures = new Helper(() => new PictureWorker(), readPicture);
  return {
    prefab,
    json: (file) => fetchJson(folder + file),
    picture: async (file) => {
      // The worker has no address of its own that another could begin at.
      const reload = () => pictures.ask(new URL(folder + file, location.href).href);
      const bitmap = await reload();
      return Object.assign(new Texture(bitmap, bitmap.width, bitmap.height), { reload });
    },
  };
}
