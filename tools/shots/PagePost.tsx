/*
 * Lays out a small window with a picture, an amount, a list and two controls that answer a click,
 * then gives it example content. The layout leaves two labels blank and names their nodes;
 * `sample` takes a built tree, finds those labels by node name and sets their translated strings,
 * and then hands four entries to the first Rows under the root. A node renamed in the layout needs
 * the same new key in `sample`.
 */
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { i18nMgr } from '#i18n/i18nMgr';
import { prefab } from '../../src/prefab/kit';
import { dark } from '../../src/prefab/kit/letters';
import { Shown } from './pages/Shown';

/** A star post that was opened in time: its gold, how much is left for others, and who was here before. */
export default prefab(Shown, ({ Button, Frame, Glint, HeroPlace, Lines, Link, Picture, Text, Window }) => (
  <Window theme="vip" title="contest_post" width={760} height={560}>
    <HeroPlace rays color={0xe89aff} width={220} height={250} x={-206} y={-96} />
    <Picture src="res/img/xuanWu/dou" scale={0.92} x={-206} y={16} />
    <Glint x={-286} y={90} />
    <Text name="post" string="" size={25} outline={dark} width={290} x={-206} y={160} />
    <Frame look="own" width={272} height={76} x={-206} y={-148} />
    <Picture src="res/img/item/item_0" scale={0.5} x={-306} y={-148} />
    <Text string="3,240,000" font="res/font/jin25" size={34} x={-184} y={-148} />
    <Frame look="panel" width={392} height={330} x={158} y={24} />
    <Lines width={388} height={322} lines={2} x={158} y={24} />
    <Button text="game_1441" width={230} height={62} size={28} x={-206} y={-224} click="tapped" />
    <Text name="left" string="" size={24} color={0xead4ff} outline={dark} align="left" width={180} height={34} x={-30} y={-168} />
    <Link text="game_1438" size={24} outline={dark} width={300} height={40} x={158} y={-224} click="tapped" />
  </Window>
));

export const sample = (root: Node) => {
  // Keys are node names from the layout. The text for post is a translation with another
  // translation as its argument.
  const says: Record<string, string> = {
    post: i18nMgr._getLabel('game_1431', [i18nMgr._getLabel('game_1445')]),
    left: i18nMgr._getLabel('game_1432', [4]),
  };
  // Visits every label under the root; one whose node name has no key here keeps the string it
  // had.
  for (const label of root.getComponentsInChildren(Label)) label.string = says[label.node.name] ?? label.string;
  // The line break splits an entry in two, to go with `lines={2}` in the layout.
  const got = (name: string, gold: string, luck: string) => ({
    text: `<color=#ffd34d>${name}</color>  ${gold}\n${i18nMgr._getLabel(luck)}`,
  });
  root
    .getComponentInChildren(Rows)
    ?.fill([
      got('Admiral Ray', '5,120,000', 'game_1435'),
      got('Captain Coral', '3,240,000', 'game_1433'),
      got('Tortuga', '860,000', 'game_1434'),
      got('Marina', '410,000', 'game_1434'),
    ]);
};
