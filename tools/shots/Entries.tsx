/*
 * Shows entries, changing numbers, awards, cannons, wings and price tags on one stage. The prefab
 * holds only the layout; `sample` then fills it, finding parts by their component or by their
 * name. The rows `previews` and `tags` start empty and get their children there, so these names
 * must be the same in both places.
 */
import { Countdown } from '#common/counters/Countdown';
import { NumericScrolling } from '#common/counters/NumericScrolling';
import { itemLan } from '#common/items/itemLan';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { Res } from '#common/res/Res';
import { UtilFunc } from '#common/UtilFunc';
import { CannonData } from '#data/CannonData';
import type { Node } from '#engine/Node';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { prefab } from '#prefab/kit/index';
import { ItemId } from '#rules/ItemId';

/**
 * What players see in the lobby and in rooms rather than in windows: entries, numbers that grow or count down, awards, cannons and wings.
 */
export default prefab(null, ({ Node, Entry, Growing, Countdown, Award, Row }) => (
  <Node>
    <Row y={230} gap={50} fit>
      <Entry entry="mailBtn" icon="res/ui/menu/account" text="game_750" />
      <Entry entry="shopBtn" icon="res/ui/menu/settings" text="tip_410" />
    </Row>
    <Growing size={40} outline={0x071a38} x={-200} y={130} />
    <Countdown size={40} outline={0x071a38} x={200} y={130} />
    <Row name="awards" y={30} gap={20} fit>
      <Award />
      <Award />
      <Award />
      <Award />
    </Row>
    <Row name="previews" y={-120} scale={0.6} gap={20} height={120} fit />
    <Node name="tags" y={-290} />
  </Node>
));

export const sample = (root: Node) => {
  RedPointManager.init();
  RedPointManager.productPointInfo('mail', true);
  root.getComponentInChildren(NumericScrolling)?.setData(8_123_456);
  // The countdown takes the moment at which it ends, not a duration.
  root.getComponentInChildren(Countdown)?.count(GlobalTimer.getServerTimeM() + 5000);
  const awards = [ItemId.Gold, ItemId.GoldBullet, 10202, 10304];
  // The cells get their awards in the order of the layout. A cell beyond the fourth would get the
  // id 0.
  root.getComponentsInChildren(itemLan).forEach((cell, i) => {
    cell.initWithArray([awards[i] ?? 0, 12500]);
  });
  // Cannons and wings share this row, and wings get twice the width.
  for (const id of [10201, 10210, 90012, 10302, 10306]) {
    const preview = Res.PaoWinAni(CannonData.getCfg(id));
    preview.setSize(CannonData.isWing(id) ? 400 : 200, 100);
    root.getChildByName('previews')?.addChild(preview);
  }
  // The tags stand 220 apart around the middle, at -330, -110, 110 and 330. Each place comes from
  // the index, so it doesn't matter in which order the callbacks run.
  [1, 2, 3, 4].forEach((color, i) => {
    UtilFunc.getRechargePricetag([color, 'game_1281'], null, (tag) => {
      tag.x = i * 220 - 330;
      root.getChildByName('tags')?.addChild(tag);
    });
  });
};
