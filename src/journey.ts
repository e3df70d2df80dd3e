import { assets } from '#engine/assets/Assets';
import { Button } from '#engine/controls/Button';
import { pagePoint } from '#engine/host/pagePointers';
import { startScreen } from '#engine/host/startScreen';
import { loop } from '#engine/Loop';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { Card } from '#engine/render/Card';
import { stage } from '#engine/Stage';
import { TextDrawable } from '#engine/text/TextDrawable';
import { Mgr } from './common/Mgr';
import { AudioManager } from './GameUtils/AudioManager';

/** Lets automated players read the screen, which is a single picture to the browser, and find out where to tap. */
export const journey = {
  /** The errors that the page has thrown or logged, for browsers that don't report them to a test by themselves. */
  errors: [] as string[],

  texts(): string[] {
    return shownNodes().flatMap((node) => textOf(node) ?? []);
  },

  /** Steps of the game since its start. */
  get frame(): number {
    return loop.frame;
  },

  /** Enters a room, if it lets the player in. */
  enterRoom: Mgr.enterRoom,

  /** How many nodes the scene consists of. */
  get nodes(): number {
    const count = (node: Node): number => node.children.reduce((sum, child) => sum + count(child), 1);
    return stage.scene ? count(stage.scene) : 0;
  },

  /** The music that is playing; "" for none. */
  get music(): string {
    return AudioManager.playingMusic;
  },

  /** All that is loaded, as "kind:path". */
  get loaded(): string[] {
    return assets.present;
  },

  /** Pages of pictures in memory. */
  get pictures(): number {
    return assets.textures.length;
  },

  /** How often a picture that should be drawn wasn't on the graphics card, or only as a small copy. */
  missed: { pictures: 0, details: 0 },

  /** Where on the page a text is, or a node with that name or path. Null if it isn't shown, or while its button can't be used. */
  find(what: string): Point | null {
    const nodes = shownNodes();
    const exact = nodes.findLast((node) => textOf(node) === what) ?? nodes.findLast((node) => pathOf(node).endsWith(`/${what}`));
    if (!exact || buttonOf(exact)?.interactable === false) return null;
    const { anchorX, anchorY, width, height } = exact;
    const middle = exact.convertToWorldSpace({ x: (0.5 - anchorX) * width, y: (0.5 - anchorY) * height });
    return pagePoint(document.getElementById('game') as HTMLCanvasElement, middle);
  },
};

declare global {
  interface Window {
    journey: typeof journey;
  }
}

window.journey = journey;

const { find } = Card.prototype;
Card.prototype.find = function (texture) {
  const found = find.call(this, texture);
  if (!found && texture.reload) journey.missed.pictures++;
  else if (found !== texture.gpu) journey.missed.details++;
  return found;
};

const { error: log } = console;
console.error = (...parts) => {
  journey.errors.push(parts.join(' '));
  log(...parts);
};
addEventListener('error', ({ message }) => journey.errors.push(message));
addEventListener('unhandledrejection', ({ reason }) => journey.errors.push(String(reason)));

/** From the back to the front. The loading window hides the scene behind it. */
function shownNodes(): Node[] {
  if (startScreen.covers) return [];
  const all = (node: Node): Node[] => (node.awake && node.opacity > 0 && node.scaleX !== 0 ? [node, ...node.children.flatMap(all)] : []);
  const seen = stage.scene?.find('Canvas/Win1Loading') ?? stage.scene;
  return seen ? all(seen) : [];
}

/** The button that a tap on the node would press. */
function buttonOf(node: Node | null): Button | null {
  return node && (node.getComponent(Button) ?? buttonOf(node.parent));
}

function textOf(node: Node): string | null {
  return node.drawable instanceof TextDrawable ? node.drawable.string : null;
}

function pathOf(node: Node): string {
  return node.parent ? `${pathOf(node.parent)}/${node.name}` : node.name;
}
