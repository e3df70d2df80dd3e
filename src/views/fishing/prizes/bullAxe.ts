import { whenGone } from '#common/windows/whenGone';
import { call, delay, removeSelf, sequence } from '#engine/actions/index';
import { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';
import { SocketMananger } from '#network/socket/SocketMananger';
import { heroStrikes, type OwnCannon } from '../room/OwnCannon';

/** It splits the sea. */
export const axePath = 'res/ani/zhanfu';
/** How the server knows its blow. */
export const axeBlow = 3;

/** Seconds for which the bull king reels, and until his axe has fallen. */
const reels = 2.3;
const falls = 1.5;

/** The player has beaten the bull king, who lets go of his axe: it falls on the sea for the player, who doesn't fire until then. */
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
