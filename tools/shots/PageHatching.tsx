/*
 * Shows five egg nests, each in one of four states, above a list of lucky finds. A nest's state
 * alone chooses its frame, egg picture, bottom control and extras, so the whole row follows from
 * one list of states. The clock and the finds are left to sample, which fills them through the
 * first Countdown and the first Rows under the root.
 */
import { Rows } from '#common/forms/Rows';
import { Countdown } from '#common/numbers/Countdown';
import type { Node } from '#engine/Node';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { prefab } from '../../src/prefab/kit';
import { dark } from '../../src/prefab/kit/letters';
import { Shown } from './pages/Shown';

/**
 * From left to right, and between them they show every state. A new state needs an entry both in
 * the map of egg pictures and in the ways of Faces. The literal types let the compiler check the
 * picture lookup.
 */
const nests = ['claim', 'hatches', 'waits', 'waits', 'empty'] as const;
/**
 * Distance between nest centres. Counted from the middle one, (i - 2) * 148 gives -296, -148, 0,
 * 148 and 296, and frames of 140 leave gaps of 8.
 */
const step = 148;

/** Eggs of the dragon king: five nests, and below them who has found something rare. */
export default prefab(
  Shown,
  ({ Button, Claimable, Count, Faces, Frame, Lines, Node, Picture, RedPoint, Tab, Tabs, Text, TimeLeft, Window }) => (
    <Window theme="treasure" title="game_468" onHelp="tapped">
      <Tabs y={229}>
        <Tab text="game_468" width={158} height={54} x={-285} checked />
        <Tab text="game_469" width={158} height={54} x={-119} />
      </Tabs>
      <Count icon="res/img/item/item_10186" iconScale={0.46} string="2,340K" width={190} x={276} y={234} />
      <Frame look="panel" width={752} height={482} y={-37} />
      {nests.map((state, i) => (
        <Node x={(i - 2) * step} y={62}>
          {state === 'claim' && <Claimable width={136} height={256} />}
          <Frame look={state === 'claim' ? 'own' : 'card'} width={140} height={260} />
          <Picture src={`res/img/dragonking/egg_${{ claim: 3, hatches: 2, waits: 1, empty: 0 }[state]}`} scale={0.92} y={26} />
          <Faces
            shown={state}
            y={-92}
            ways={{
              claim: <Button text="tip_295" small width={122} height={48} size={24} click="tapped" />,
              hatches: <Button text="game_479" look="yellow" small width={122} height={48} size={24} click="tapped" />,
              waits: <Text text="game_480" size={24} color={0xd6f5dc} outline={dark} width={122} height={34} />,
              empty: <Button text="game_478" look="blue" small width={122} height={48} size={24} click="tapped" />,
            }}
          />
          {state === 'hatches' && <TimeLeft shape="minutes" width={116} y={-50} />}
          {state === 'claim' && <RedPoint x={66} y={118} />}
        </Node>
      ))}
      <Text text="game_471" size={23} align="left" outline={dark} width={90} height={32} x={-354} y={-93} />
      <Text string="120K" size={24} align="left" color={0xffe37a} outline={dark} width={100} height={32} x={-262} y={-93} />
      <Text text="game_472" size={22} align="right" color={0xd6f5dc} width={500} height={30} x={356} y={-93} />
      <Lines width={732} height={160} padding={0} y={-192} />
    </Window>
  ),
);

export const sample = (root: Node) => {
  // The clock takes the moment at which it ends, not a length, hence the server's time is added.
  // It belongs to the nest that 'hatches', the one state with a TimeLeft.
  root.getComponentInChildren(Countdown)?.count(GlobalTimer.getServerTimeM() + 512);
  // The colours are written into the string as tags, since one line of text holds three of them:
  // its own, one for the name and one for the item.
  const found = (name: string, item: string) => ({
    text: `Congrats! <color=#ffd34d>${name}</color> obtained <color=#ffb27a>${item}</color>`,
  });
  // The markup has no Rows of its own, so the list is reached through the one that Lines brings.
  root
    .getComponentInChildren(Rows)
    ?.fill([
      found('Nep***ne', 'Gold Bullet x3'),
      found('Tor***ga', 'Silver Bullet x5'),
      found('Pea***08', 'Bronze Bullet x8'),
      found('Otter', 'Gold Bullet x1'),
    ]);
};
