/*
 * Lays out a draw whose two reels, one of prices and one of bonuses, decide which pack is offered.
 * Under each reel is a lock button that passes the reel's number, as the string 0 or 1, to
 * onLockBtnClicked; its open and held faces call the same handler, so the view Activity3047 must
 * know which state it is in. The free and the paid draw button likewise share onDrawBtnClicked.
 * The offer starts on none, and both none and sold send taps to onNothing, so only the pack face
 * can buy. The bolts, the strike and the total start inactive.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Activity3047 } from '#views/activities/offers/Activity3047';

/**
 * Used for the bonus labels on the second reel and for the total, so that they match.
 */
const gold = 0xffd23e;
/**
 * The bonuses in percent, in the order in which they stand on the second reel, where 50 is written
 * as +50%. The first reel takes only the length of this list: it gets six blank labels named
 * prices, which the view has to fill. Adding a bonus therefore also adds a price label, and the
 * view needs a price for it. With a step of 74 and a height of 220, a reel shows about three
 * labels at once, the middle one inside the frame named own.
 */
const bonuses = [50, 100, 200, 300, 500, 800];

/** Two reels, the pack that they choose, and the buttons that turn the reels and buy the pack. */
export default prefab(
  Activity3047,
  ({ Button, Buy, Faces, Fill, Frame, Glint, Light, Marquee, Node, Page, Picture, Help, Price, Prize, Rays, Reel, Ribbon, Text }) => (
    <Page theme="festival">
      <Frame look="well" width={660} height={40} x={-26} y={238} />
      <Marquee bind="news" width={636} height={38} seconds={10} repeats size={22} x={-26} y={238} />
      <Help rules="CfgConfig1073" scale={0.8} x={334} y={238} />
      <Prize width={714} height={330} y={42} color={0x8a34d0} rays={0xff9ad8}>
        {[0, 1].map((reel) => (
          <Node x={reel === 0 ? -250 : -62}>
            <Frame look="well" width={180} height={228} y={34} />
            <Frame look="own" width={180} height={80} y={34} />
            <Reel
              bindAll="reels"
              width={172}
              height={220}
              step={74}
              y={34}
              things={bonuses.map((bonus) =>
                reel === 0 ? (
                  <Text bindAll="prices" string="" size={36} outline={dark} fade={0xbfe6ff} width={164} height={50} />
                ) : (
                  <Text string={`+${bonus}%`} size={38} outline={dark} fade={gold} width={164} height={50} />
                ),
              )}
            />
            <Faces
              bindAll="locks"
              shown="open"
              y={-116}
              ways={{
                open: (
                  <Price look="blue" coin="res/img/item/item_1" cost="20" width={176} height={52} click={['onLockBtnClicked', `${reel}`]} />
                ),
                held: (
                  <Button
                    text={reel === 0 ? 'game_1375' : 'game_1376'}
                    look="yellow"
                    small
                    size={22}
                    width={176}
                    height={52}
                    click={['onLockBtnClicked', `${reel}`]}
                  />
                ),
              }}
            />
            <Picture bindNodes="bolts" src="res/ui/page/lock" scale={0.8} x={76} y={66} active={false} />
          </Node>
        ))}
        <Node x={190}>
          <Rays width={330} color={0xffe07a} y={50} />
          <Light width={300} height={260} y={50} color={0xffc85a} opacity={150} />
          <Picture bind="art" src="res/img/activity/3047/ani_2" scale={1.16} y={66} />
          <Faces
            bind="praise"
            y={-40}
            ways={{
              0: <Ribbon text="game_1378" look="blue" width={290} height={56} size={27} />,
              1: <Ribbon text="game_1379" look="red" width={290} height={56} size={27} />,
              2: <Ribbon text="game_1380" look="violet" width={290} height={56} size={27} />,
            }}
          />
          <Text bind="base" string="" size={24} color={0xead4ff} outline={dark} width={290} height={32} y={-84}>
            <Fill bindNode="strike" width={136} height={2} color={0xff8a7a} active={false} />
          </Text>
          <Text bind="total" string="" size={42} outline={0x6e0a10} fade={gold} width={310} height={52} y={-122} active={false} />
          <Glint x={-100} y={110} />
          <Glint x={110} y={40} after={1.6} />
        </Node>
      </Prize>
      <Faces
        bind="free"
        shown="free"
        x={-156}
        y={-174}
        ways={{
          free: <Button text="treasure_free" width={400} height={76} size={28} click="onDrawBtnClicked" />,
          paid: (
            <Price
              text="game_1374"
              look="green"
              coin="res/img/item/item_1"
              cost="10"
              small={false}
              size={27}
              width={400}
              height={76}
              click="onDrawBtnClicked"
            />
          ),
        }}
      />
      <Faces
        bind="offer"
        shown="none"
        x={208}
        y={-174}
        ways={{
          pack: <Buy bind="buy" width={290} height={76} size={36} bonusAt={[84, 40]} />,
          none: <Button string="??" look="yellow" width={290} height={76} size={36} click="onNothing" />,
          sold: (
            <Button string="" look="yellow" width={290} height={76} click="onNothing">
              <Text text="tip_130" color={0xff0005} outline={0xfff2c8} size={36} width={260} height={50} y={3} />
            </Button>
          ),
        }}
      />
      <Text bind="timeLabel" string="" size={22} color={soft} outline={dark} width={400} height={28} x={-156} y={-236} />
      <Text bind="left" text="" size={22} color={soft} outline={dark} width={290} height={28} x={208} y={-236} />
    </Page>
  ),
);

export const answers: Answers = {
  // Both Addition values, 800 for the current draw and 500 in the record, appear in bonuses. A
  // number that isn't listed there would have no label on the second reel to stop at. LeftBuyTimes
  // is above 0, so the pack isn't used up.
  HongYunBaoZangInfoResp: () => ({
    SMoney: 300,
    Addition: 800,
    GoodsID: 8232,
    LockState: 2,
    LeftBuyTimes: 3,
    Records: [{ VipLevel: 8, NickName: 'Captain', SMoney: 60, Addition: 500 }],
  }),
};
