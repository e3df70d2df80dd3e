import type { ShowPage } from '../controls/WebView';
import { pageArea, type ToPage } from './pageArea';
import { webAddress } from './webAddress';

/** Shows pages of the web in a frame over the game. They can't run scripts there. */
export function browserPages(toPage: ToPage): ShowPage {
  return (node, url) => {
    const frame = document.createElement('iframe');
    frame.sandbox.value = '';
    frame.src = webAddress(url) ?? 'about:blank';
    // Browsers leave out of the game's picture what an opaque frame hides, and some do so upside down.
    Object.assign(frame.style, { position: 'fixed', border: 'none', transformOrigin: '0 0', opacity: '0.99' });
    const place = () => {
      const { left, top, turn, scale } = pageArea(node, toPage);
      // Its letters are as large as the game's, whatever the screen's size.
      Object.assign(frame.style, {
        left: `${left}px`,
        top: `${top}px`,
        width: `${node.width}px`,
        height: `${node.height}px`,
        transform: `rotate(${turn}rad) scale(${scale})`,
      });
    };
    place();
    document.body.append(frame);
    return { place, close: () => frame.remove() };
  };
}
