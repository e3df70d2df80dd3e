/*
 * Mirrors two pools on either side of a pig, above a list of winners, and wraps the page with
 * centreWindow. The growing numbers and the list have no values in the page; sample sets them once
 * the tree is built.
 */
import type { LogEntry } from '#common/forms/LogLine';
import { Rows } from '#common/forms/Rows';
import { NumericScrolling } from '#common/numbers/NumericScrolling';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { Shown } from './pages/Shown';

const dark = 0x071a38;
/**
 * The first pool goes to the left with a violet ribbon, the second to the right with a blue one.
 */
const pools = ['game_86', 'game_87'] as const;

/** A golden pig between the pools of two fisheries, and who has won most of them. */
const page = prefab(Shown, ({ Page, Node, Prize, Light, Picture, Ribbon, Frame, Growing, Button, Text, Lines, PictureButton, Glint }) => (
  <Page theme="festival">
    <Prize width={714} height={284} y={118} color={0xc83a6a} rays={0xffe07a}>
      <Light width={360} height={330} color={0xffd86a} opacity={160} />
      <Picture src="res/img/qhsdzcjb/pig4" scale={0.92} y={14} />
      {pools.map((name, i) => (
        <Node x={i === 0 ? -232 : 232}>
          <Ribbon text={name} look={i === 0 ? 'violet' : 'blue'} width={226} height={56} size={26} y={102} />
          <Frame look="well" width={224} height={92} y={24} />
          <Text text="art_90" size={22} outline={dark} width={210} height={28} y={50} />
          <Growing font="res/font/pool" size={24} y={12} />
          <Button text="tip_334" width={180} height={66} y={-76} click="tapped" />
        </Node>
      ))}
      <Glint x={-60} y={90} />
      <Glint x={80} y={40} after={1.5} />
    </Prize>
    <Text text="game_924" size={22} lineHeight={25} outline={dark} width={640} height={54} wrap x={-30} y={-56} />
    <PictureButton src="res/ui/page/help" scale={0.86} x={326} y={-56} click="tapped" />
    <Lines width={714} height={174} y={-173} />
  </Page>
));

export default centreWindow(page, 'activity_3022');

export const sample = (root: Node) => {
  // The amounts follow the order of pools: 86,420,000 on the left and 245,800,000 on the right. A
  // number found beyond these two would start from 0.
  root.getComponentsInChildren(NumericScrolling).forEach((pool, i) => {
    pool.setData([86_420_000, 245_800_000][i] ?? 0);
  });
  // The heading is an ordinary entry marked with head, so it must come first. The winners share
  // one text and differ in their params, whose order has to suit that text. The satisfies check
  // tests the entries against LogEntry without changing their type.
  root.getComponentInChildren(Rows)?.fill([
    { text: 'game_921', head: true },
    { text: 'pig_winner', params: [9, 'Cap***n', 60, '147,480,000'] },
    { text: 'pig_winner', params: [7, 'Nep***e', 30, '52,600,000'] },
    { text: 'pig_winner', params: [8, 'Mer***d', 20, '31,900,000'] },
  ] satisfies LogEntry[]);
};
