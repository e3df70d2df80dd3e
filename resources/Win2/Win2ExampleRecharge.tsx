import { GameSceneData } from '#data/room/GameSceneData';
import { prefab } from '#prefab/kit/index';
import { Win2ExampleRecharge } from '#views/offers/Win2ExampleRecharge';
import offerCard from '../Prefabs/offers/offerCard';

/** What the dearest rooms sell. */
export default prefab(Win2ExampleRecharge, ({ Window, Use }) => (
  <Window theme="vip" title="tip_362" width={850} height={490}>
    <Use prefab={offerCard} bindAll="cards" x={-196} y={-18} />
    <Use prefab={offerCard} bindAll="cards" x={196} y={-18} />
  </Window>
));

export const sample = () => GameSceneData.cacheRoomInfo({ GameName: 'by', Level: 4 });
