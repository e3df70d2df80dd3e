/*
 * Lays out three panels side by side, one for each entry of `ladies`, between a heading and a
 * note. The index picks whatever the entry doesn't hold: the animations `longnv1` to `longnv3`,
 * and the argument "1" to "3" for `onMoreBtnClicked`. The order of `ladies` therefore has to match
 * both. The lists of awards get only their row's prefab here, and the view reaches them through
 * `awards`.
 */
import { panelLooks } from '#common/forms/TopPanel';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win1EmpressHelp } from '#views/fishing/empress/Win1EmpressHelp';
import { empressAward } from '../Prefabs/room/empressAward';

const award = empressAward(92);
/**
 * The distance between the middles of the panels. The indexes 0, 1 and 2 give x = -306, 0 and 306,
 * which leaves 10 between panels that are 296 wide.
 */
const column = 306;
const heading = { size: 26, color: 0xffd34d, outline: dark, height: 34 } as const;
const ladies = [
  { name: 'art_131', light: panelLooks.empress_1.color },
  { name: 'art_132', light: panelLooks.empress_2.color },
  { name: 'art_133', light: panelLooks.empress_3.color },
] as const;

/** Explains the empress's challenge: she grows in three stages, and so do her rewards. */
export default prefab(Win1EmpressHelp, ({ Button, Frame, Light, Node, Ribbon, Rows, Spine, Text, Window }) => (
  <Window theme="treasure" title="art_130" width={980} height={640}>
    <Text text="art_137" {...heading} width={400} y={264} />
    {ladies.map(({ name, light }, i) => (
      <Node x={(i - 1) * column} y={26}>
        <Frame look="panel" width={296} height={432} />
        <Light width={320} height={330} color={light} opacity={190} y={78} />
        <Spine src={`SpineFish/longnv${i + 1}`} play="animation" scale={0.44} y={100} />
        <Ribbon text={name} size={24} width={276} height={54} y={14} />
        <Rows bindAll="awards" row={award} horizontal gap={4} padding={0} width={284} height={148} y={-90} />
        <Button text="tip_606" small width={150} height={48} size={24} y={-190} click={['onMoreBtnClicked', `${i + 1}`]} />
      </Node>
    ))}
    <Text text="art_134" {...heading} width={210} x={-340} y={-236} />
    <Text text="CfgConfig1077" size={22} lineHeight={25} outline={dark} color={0xffe9a8} wrap width={660} height={80} x={110} y={-236} />
  </Window>
));
