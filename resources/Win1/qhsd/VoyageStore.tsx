/*
 * Lays twelve cells around the draw buttons, with a list of records on the right. A ring entry of
 * column and row becomes x = (column - 2) * 102 and y = (1 - row) * 148, so [4, 1] lands at 204,
 * 0. The view gets cells, items, limits and masks in ring order, so an index means the same prize
 * in all four. The three free places in the middle are 306 wide and hold the draws, which take
 * 296.
 */
import { PlayerRecord } from '#data/PlayerRecord';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ModuleQHSDChengJiuShop } from '#views/voyage/ModuleQHSDChengJiuShop';

/** Twelve prizes in a ring around the buttons. The light runs over them clockwise. */
const ring = [
  [0, 0],
  [1, 0],
  [2, 0],
  [3, 0],
  [4, 0],
  [4, 1],
  [4, 2],
  [3, 2],
  [2, 2],
  [1, 2],
  [0, 2],
  [0, 1],
] as const;

/** A draw for the points of achievements. */
export default prefab(ModuleQHSDChengJiuShop, ({ Page, Frame, Lights, Node, Items, Picture, Text, Draws, Lines }) => (
  <Page theme="festival">
    <Lights
      bind="lights"
      x={-96}
      things={ring.map(([column, row]) => (
        <Node bindNodes="cells" x={(column - 2) * 102} y={(1 - row) * 148}>
          <Frame look="card" width={96} height={138} />
          <Items bindAll="items" look={null} size={86} y={14} />
          <Text bindAll="limits" string="" size={22} color={soft} outline={dark} width={84} height={26} y={-50} />
          <Picture bindNodes="masks" src="res/ui/page/lock" scale={0.6} x={34} y={52} />
        </Node>
      ))}
      mark={<Frame look="prize" width={104} height={148} />}
    />
    <Draws
      bind="draws"
      texts={['game_1471', 'game_1471']}
      params={[1, 5]}
      item="res/ui/page/new"
      counts={[1, 5]}
      costs={[100, 460]}
      draw="onBuyBtnClicked"
      lacks="onLacking"
      pales
      width={296}
      x={-96}
    />
    <Items bind="drawn" size={56} gap={4} x={-96} />
    <Frame look="card" width={196} height={434} x={260} />
    <Lines bind="record" lines={4} width={196} height={422} x={260} />
  </Page>
));

export const sample = () => {
  PlayerRecord.setVipLevel(4);
};

export const answers: Answers = {
  // 280 points pay for one draw at 100 but not for five at 460, so the picture has both cases.
  CSBYCJInfo: () => ({ AchieveLevel: 12, CurAchieveLevel: 11, TotalAchievePoint: 630, CurAchievePoint: 280 }),
  CSBYCJTaskInfo: () => ({ TaskInfo: [] }),
};
