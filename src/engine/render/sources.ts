import { BufferImageSource, CanvasSource, ImageSource, type TextureSource } from 'pixi.js';
import { Texture } from '../draw/Texture';

/** The renderer's side of a texture. */
export interface Uploaded {
  source: TextureSource;
  /** Of the pixels that the source has. */
  version: number;
  /** The last run that drew it, and its number there, in the upper half of the bits. */
  stamp: number;
  place: number;
}

/** Made when a texture is first drawn, and renewed when its pixels have changed; null for one without pixels. */
export function uploaded(texture: Texture): Uploaded | null {
  const known = texture.gpu as Uploaded | null;
  if (known) {
    if (known.version !== texture.version) {
      known.version = texture.version;
      known.source.update();
    }
    return known;
  }
  const source = create(texture);
  if (!source) return null;
  const made: Uploaded = { source, version: texture.version, stamp: 0, place: 0 };
  texture.gpu = made;
  return made;
}

function create({ source, width, height }: Texture): TextureSource | null {
  // The graphics card refuses an empty picture, and then shows others wrongly.
  if (!source || !(width > 0 && height > 0)) return null;
  if (source instanceof Uint8Array) return new BufferImageSource({ resource: source, width, height, alphaMode: 'premultiplied-alpha' });
  if (source instanceof ImageBitmap) {
    // Pages of pictures are often drawn much smaller than they are.
    return new ImageSource({ resource: source, alphaMode: 'premultiplied-alpha', autoGenerateMipmaps: true });
  }
  return new CanvasSource({ resource: source as HTMLCanvasElement, alphaMode: 'premultiply-alpha-on-upload' });
}

Texture.release = (texture) => {
  const known = texture.gpu as Uploaded | null;
  texture.gpu = null;
  known?.source.destroy();
};
