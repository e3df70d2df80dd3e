import type { Key } from '#engine/animation/SkeletonSource';
import { prefab } from '#prefab/kit/index';
import { breathes, moves } from '#prefab/kit/moves';
import { ModuleFishUIDragonGirlLayer } from '#views/fishing/hud/ModuleFishUIDragonGirlLayer';
import { outline } from './room/rows';

const treasures = [
  { item: 10757, text: 'game_1174' },
  { item: 10758, text: 'game_1175' },
  { item: 10759, text: 'game_1176' },
] as const;

/** A hint comes up now and then. */
const comesUp: Key[] = [
  [0, 0.01],
  [0.2, 1],
  [5.2, 1],
  [5.4, 0.01],
  [8.4, 0.01],
];

/** The player's treasures at the middle of the third room's upper edge; a tap leads to what they are for. */
export default prefab(ModuleFishUIDragonGirlLayer, ({ Edge, Frame, Node, Picture, TapArea, Text }) => (
  <Node>
    <Edge top={0} centerX={0}>
      <TapArea bindNode="taskNode" y={-40} width={500} height={92} click="onBtnClick">
        <Node bindNode="details">
          <Picture src="res/ui/room/marquee" sliced={[20, 20, 20, 20]} width={470} height={84} x={28} y={-4} />
          <Text text="game_1177" size={22} color={0xffe37a} outline={outline} x={40} y={22} width={340} height={30} />
          {treasures.map(({ item, text }, i) => (
            <Node x={-96 + 130 * i} y={-18}>
              <Picture src={`res/img/item/item_${item}`} scale={0.42} x={-34} />
              <Text text={text} size={22} outline={outline} x={30} width={92} height={28} />
              <Text bindAll="numLabs" string="0" size={22} color={0xffe37a} outline={outline} x={-20} y={-14} width={40} height={26} />
            </Node>
          ))}
        </Node>
        <Node bindNode="face">
          <Node scale={0.62}>
            <Picture src="res/img/longnvduobao/lnzp/longnv_bk" parts={[breathes(0.06, 1.6)]} />
          </Node>
          <Node y={-72} parts={[moves({ scaleX: comesUp, scaleY: comesUp })]}>
            <Frame look="tip" width={170} height={54} />
            <Text text="tip_458" size={22} outline={outline} x={-36} width={80} height={30} />
            <Text string="x5000K" size={22} color={0xffe37a} outline={outline} x={38} width={84} height={30} />
          </Node>
        </Node>
      </TapArea>
    </Edge>
  </Node>
));
