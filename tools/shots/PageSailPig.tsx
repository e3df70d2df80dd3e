/*
 * Shows one large pig with its savings, three bars for what fills it, and a row of four smaller
 * pigs below, and exports the page by way of `sailWindow`. All values come from the constants
 * above the layout or stand in it, and one index decides which pig is the present one. `sample`
 * therefore only has to choose a tab.
 */
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { chooseTab, Shown } from './pages/Shown';
import { dark, sailWindow } from './pages/sail';

/**
 * Shares its index with `limits`, with the VIP number and, one higher, with the pig pictures, so
 * entries must be added or moved in step.
 */
const pigs = ['cfgzcjb1001', 'cfgzcjb1002', 'cfgzcjb1003', 'cfgzcjb1004'] as const;
const limits = ['100K', '200K', '350K', '600K'];
/**
 * An index, not a level: 2 marks the third pig, gives the large one skin 3, stamps the pigs before
 * it and locks the one after it.
 */
const now = 2;
/**
 * Each part is the fraction its count spells out, as 90K of 120K is 0.75, and both are written by
 * hand. The filled amounts add up to the 155,000 shown under the large pig, and the upper bounds
 * to 350K, its entry in `limits`.
 */
const sources = [
  { text: 'game_1081', part: 0.75, count: '90K/120K' },
  { text: 'game_1080', part: 0.5, count: '15K/30K' },
  { text: 'game_1079', part: 0.25, count: '50K/200K' },
] as const;

/** A pig that fills in three ways until it is smashed; below it those of other VIP levels. */
const page = prefab(Shown, ({ Page, Prize, Spine, Text, Picture, Bar, Button, Frame, Node, Glint, Row }) => (
  <Page theme="festival">
    <Prize width={408} height={372} x={-150} y={70} color={0x2a8ae8} rays={0x9adcff}>
      <Spine src="res/ani/voyage/smash" skin={`${now + 1}`} play="ready" scale={0.8} x={-24} y={-112} />
      <Glint x={-140} y={110} />
      <Frame look="well" width={300} height={58} y={-146} />
      <Row y={-145} gap={8} height={50} fit>
        <Node width={48}>
          <Picture src="res/img/item/item_0" scale={0.56} />
        </Node>
        <Text string="155,000" size={38} outline={dark} fade={0xffd23e} />
      </Row>
    </Prize>
    {sources.map(({ text, part, count }, i) => (
      <Node x={212} y={216 - i * 74}>
        <Frame look="row" width={290} height={68} />
        <Text text={text} size={23} align="left" outline={dark} width={250} height={28} x={-126} y={15} />
        <Bar look="gold" width={262} height={28} value={part} y={-14}>
          <Text string={count} size={22} outline={dark} y={1} />
        </Bar>
      </Node>
    ))}
    <Text
      text="game_1077"
      params={['15,000']}
      size={22}
      lineHeight={25}
      color={0xffe0b4}
      outline={dark}
      width={290}
      height={54}
      wrap
      x={212}
      y={-2}
    />
    <Button text="voyage_smash" width={290} height={78} size={34} x={212} y={-74} click="tapped" />
    {pigs.map((name, i) => (
      <Node x={(i - 1.5) * 180} y={-192}>
        <Frame look={i === now ? 'own' : 'card'} width={174} height={128} />
        <Picture src={`res/img/qhsdzcjb/pig${i + 1}`} scale={0.27} x={-46} y={12} />
        {i === now ? (
          <Text text="game_209" size={23} outline={dark} fade={0xffd23e} width={84} height={30} x={40} y={28} />
        ) : (
          <Text string={`VIP${i}`} size={24} outline={dark} width={84} height={30} x={40} y={28} />
        )}
        <Text string={limits[i]} size={23} outline={dark} width={84} height={30} x={40} y={-4} />
        <Text text={name} size={22} color={0xffe0b4} outline={dark} width={160} height={28} y={-44} />
        {i < now && <Picture src="res/ui/kit/stamp" scale={0.46} x={-70} y={44} />}
        {i > now && <Picture src="res/ui/page/lock" scale={0.6} x={-70} y={44} />}
      </Node>
    ))}
  </Page>
));

export default sailWindow(page);

export const sample = (root: Node) => chooseTab(root, 1);
