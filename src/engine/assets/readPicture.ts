import { fetchFile } from '../host/fetchFile';

/** A picture of the page's server, ready for the graphics card. */
export async function readPicture(address: string): Promise<ImageBitmap> {
  return createImageBitmap(new Blob([await fetchFile(address)]), { premultiplyAlpha: 'premultiply' });
}
