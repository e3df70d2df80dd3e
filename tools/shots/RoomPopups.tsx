import { GameSceneData } from '#data/room/GameSceneData';
import type { Node } from '#engine/Node';
import room, { sitDown } from './Room';

/** What opens for a while around the seats, as a player on the right side of the table sees it. */
export default room;

export const sample = (root: Node) =>
  sitDown(root, 2, (seats, buttons) => {
    GameSceneData.updatePlayerScore(1, 40);
    GameSceneData.updatePlayerScore(2, 40);
    seats.onUserDataRefresh();
    buttons.menuLayer.doFoldClick();
    buttons.showChangeCannon();
    seats.seats[0]?.say('Hello! What a lovely day to go fishing');
    seats.seats[2]?.say('Hi');
  });
