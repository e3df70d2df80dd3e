import type { PanelLook } from '#common/forms/TopPanel';
import { digits, outline } from '../../../resources/Prefabs/room/rows';
import { prefab } from '../../../src/prefab/kit';
import { breathes } from '../../../src/prefab/kit/moves';
import type { TextName } from '../../../src/prefab/tag';
import { Shown } from './Shown';

// What hangs from the room's upper edge, one at a time. Where time runs, it stands first in the lower line.

const gold = 0xffe37a;
const number = { font: digits, size: 26 } as const;
const time = { font: digits, size: 30, shape: 'minutes', color: gold, width: 96, height: 36 } as const;
const brief = { font: digits, size: 25, width: 112, height: 30 } as const;

/** What the thunder dragon drops at each of its two stages. */
export const dragon = (stage: 1 | 2) =>
  prefab(Shown, ({ Node, Picture, Text, TopPanel }) => (
    <TopPanel look="dragon" title={stage === 1 ? 'art_119' : 'art_120'} click="tapped">
      <Picture src={`res/img/bossDragon/icon${stage}`} scale={0.5} x={-150} />
      <Text text={stage === 1 ? 'game_860' : 'game_1179'} size={24} align="left" outline={outline} width={200} height={34} x={-118} />
      <Node x={138} y={10} parts={[breathes(0.04)]}>
        <Picture src={`res/img/bossDragon/award${stage}`} scale={0.7} />
      </Node>
    </TopPanel>
  ));

/** A pool that grows while its boss is there. */
export const pool = (look: PanelLook, title: TextName) =>
  prefab(Shown, ({ Growing, TopPanel }) => (
    <TopPanel look={look} title={title} small={<Growing {...brief} />} click="tapped">
      <Growing font="res/font/jin25" size={38} />
    </TopPanel>
  ));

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
