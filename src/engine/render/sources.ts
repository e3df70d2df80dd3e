import { BufferImageSource, CanvasSource, ImageSource, type TextureSource } from 'pixi.js';
import { Texture } from '../draw/Texture';

interface Uploaded {
  source: TextureSource;
  version: number;
}

/** The renderer's side of a texture, made when it is first drawn and renewed when its pixels have changed. */
export function sourceOf(texture: Texture): TextureSource | null {
  const known = texture.gpu as Uploaded | null;
  if (known) {
    if (known.version !== texture.version) {
      known.version = texture.version;
      known.source.update();
    }
    return known.source;
  }
  const source = create(texture);
  if (source) texture.gpu = { source, version: texture.version } satisfies Uploaded;
  return source;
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
