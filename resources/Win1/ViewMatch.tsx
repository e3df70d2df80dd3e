/*
 * Sets two contest cards side by side, at x -208 and 208, with the same frame, picture area,
 * countdown and button positions. The left card lists one prize row for each sea, and the right
 * one shows the hours from kingTimes in a single wrapped text. The view fills the prizes and the
 * two countdowns, and the buttons call goToMatch and goToKings.
 */
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { breathes } from '#prefab/kit/moves';
import { kingTimes } from '#rules/contests';
import { ViewMatch } from '#views/contests/ViewMatch';

/**
 * Each name makes one row and one label in "prizes", so a change here also changes how many labels
 * the view gets. Rows stand at y -60, -107 and -154: 47 apart and 44 high, which leaves gaps of 3.
 * Together they reach from -38 to -176, exactly the span of the single frame for the hours on the
 * other card, so a fourth row would break that match.
 */
const seas = ['manual_2', 'manual_3', 'manual_4'] as const;
/**
 * Shared by both countdowns, so that they keep the same size and colours on the two cards.
 */
const time = { size: 27, outline: 0x7a3605, fade: 0xffd23e, width: 360, height: 38 } as const;

/** The contests: matches for coupons every hour, and the fishing kings' contest several times a day. */
export default prefab(ViewMatch, ({ Button, Countdown, Frame, Glint, Node, Picture, Prize, Text, Window }) => (
  <Window theme="ice" title="contests" width={900}>
    <Node x={-208} y={-16}>
      <Frame look="card" width={400} height={506} />
      <Prize width={376} height={196} y={140} color={0x2f9a5a} rays={0xd8ffb0} />
      <Node y={146} parts={[breathes(0.03)]}>
        <Picture src="res/img/contest/cup" scale={0.94} />
      </Node>
      <Glint x={50} y={190} />
      <Text text="contest_match" size={28} outline={dark} width={370} height={38} y={20} />
      <Countdown bind="matchTime" shape="full" {...time} y={-18} />
      {seas.map((sea, i) => (
        <Frame look="row" width={372} height={44} y={-60 - i * 47}>
          <Text text={sea} size={22} color={soft} outline={dark} align="left" width={150} height={30} x={-172} />
          <Picture src="res/img/item/item_2" scale={0.36} x={12} />
          <Text bindAll="prizes" text="" size={22} outline={dark} align="left" width={138} height={30} x={36} />
        </Frame>
      ))}
      <Button text="tip_618" width={210} height={60} size={28} y={-212} click="goToMatch" />
    </Node>
    <Node x={208} y={-16}>
      <Frame look="card" width={400} height={506} />
      <Prize width={376} height={196} y={140} color={0xff8a2a} rays={0xfff0a0} />
      <Node y={146} parts={[breathes(0.03)]}>
        <Picture src="res/img/fishingkingC/ani/6" scale={1.04} />
      </Node>
      <Glint x={-56} y={180} after={1.6} />
      <Text text="contest_king" size={28} outline={dark} width={370} height={38} y={20} />
      <Countdown bind="kingTime" shape="full" {...time} y={-18} />
      <Frame look="row" width={372} height={138} y={-107}>
        <Text
          text="contest_hours"
          params={[kingTimes.join('  ')]}
          size={23}
          lineHeight={29}
          color={soft}
          outline={dark}
          width={344}
          wrap
          height={124}
        />
      </Frame>
      <Button text="tip_618" look="yellow" width={210} height={60} size={28} y={-212} click="goToKings" />
    </Node>
  </Window>
));
