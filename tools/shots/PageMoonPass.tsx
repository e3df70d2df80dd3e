/*
 * Shows a pass as a ladder of 150 levels beside a card with its two great prizes. The page fixes
 * the texts and the progress, while sample chooses the tab, generates the levels and scrolls to
 * the current stretch. Level 12 is the present one in both halves, on the dial and in the ladder,
 * so the two must be changed together.
 */
import { Ladder } from '#common/forms/Ladder';
import type { Step } from '#common/forms/LadderStep';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { MoonCard, moonWindow } from './pages/moon';
import { chooseTab, Shown } from './pages/Shown';

const dark = 0x071a38;
/**
 * Shared by two texts standing 54 apart, at y 25 and -29. The height of 50 holds two lines of 25,
 * and a box taller than 54 would run into its neighbour.
 */
const name = { size: 22, lineHeight: 25, outline: 0x1a1450, width: 176, height: 50, wrap: true } as const;

/** A pass of many levels with two tracks, both for money, and the next great level always in sight. */
const page = prefab(Shown, ({ Page, Picture, Ribbon, Text, Glint, Bar, Button, Frame, Ladder }) => (
  <Page theme="festival">
    <MoonCard>
      <Picture src="res/img/wing/fish_wing_10338" scale={1.1} y={168} />
      <Picture src="res/img/pao/v10253" scale={0.96} y={150} />
      <Ribbon text="game_1289" width={200} height={50} y={76} />
      <Text text="CfgCannonAndWing1062" {...name} y={25} />
      <Text text="CfgCannonAndWing1095" {...name} y={-29} />
      <Bar look="gold" width={130} height={30} value={0.42} x={26} y={-110}>
        <Text string="546/1300" size={22} outline={dark} x={6} y={1} />
      </Bar>
      <Picture src="res/ui/theme/everyday/dial" scale={0.66} x={-56} y={-108}>
        <Text string="12" size={44} outline={0x6b3208} />
      </Picture>
      <Button text="game_1208" look="blue" small width={172} height={60} size={23} y={-204} click="tapped" />
      <Glint x={-60} y={214} />
      <Glint x={66} y={160} after={1.6} />
    </MoonCard>
    <Text text="art_175" size={23} align="left" outline={dark} width={420} height={30} x={-148} y={242} />
    <Frame look="well" width={526} height={360} x={98} y={46} />
    <Ladder pinned awards={2} claim="tapped" width={522} height={352} x={98} y={46} />
    <Text text="art_174" size={23} align="left" outline={dark} width={420} height={30} x={-148} y={-152} />
    <Button text="game_481" width={200} height={66} size={27} x={-60} y={-218} click="tapped" />
    <Button text="game_1206" look="yellow" width={306} height={66} size={25} x={206} y={-218} click="tapped" />
  </Page>
));

export default moonWindow(page);

export const sample = (root: Node) => {
  chooseTab(root, 1);
  const ladder = root.getComponentInChildren(Ladder);
  ladder?.fill(
    Array.from({ length: 150 }, (_, i): Step => {
      // Levels count from 1, but the money below grows with i, so level 1 gives the bare 20,000
      // and 45,000. Level 12 has i = 11: 20,000 + 55,000 = 75,000 on the first track and 45,000 +
      // 110,000 = 155,000 on the second. Levels divisible by 5 give one item instead of money.
      const level = i + 1;
      const great = level % 5 === 0;
      const count = level > 50 ? 2 : 1;
      // Levels 1 to 10 are done, 11 and 12 wait to be claimed, and the rest lie ahead. The second
      // track stays locked at every level.
      const bought = level < 11 ? 'done' : level < 13 ? 'claim' : 'ahead';
      return {
        level,
        great,
        state: level < 12 ? 'reached' : level === 12 ? 'now' : 'ahead',
        tracks: [
          {
            state: bought,
            awards: [[10001, count], great ? [10016, 1] : [0, 20_000 + 5000 * i]],
          },
          {
            state: 'locked',
            awards: [[10000, count], great ? [10017, 1] : [0, 45_000 + 10_000 * i]],
          },
        ],
      };
    }),
  );
  // Comes after the fill, which supplies the steps to scroll over.
  ladder?.scrollTo(10);
};
