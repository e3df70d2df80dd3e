/*
 * Sets two camps side by side, each with its card, a note and a button to join it. One loop builds
 * both sides, and the cards, notes and names are collected in that order, so index 0 is the left
 * camp in all three lists. The versus picture between them starts inactive.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win2DEjoin } from '#views/camps/Win2DEjoin';
import { campCard } from '../Win1/Win1XunShouDaZuoZhan';

/**
 * Both cards are built once, when the module loads. Their order decides the side: the first goes
 * left.
 */
const cards = [campCard(-1), campCard(1)];

/** Lets players choose their camp. */
export default prefab(Win2DEjoin, ({ Window, Node, Use, Picture, Button, Text, Ribbon, Claimable }) => (
  <Window theme="treasure" title="game_1328" width={980}>
    {cards.map((card, i) => {
      // Turns the index into a side: 0 gives -232 and 1 gives 232, so the two stand equally far
      // from the middle.
      const x = (i * 2 - 1) * 232;
      // The index also picks the colour, red for 0 and blue for 1, and the argument for onBtnJoin,
      // which is '1' or '2' as a string and so counts from 1, not from 0.
      return (
        <Node x={x}>
          <Use prefab={card} bindAll="cards" y={70} />
          <Node bindNodes="notes" y={-214}>
            <Claimable width={330} height={80} y={74} />
            <Ribbon text="tip_772" look="violet" width={330} height={54} size={23} />
          </Node>
          <Button string="" look={i ? 'blue' : 'red'} width={330} height={80} y={-140} click={['onBtnJoin', `${i + 1}`]}>
            <Text bindAll="names" text="" size={26} outline={dark} width={300} height={44} y={2} />
          </Button>
        </Node>
      );
    })}
    <Picture bindNode="versus" src="res/img/xxdzz/versus" y={70} active={false} />
  </Window>
));

export const sample = (root: EngineNode) => root.getComponent(Win2DEjoin)?.setActiveInfo(2, [1, 2], () => {});
