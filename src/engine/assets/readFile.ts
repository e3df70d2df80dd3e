import { fetchFile } from '../host/fetchFile';

export interface Wanted {
  address: string;
  isPicture: boolean;
}

/** Reads a file from the page's server: a text, or a picture that is ready for the graphics card. */
export async function readFile({ address, isPicture }: Wanted): Promise<ImageBitmap | string> {
  const bytes = await fetchFile(address);
  return isPicture ? createImageBitmap(new Blob([bytes]), { premultiplyAlpha: 'premultiply' }) : new TextDecoder().decode(bytes);
}
