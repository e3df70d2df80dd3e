/*
 * Lays out a festival page with a claw machine on the left and a pool, sample prizes, progress and
 * catch buttons on the right, then fills it with made-up values. The page is declared through
 * prefab with the parts that Shown offers, and carnivalWindow wraps it. What the markup can't
 * hold, such as strip contents, the rolling number and the clocks, is set by sample, which finds
 * the parts by component type under the given root.
 */
import { ItemStrip } from '#common/forms/ItemStrip';
import { Pages } from '#common/forms/Pages';
import { NumericScrolling } from '#common/numbers/NumericScrolling';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { carnivalWindow, LoveCard } from './pages/carnival';
import { chooseTab, Shown, startClocks } from './pages/Shown';

const dark = 0x071a38;
const levels = ['game_1015', 'game_1016', 'game_1017', 'game_1018', 'game_1019'] as const;
/**
 * Order matters here: the first button shows the words of game_417 with '2', the second the item_1
 * picture with '8'. The index also sets the place, 80 + i * 192, so the two stand at x 80 and 272.
 */
const catching = [
  { text: 'game_1011', look: 'green', outline: 0x14560f },
  { text: 'game_1012', look: 'yellow', outline: 0x7a3605 },
] as const;

/** A machine to play with, the pool that it fills, and a pack made of what it has given. */
const page = prefab(
  Shown,
  ({ Page, Node, Pages, Spine, Button, TimeLeft, Count, Frame, Text, Growing, Items, Buy, Bar, Row, Picture, Countdown }) => (
    <Page theme="festival">
      <Pages panel={false} change="tapped" tabs={levels.map((text) => ({ text }))} tabWidth={138} width={744} height={476} y={-24} />
      <LoveCard width={338} height={408} x={-186} y={12}>
        <Spine src="res/ani/qixi/claw" play="01" scale={0.84} y={-192} />
      </LoveCard>
      <Button text="tip_306" look="blue" small width={196} height={50} size={22} x={-257} y={-230} click="tapped" />
      <Button string="" look="yellow" small width={134} height={50} x={-84} y={-230} click="tapped">
        <Picture src="res/img/item/item_10714" scale={0.58} x={-50} y={8} />
        <Countdown shape="minutes" size={24} outline={0x7a3605} x={16} y={2} />
      </Button>

      <Frame look="own" width={366} height={94} x={176} y={164} />
      <Text text="art_90" size={23} align="left" outline={dark} width={200} height={30} x={10} y={190} />
      <Text string="5%-15%" size={24} align="right" outline={dark} fade={0xffe27a} width={130} height={30} x={342} y={190} />
      <Growing font="res/font/pool" size={34} x={176} y={150} />

      <Frame look="card" width={366} height={166} x={176} y={22} />
      <Text text="game_1020" size={22} outline={dark} width={340} height={28} x={176} y={86} />
      <Items size={62} gap={6} x={176} y={36} />
      <Text text="game_203" size={22} align="left" outline={dark} width={100} height={28} x={14} y={-30} />
      <Text string="1/3" size={23} align="left" outline={dark} x={112} y={-30} />
      <Buy goods={7003} width={170} height={54} x={260} y={-28} />

      <Bar look="gold" width={366} height={30} value={0.66} x={176} y={-90}>
        <Text text="game_1021" params={[2]} size={22} outline={dark} width={340} height={28} y={1} />
      </Bar>

      <TimeLeft width={176} x={80} y={-142} />
      <Count icon="res/img/item/item_1" iconScale={0.56} string="8,800" plus="tapped" width={170} x={274} y={-142} />
      {catching.map(({ text, look, outline }, i) => (
        <Button string="" look={look} width={178} height={76} x={80 + i * 192} y={-214} click="tapped">
          <Text text={text} size={24} outline={outline} width={146} height={30} y={18} />
          <Row y={-13} height={32} gap={6} fit>
            {i === 0 ? (
              <Text text="game_417" size={23} outline={outline} />
            ) : (
              <Node width={34} height={32}>
                <Picture src="res/img/item/item_1" scale={0.4} />
              </Node>
            )}
            <Text string={i === 0 ? '2' : '8'} size={24} outline={outline} />
          </Row>
        </Button>
      ))}
    </Page>
  ),
);

export default carnivalWindow(page);

/**
 * Lookups go by type and take a hit by its position in the tree, so moving or adding a part of the
 * same type can change which one is filled. Where nothing is found, ?. skips that step and the
 * rest still runs.
 */
export const sample = (root: Node) => {
  chooseTab(root, 1);
  // The page declares a single Pages, so index 1 reaches it only while another Pages comes before
  // it in the tree. The texts repeat those given as tabs in the markup, from the same list.
  root.getComponentsInChildren(Pages)[1]?.fill(
    levels.map((text) => ({ text })),
    2,
  );
  root.getComponentInChildren(NumericScrolling)?.setData(123_456_789);
  // Pairs of item id and amount. At size 62 with gaps of 6, five cells take 5 * 62 + 4 * 6 = 334,
  // which fits the card frame of 366.
  root.getComponentInChildren(ItemStrip)?.fill([
    [0, 5_000_000],
    [1, 300],
    [10751, 12],
    [10018, 1],
    [10000, 10],
  ]);
  // Two numbers for the page's two clocks, the Countdown on the yellow button and the TimeLeft.
  // Read as seconds they are 2:52 and 2:05:30.
  startClocks(root, 172, 7530);
};
