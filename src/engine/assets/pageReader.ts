import { Texture } from '../draw/Texture';
import { fetchFile } from '../host/fetchFile';
import type { AssetReader } from './Assets';

/** Reads the content's files from the page's server. */
export function pageReader(folder: string, prefab: AssetReader['prefab']): AssetReader {
  const get = (file: string) => fetchFile(folder + file);
  return {
    prefab,
    json: async (file) => (await get(file)).json(),
    picture: async (file) => {
      const bitmap = await createImageBitmap(await (await get(file)).blob(), { premultiplyAlpha: 'premultiply' });
      return new Texture(bitmap, bitmap.width, bitmap.height);
    },
  };
}
