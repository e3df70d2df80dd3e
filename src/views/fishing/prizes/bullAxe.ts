import { whenGone } from '#common/windows/whenGone';
import { call, delay, removeSelf, sequence } from '#engine/actions/index';
import { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';
import { SocketMananger } from '#network/socket/SocketMananger';
import { heroStrikes, type OwnCannon } from '../room/OwnCannon';

/** The skeleton of the axe that splits the sea. */
export const axePath = 'res/ani/zhanfu';
/** The number that tells the server that the axe strikes. */
export const axeBlow = 3;

/** Seconds for which the bull king reels, and until his axe has fallen afterwards. */
const reels = 2.3;
const falls = 1.5;

/**
 * Called when the player has beaten the bull king. He drops his axe, which strikes the sea for the player. The cannon is paused until the
 * axe is requested from the server. `done` is called when everything is over.
 */
export function dropAxe(layer: Node, cannon: OwnCannon, done: () => void): void {
  AudioManager.sound(AudioManager.GAME_SFX.yscnmw_dead);
  const goOn = cannon.pause(heroStrikes);
  const node = new Node('axe');
  layer.addChild(node);
  const asks = () => {
    goOn();
    SocketMananger.send('WestBossKillFish', { Type: axeBlow });
  };
  node.runAction(sequence(delay(reels), call(asks), delay(falls), removeSelf()));
  whenGone(node, () => {
    goOn();
    done();
  });
}
