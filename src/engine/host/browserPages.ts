import type { ShowPage } from '../controls/WebView';
import { pageArea, type ToPage } from './pageArea';
import { webAddress } from './webAddress';

/** Shows web pages in a frame over the game. They can't run scripts there. */
export function browserPages(toPage: ToPage): ShowPage {
  return (node, url) => {
    const frame = document.createElement('iframe');
    frame.sandbox.value = '';
    frame.src = webAddress(url) ?? 'about:blank';
    // Browsers don't draw the part of the game that an opaque frame hides, and some then show the rest upside down. So the frame is
    // slightly transparent.
    Object.assign(frame.style, { position: 'fixed', border: 'none', transformOrigin: '0 0', opacity: '0.99' });
    const place = () => {
      const { left, top, turn, scale } = pageArea(node, toPage);
      // The page's text is scaled together with the game.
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
