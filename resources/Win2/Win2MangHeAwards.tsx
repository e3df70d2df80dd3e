/*
 * Builds a window with one line of text above a list of prizes with captions. The list is filled
 * through setRewardList, for which the sample takes its rows from the configuration.
 */
import { CannonData } from '#data/CannonData';
import { FuncCfg } from '#data/FuncCfg';
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { type BoxPrize, Win2MangHeAwards } from '#views/activities/draws/Win2MangHeAwards';

/** The prizes of the lucky boxes, with the best ones first. */
export default prefab(Win2MangHeAwards, ({ Window, Frame, Text, Prizes }) => (
  <Window theme="festival" title="box_prizes" height={540}>
    <Text text="盲盒开启时随机掉落" size={23} outline={dark} width={740} height={32} y={178} />
    <Frame look="panel" width={756} height={400} y={-42} />
    <Prizes bind="list" texts width={748} height={392} y={-42} />
  </Window>
));

export const sample = (root: Node) => {
  CannonData.init();
  // If the entry or its Value5 is missing, the window gets an empty list instead of undefined. The
  // double cast switches off the type check, so a change to BoxPrize or to the configured rows
  // won't show up as a compile error here.
  root.getComponent(Win2MangHeAwards)?.setRewardList((FuncCfg.getDefineValue('wuyizhizun')?.Value5 ?? []) as unknown as BoxPrize[]);
};
