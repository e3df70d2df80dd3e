/*
 * Describes a sea beast on an activity page: its picture, two rows of rewards, the hours it comes
 * and three buttons. The page is built first and then passed to centreWindow, whose result is the
 * default export. Rewards aren't part of the layout, so sample fills the two item strips in the
 * order in which their rows were mapped.
 */
import { ItemStrip } from '#common/forms/ItemStrip';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { Shown } from './pages/Shown';

const dark = 0x071a38;
/**
 * Five is built into the placing: x = 148 + (i - 2) * 81 puts them at -14, 67, 148, 229 and 310,
 * centred on 148. With another number of times the 2 must change too, or the row sits off centre.
 */
const times = ['01:10', '13:10', '14:10', '18:10', '22:10'];

/** A beast of the sea: when it comes, what it pays, and the doors to its windows. */
const page = prefab(Shown, ({ Page, Prize, Spine, Ribbon, Glint, Text, Frame, Items, Button }) => (
  <Page theme="festival">
    <Prize width={290} height={516} x={-211} color={0x12805a} rays={0xc8ffb0}>
      <Spine src="res/ani/newfishani/xw" play="yidong" scale={0.4} x={-22} y={24} />
      <Ribbon text="art_196" width={304} height={60} size={28} y={-190} />
      <Glint x={-96} y={190} />
      <Glint x={104} y={110} after={1.5} />
    </Prize>
    <Text text="CfgConfig1065" size={23} lineHeight={27} outline={dark} width={404} height={84} wrap x={148} y={214} />
    {(['game_1381', '伤害前十名'] as const).map((name, i) => (
      <Frame look="row" width={408} height={102} x={148} y={112 - i * 108}>
        <Text text={name} size={23} lineHeight={26} outline={dark} fade={0xffec9a} width={96} height={80} wrap x={-146} />
        <Items size={70} gap={4} x={50} />
      </Frame>
    ))}
    <Text text="CfgConfig1067" size={22} lineHeight={25} color={0xffe0b4} outline={dark} width={404} height={52} wrap x={148} y={-82} />
    {times.map((time, i) => (
      <Frame look="well" width={76} height={40} x={148 + (i - 2) * 81} y={-132}>
        <Text string={time} size={23} outline={dark} y={1} />
      </Frame>
    ))}
    <Button text="game_469" look="blue" width={140} height={66} size={24} x={14} y={-212} click="tapped" />
    <Button text="tip_410" look="blue" width={114} height={66} size={24} x={147} y={-212} click="tapped" />
    <Button text="game_177" width={138} height={66} size={27} x={279} y={-212} click="tapped" />
  </Page>
));

export default centreWindow(page, 'activity_3036');

export const sample = (root: Node) => {
  // The first strip belongs to the row named game_1381 and the second to the row below it,
  // following the array in the layout.
  const [blow, best] = root.getComponentsInChildren(ItemStrip);
  blow?.fill([
    [11001, 1],
    [20000, 1],
    [0, 5_000_000],
  ]);
  // Four cells of 70 with gaps of 4 need 4 * 70 + 3 * 4 = 292 of the row's 408. A fifth would need
  // 366, which leaves too little room for the name, 96 wide.
  best?.fill([
    [11002, 1],
    [11003, 1],
    [10018, 3],
    [0, 1_000_000],
  ]);
};
