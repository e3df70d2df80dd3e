/*
 * Presents a new season, with its looks and name on the left and two lines of story above the
 * prizes on the right. The story frames come from one loop, at y = 82 and 10, and their texts are
 * bound as a list in that order. Name, stories and prizes are empty here and are filled in by the
 * view.
 */
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Win3SJStart } from '#views/season/Win3SJStart';
import looks from '../Prefabs/season/looks';

/** Shown when a season begins, with its cannon, its wings and its other prizes. */
export default prefab(Win3SJStart, ({ Window, Prize, Ribbon, Text, Items, Frame, Button, Use }) => (
  <Window theme="vip" title="game_1373" width={900}>
    <Prize width={390} height={510} x={-220} y={-14} color={0xd83a9a} rays={0xffd0f0}>
      <Use prefab={looks} scale={1.2} y={60} />
      <Ribbon bind="nameLab" text="" width={404} height={66} size={31} y={-182} />
    </Prize>
    <Text text="game_1327" size={28} lineHeight={34} outline={dark} fade={0xffec9a} width={410} height={104} wrap x={212} y={174} />
    {[0, 1].map((i) => (
      <Frame look="row" width={410} height={64} x={212} y={82 - i * 72}>
        <Text bindAll="stories" string="" size={23} lineHeight={25} outline={dark} width={384} height={54} wrap />
      </Frame>
    ))}
    <Frame look="panel" width={410} height={130} x={212} y={-104} />
    <Text text="season_all_levels" size={22} color={soft} outline={dark} width={390} height={28} x={212} y={-58} />
    <Items bind="awards" size={80} gap={8} x={212} y={-118} />
    <Button text="common_6" width={290} height={80} size={34} x={212} y={-224} click="close" />
  </Window>
));

export const sample = () => {
  // This is shared state: the value stays after the window has closed, and other code that reads
  // it gets season 6 too.
  SaiJiInfoDate.curSaiJi = 6;
};
