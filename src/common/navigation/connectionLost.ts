import type { Node } from '#engine/Node';
import { clock } from '#engine/time/Clock';
import { alertParams } from '../windows/alertParams';
import type { ScriptOf } from './names';
import { sceneBase, sceneName } from './sceneBase';

interface Notice {
  text: string;
  confirmed: () => void;
}

/** How many milliseconds after something has closed the alert it opens again. */
const backAfter = 200;

/** The alert that waits for the player's answer. */
let notice: Notice | null = null;

/** Tells the player that the connection is lost for good. Until they have confirmed it, no other window opens. */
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
  // In the login scene the player can log in again anyway.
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
    // Texts with a colour tag name a time in colour, for example the end of a ban.
    const ttype = own.text.includes('</') ? 1 : 0;
    dialog?.setParams(alertParams({ txt: own.text, ttype, align: 'center', desc1: 'game_1357', desc1Func: () => answer(own) }));
  };
  base.showWin(4, 'Win3Alert', prepare, {
    // If the alert can't be shown, it counts as confirmed.
    gone: (end) => (end === 'missing' ? answer(own) : openAgain()),
  });
}

function answer(own: Notice): void {
  if (notice !== own) return;
  notice = null;
  own.confirmed();
}
