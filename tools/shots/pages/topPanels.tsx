import { digits } from '../../../resources/Prefabs/room/rows';
import { prefab } from '../../../src/prefab/kit';
import { Shown } from './Shown';

// What hangs from the room's upper edge, one at a time. Where time runs, it stands first in the lower line.

const gold = 0xffe37a;
const number = { font: digits, size: 26 } as const;
const time = { font: digits, size: 30, shape: 'minutes', color: gold, width: 96, height: 36 } as const;
const brief = { font: digits, size: 25, width: 112, height: 30 } as const;

/** How far her followers' deaths have angered the empress. */
export const empress = prefab(Shown, ({ Bar, Countdown, Marquee, Text, TopPanel }) => (
  <TopPanel
    look="empress_2"
    title="game_62"
    small={<Countdown {...brief} shape="minutes" color={gold} />}
    tail={<Marquee width={400} height={34} size={22} seconds={9} repeats />}
    click="tapped"
  >
    <Countdown {...time} x={-140} />
    <Bar look="gold" width={266} height={30} value={0.62} x={52}>
      <Text string="62%" {...number} size={24} y={1} />
    </Bar>
  </TopPanel>
));

/** The dragon king comes by himself, or is called. */
export const kingComes = prefab(Shown, ({ Countdown, Picture, Price, Text, TopPanel }) => (
  <TopPanel look="king" title="game_810" small={<Countdown {...brief} shape="minutes" color={gold} />}>
    <Countdown {...time} x={-140} />
    <Picture src="res/img/item/item_10186" scale={0.4} x={-66} />
    <Text string="50K" {...number} align="left" x={-44} />
    <Price text="game_861" look="green" cost="50" coin="res/img/item/item_1" size={23} width={172} height={42} x={108} click="tapped" />
  </TopPanel>
));

/** While he is there: the player's coins of his, and the way to the eggs that they hatch. */
export const kingStays = prefab(Shown, ({ Button, Picture, Text, TopPanel }) => (
  <TopPanel look="king" title="game_862" small={<Text string="2,340K" {...brief} color={gold} />}>
    <Picture src="res/img/item/item_10186" scale={0.44} x={-160} />
    <Text string="2,340K" {...number} size={30} color={gold} align="left" x={-134} />
    <Picture src="res/img/dragonking/egg_1" scale={0.36} x={26} y={4} />
    <Button text="game_865" small width={124} height={42} size={23} x={132} click="tapped" />
  </TopPanel>
));
