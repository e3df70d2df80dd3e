/*
 * Builds a page with a beast in a banner, two tabs and a ranking, and exports it wrapped by
 * `centreWindow`. The ranking, the clock and the chosen tab are set by `sample` on the built tree.
 * Pages is a tag inside the markup and the imported class outside it.
 */
import { Pages } from '#common/forms/Pages';
import { RankList } from '#common/forms/RankList';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { Shown, startClocks } from './pages/Shown';

const dark = 0x071a38;
/**
 * Read by the markup and again by `sample`, so the tabs stay the same when they are filled a
 * second time.
 */
const lists = ['日榜', '总榜'] as const;

/** A beast whose hunters are ranked, and what its tokens open. */
const page = prefab(Shown, ({ Page, Prize, Spine, Text, Count, Button, Pages, TimeLeft, PictureButton, Ranks, Glint }) => (
  <Page theme="festival">
    <Prize width={714} height={150} y={183} color={0x3a6ad8} rays={0xcfe8ff}>
      <Spine src="res/ani/newfishani/whitetiger" play="1" scale={0.34} x={-226} y={2} />
      <Text
        text="攻击白虎赢取积分，更有机会掉落白虎令牌！"
        size={24}
        lineHeight={29}
        outline={dark}
        width={226}
        height={124}
        wrap
        x={34}
        y={0}
      />
      <Count icon="res/img/item/item_10142" iconScale={0.6} string="85" plus="tapped" width={180} x={248} y={50} />
      <Button text="开盲盒" width={190} height={70} size={28} x={244} y={-28} click="tapped" />
      <Glint x={-140} y={50} />
      <Glint x={-290} y={-10} after={1.6} />
    </Prize>
    <Pages panel={false} change="tapped" tabs={lists.map((text) => ({ text }))} tabWidth={150} width={738} height={320} y={-103} />
    <TimeLeft width={170} x={50} y={82} />
    <Button text="昨日排行" look="blue" small width={160} height={48} size={23} x={228} y={82} click="tapped" />
    <PictureButton src="res/ui/page/help" scale={0.8} x={336} y={82} click="tapped" />
    <Ranks width={722} height={322} y={-100} />
  </Page>
));

export default centreWindow(page, 'activity_3057');

export const sample = (root: Node) => {
  // The markup has a single Pages, yet index 1 is taken: another one comes before it in the
  // wrapped tree. Taking the first would fill the wrong tabs.
  root.getComponentsInChildren(Pages)[1]?.fill(
    lists.map((text) => ({ text })),
    0,
  );
  startClocks(root, 45_000);
  const hunters = ['Captain Coral', 'Neptune', 'Mermaid', 'Old Salt'];
  // Scores fall by 21,350 from 128,400, so the fourth has 64,350, and awards fall from 5,000,000
  // to 2,000,000. A sixth hunter would get an award of 0 and a seventh a negative one. The
  // player's own row, at place 42, goes in as a separate argument because it lies outside the
  // list.
  root.getComponentInChildren(RankList)?.fill(
    hunters.map((name, i) => ({
      place: i + 1,
      name,
      face: i + 1,
      vip: 9 - i,
      score: 128_400 - i * 21_350,
      awards: [0, 5_000_000 - i * 1_000_000],
    })),
    { place: 42, name: 'You', face: 6, vip: 3, score: 8_120, awards: [0, 100_000] },
  );
};
