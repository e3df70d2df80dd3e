import { prefab } from '../../../src/prefab/kit';
import { dark } from '../../../src/prefab/kit/letters';
import type { TextName } from '../../../src/prefab/tag';
import { Shown } from './Shown';

// What both windows of bets have: the stake that the next tap lays, and how much lies on a card.

/** Text keys of the four stakes; each has a larger heap of gold. */
export const stakes = (first: number) =>
  prefab(Shown, ({ Node, SideTab, Tabs }) => (
    <Node>
      <Tabs>
        {[0, 1, 2, 3].map((i) => (
          <SideTab
            text={`CfgConfig${first + i}` as TextName}
            icon={`res/ui/goods/gold_${i + 3}`}
            iconScale={0.5}
            checked={i === 1}
            width={180}
            height={66}
            x={-285 + i * 190}
          />
        ))}
      </Tabs>
    </Node>
  ));

/** All gold on a card, and the player's own. */
export const laid = (all: string, own: string, width = 212) =>
  prefab(Shown, ({ Frame, Node, Picture, Text }) => (
    <Node>
      <Frame look="well" width={width} height={36} />
      <Picture src="res/img/item/item_0" scale={0.3} x={18 - width / 2} />
      <Text string={all} size={23} align="left" outline={dark} x={36 - width / 2} width={84} height={32} />
      {own !== '' && (
        <Text string={own} size={23} align="right" color={0xffe37a} outline={dark} x={width / 2 - 12} width={84} height={32} />
      )}
    </Node>
  ));
