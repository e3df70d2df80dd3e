import { blend } from '../draw';

/** Changes the colours of a finished picture to those of stone. `part` says how far. */
export const petrified = (picture: string, part = 1) =>
  picture.replace(/#([0-9a-f]{6})/g, (whole, colour: string) => {
    const [red = 0, green = 0, blue = 0] = [0, 2, 4].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));
    return blend(whole, blend('#232842', '#e2e7f6', (red * 0.3 + green * 0.59 + blue * 0.11) / 255), part);
  });
