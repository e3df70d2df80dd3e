/*
 * Splits a window in two: a prize pane with a worn cannon and wing at the left, and at the right a
 * text, two framed lines, a panel of items and a button that closes it. The right column shares x
 * = 212, so its parts have to move together. The strip over the panel stays without contents until
 * `sample` fills it.
 */
import { ItemStrip } from '#common/forms/ItemStrip';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { Worn } from './pages/boss';
import { Shown } from './pages/Shown';

const dark = 0x220a4c;

/** A season begins: its cannon and wings, and what else can be won. */
export default prefab(Shown, ({ Window, Prize, Ribbon, Text, Items, Frame, Button, Glint }) => (
  <Window theme="vip" title="game_1373" width={900}>
    <Prize width={390} height={510} x={-220} y={-14} color={0xd83a9a} rays={0xffd0f0}>
      <Worn cannon={10256} wing={10341} scale={1.36} y={44} />
      <Ribbon text="CfgCannonAndWing1064" width={404} height={66} size={31} y={-182} />
      <Glint x={-140} y={190} />
      <Glint x={148} y={130} after={1.2} />
      <Glint x={-130} y={-60} after={2.3} />
    </Prize>
    <Text text="game_1327" size={28} lineHeight={34} outline={dark} fade={0xffec9a} width={410} height={104} wrap x={212} y={174} />
    {(['CfgCannonAndWing1164', 'CfgCannonAndWing1197'] as const).map((text, i) => (
      <Frame look="row" width={410} height={64} x={212} y={82 - i * 72}>
        <Text text={text} size={23} lineHeight={25} outline={dark} width={384} height={54} wrap />
      </Frame>
    ))}
    <Frame look="panel" width={410} height={130} x={212} y={-104} />
    <Items size={88} gap={8} x={212} y={-104} />
    <Button text="common_6" width={290} height={80} size={34} x={212} y={-224} click="close" />
  </Window>
));

/**
 * Four cells of 88 with gaps of 8 take 376 of the panel's 410, so a fifth in the same row would
 * not fit. The ids 10256 and 10341 are missing here because the prize pane already shows them
 * through `Worn`.
 */
export const sample = (root: Node) =>
  root.getComponentInChildren(ItemStrip)?.fill([
    [0, 50_000_000],
    [1, 5000],
    [10018, 20],
    [20000, 30],
  ]);
