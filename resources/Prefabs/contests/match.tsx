/*
 * Lays out the match panel with two faces, one for the wait with the prize and one for the running
 * match with three fish and their scores. The tail below holds four columns of place and points.
 * Two clocks, a brief one for the small form and one in the full panel, share the binding
 * "clocks", so a new time has to reach both. The lists of icons, scores, places and points are
 * matched by index, and the order of the tags is therefore the order of the data. The sample leads
 * the panel from joining to a ranking.
 */
import { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import type { ResponseOf } from '#proto/messages';
import { ModuleHuaFeiSai } from '#views/contests/ModuleHuaFeiSai';
import type { Room } from '#views/fishing/room/parts';
import { digits, outline } from '../room/rows';

const gold = 0xffe37a;
const number = { font: digits, size: 26 } as const;
/**
 * For the clock in the panel's small form, a little smaller than the scores and with a fixed box.
 */
const brief = { font: digits, size: 25, width: 112, height: 30 } as const;
/**
 * Index of the column kept for the player, counted from 0. The columns stand at -150, -49, 52 and
 * 153, so the player's is the third, at 52, with its own backing and gold points.
 */
const own = 2;

/**
 * The panel of a match for coupons, at the upper edge of the room. It first shows the prizes, and then which fish count and the player's
 * place.
 */
export default prefab(ModuleHuaFeiSai, ({ Countdown, Faces, Fill, Node, Picture, Text, TopPanel }) => (
  <Node>
    <TopPanel
      bind="panel"
      look="contest"
      title="game_1391"
      small={<Countdown bindAll="clocks" {...brief} shape="minutes" color={gold} />}
      tail={
        <Node>
          {[0, 1, 2, 3].map((i) => (
            <Node x={-150 + i * 101}>
              {i > 0 && <Fill width={2} height={20} x={-51} opacity={70} />}
              {i === own && <Picture src="res/ui/room/seat_bet_own" sliced={[22, 19, 22, 19]} width={106} height={36} />}
              <Text
                bindAll="places"
                string={`${i + 1}`}
                {...number}
                size={22}
                color={0x86e89a}
                align="right"
                width={30}
                height={28}
                x={-18}
              />
              <Text
                bindAll="points"
                string="0"
                {...number}
                size={22}
                color={i === own ? gold : 0xffffff}
                align="left"
                width={62}
                height={28}
                x={-13}
              />
            </Node>
          ))}
        </Node>
      }
    >
      <Countdown bindAll="clocks" font={digits} size={30} shape="minutes" color={gold} width={96} height={36} x={-140} />
      <Faces
        bind="face"
        ways={{
          waits: (
            <Node>
              <Picture src="res/img/item/item_2" scale={0.42} x={-54} />
              <Text bind="prize" text="" size={24} align="left" outline={outline} width={210} height={34} x={-26} />
            </Node>
          ),
          runs: (
            <Node>
              {/* The last fish is worth the most. */}
              {[-60, 28, 128].map((x) => (
                <Node bindNodes="aims" x={x}>
                  <Picture bindAll="fishIcons" scale={0.4} x={-18} />
                  <Text bindAll="scores" string="" {...number} align="left" width={60} height={32} x={4} />
                </Node>
              ))}
            </Node>
          ),
        }}
      />
    </TopPanel>
  </Node>
));

export const sample = (root: Node) => {
  const panel = root.getComponentInChildren(ModuleHuaFeiSai);
  // The cast hides that this room has nothing but the plates; if joining comes to read more of the
  // room, the sample must supply it. Node is the engine's class here, while inside the layout the
  // kit's tag of the same name covers it.
  panel?.join({ high: { plates: new Node() } } as Room);
  // Fish and ranks follow a tenth of a second after joining, as they would arrive later than the
  // join in a real match.
  panel?.scheduleOnce(() => {
    // Three fish for the three aims, in rising order, so the one worth 400 lands in the last
    // place.
    panel.onFish([
      { KindID: 2, FishScore: 30 },
      { KindID: 9, FishScore: 100 },
      { KindID: 34, FishScore: 400 },
    ]);
    // Pairs each rank with the points at the same index: rank 1 has 8240, rank 10 has 2310, rank
    // 12 has 1960 and rank 13 has 1850. Rank 12 is the player's and comes third, which is the
    // column marked as own.
    const places = [1, 10, 12, 13].map((ID, i) => ({ ID, Integral: [8240, 2310, 1960, 1850][i] }));
    panel.onRanks({ Type: 0, Info: places, UserRank: 12 } as ResponseOf<'PhoneBillRankResp'>);
  }, 0.1);
};
