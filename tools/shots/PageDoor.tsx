import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { Picture } from '../../src/prefab/kit/basics';
import type { NodeSpec } from '../../src/prefab/Spec';
import type { TextName } from '../../src/prefab/tag';
import { centreWindow } from './pages/centre';
import { chooseTab, Shown } from './pages/Shown';

const dark = 0x071a38;

interface Door {
  /** Who or what is seen first, about the middle of a golden card of 290×506. */
  hero: NodeSpec[];
  /** Text key on a ribbon below. */
  name: TextName;
  head: TextName;
  words: TextName;
  /** What can be won there: text keys of names, and of what is said about them. */
  prizes?: readonly (readonly [name: TextName, says: TextName])[];
  /** Text key of the button that leads there. */
  door?: TextName;
}

/** A page that tells of something elsewhere, and leads there. */
const doorPage = ({ hero, name, head, words, prizes = [], door }: Door) =>
  prefab(Shown, ({ Page, Prize, Ribbon, Glint, Text, Frame, Button }) => (
    <Page theme="festival">
      <Prize width={290} height={516} x={-211} color={0xff6a34} rays={0xffe07a}>
        {hero}
        <Ribbon text={name} width={304} height={60} size={28} y={-190} />
        <Glint x={-96} y={190} />
        <Glint x={104} y={110} after={1.5} />
      </Prize>
      <Text text={head} size={34} outline={0x6e0a10} fade={0xffd23e} width={404} height={50} x={148} y={222} />
      <Text text={words} size={23} lineHeight={28} outline={dark} width={404} wrap x={148} y={128} />
      {prizes.map(([name, says], i) => (
        <Frame look="row" width={408} height={98} x={148} y={10 - i * 106}>
          <Text text={name} size={24} outline={dark} fade={0xffec9a} width={380} height={30} y={25} />
          <Text text={says} size={22} lineHeight={25} color={0xbfdcff} outline={dark} width={380} height={50} wrap y={-16} />
        </Frame>
      ))}
      {door !== undefined && <Button text={door} width={300} height={78} size={32} x={148} y={-208} click="tapped" />}
    </Page>
  ));

export default centreWindow(
  doorPage({
    hero: [<Picture src="res/img/wing/fish_wing_10341" scale={1.34} y={70} />, <Picture src="res/img/pao/v10256" scale={1.5} y={20} />],
    name: 'game_1372',
    head: 'game_1373',
    words: 'game_1096',
    prizes: [
      ['CfgCannonAndWing1064', 'CfgCannonAndWing1164'],
      ['CfgCannonAndWing1097', 'CfgCannonAndWing1197'],
    ],
    door: 'game_1099',
  }),
);

export const sample = (root: Node) => chooseTab(root, 2);
