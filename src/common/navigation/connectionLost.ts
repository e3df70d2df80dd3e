import type { Node } from '#engine/Node';
import { clock } from '#engine/time/Clock';
import { alertParams } from '../windows/alertParams';
import type { ScriptOf } from './names';
import { sceneBase, sceneName } from './sceneBase';

interface Notice {
  text: string;
  confirmed: () => void;
}

/** Milliseconds until an alert that something swept away comes back. */
const backAfter = 200;

/** Waits for the player's answer. */
let notice: Notice | null = null;

/** The alert that the connection is gone for good. Until the player has confirmed it, no other window opens. */
export const connectionLost = {
  get isShowing(): boolean {
    return notice !== null;
  },

  show(text: string, confirmed: () => void): void {
    notice = { text, confirmed };
    open(notice);
  },
};

function open(own: Notice): void {
  if (notice !== own) return;
  const scene = sceneName();
  // There the player can log in anyway.
  if (scene === 'ViewLogin') {
    notice = null;
    return;
  }
  const openAgain = () => clock.after(backAfter, () => open(own));
  const base = scene ? sceneBase() : null;
  if (!base) {
    openAgain();
    return;
  }
  const prepare = (window: Node) => {
    const dialog = window.getComponent('Win3Alert') as ScriptOf<'Win3Alert'> | null;
    // Some say in colour until when.
    const ttype = own.text.includes('</') ? 1 : 0;
    dialog?.setParams(alertParams({ txt: own.text, ttype, align: 'center', desc1: 'game_1357', desc1Func: () => answer(own) }));
  };
  base.showWin(4, 'Win3Alert', prepare, {
    // What can't be shown can't be confirmed either.
    gone: (end) => (end === 'missing' ? answer(own) : openAgain()),
  });
}

function answer(own: Notice): void {
  if (notice !== own) return;
  notice = null;
  own.confirmed();
}
