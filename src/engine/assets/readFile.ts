import { fetchFile } from '../host/fetchFile';

export interface Wanted {
  address: string;
  isPicture: boolean;
}

/** Reads a file of the page's server: a picture, ready for the graphics card, or a text. */
export async function readFile({ address, isPicture }: Wanted): Promise<ImageBitmap | string> {
  const bytes = await fetchFile(address);
  return isPicture ? createImageBitmap(new Blob([bytes]), { premultiplyAlpha: 'premultiply' }) : new TextDecoder().decode(bytes);
}
