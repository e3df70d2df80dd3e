import { GameSceneData } from '#data/room/GameSceneData';
import { barter } from './Win2ExampleRechargeLN';

/** The offers of the second kind of rooms. */
export default barter('Cpl', 'everyday');
export { answers } from './Win2ExampleRechargeLN';

export const sample = () => GameSceneData.cacheRoomInfo({ GameName: 'by', Level: 2 });
