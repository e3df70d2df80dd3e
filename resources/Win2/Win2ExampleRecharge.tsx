/*
 * Shows a room's packs in two columns and passes purchases on to onOrdered.
 */
import { GameSceneData } from '#data/room/GameSceneData';
import { prefab } from '#prefab/kit/index';
import { Win2ExampleRecharge } from '#views/offers/Win2ExampleRecharge';

/** The offers of the most expensive rooms. */
export default prefab(Win2ExampleRecharge, ({ Window, Packs }) => (
  <Window theme="vip" title="tip_362" width={850} height={490}>
    <Packs bind="packs" buy="onOrdered" columns={2} width={800} height={410} y={-16} />
  </Window>
));

/**
 * The room comes from shared data and not from a call to the view, so no root is needed here.
 */
export const sample = () => GameSceneData.cacheRoomInfo({ GameName: 'by', Level: 4 });
