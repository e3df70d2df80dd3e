/*
 * Lays out two large slots side by side, where a tap calls onOption and the button below calls
 * onConfirm. The window can't be closed in another way from its markup, so a choice has to be
 * confirmed.
 */
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win2XYQFSelectAward } from '#views/moon/Win2XYQFSelectAward';

/** Lets players choose one of two prizes, which they get for free. */
export default prefab(Win2XYQFSelectAward, ({ Window, Rays, Text, Slots, Button, Glint }) => (
  <Window theme="festival" title="game_1196" close={false} width={560} height={460}>
    <Rays width={360} color={0xffe07a} y={10} />
    <Text bind="lvLabel" text="game_1247" size={27} outline={dark} fade={0xffd23e} width={500} height={38} y={124} />
    <Slots bind="options" stars tap="onOption" columns={2} size={120} gap={30} width={300} y={10} />
    <Glint x={-150} y={60} />
    <Glint x={156} y={-10} after={1.3} />
    <Button text="common_6" width={240} y={-144} click="onConfirm" />
  </Window>
));

/**
 * Two IDs match the two columns: 120 and 120 with a gap of 30 take 270 of the 300 in width.
 */
export const sample = (root: Node) => root.getComponent(Win2XYQFSelectAward)?.setWinInfo([22, 24], 2, () => {});
