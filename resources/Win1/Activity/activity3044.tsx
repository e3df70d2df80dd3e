/*
 * Provides wheelPage, which builds a page with a wheel of prizes for a given PrizeWheel script and
 * Look, and uses it for Activity3044. The Look supplies only what differs between such pages: the
 * token, the prices and the main prizes. The layout and the names of parts and handlers are
 * shared, so a script passed in must know them all. The glows named lights start inactive and wait
 * for the script.
 */
import type { ConcreteComponent } from '#engine/Component';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import type { TextName } from '#prefab/tag';
import { ItemId } from '#rules/ItemId';
import { Activity3044 } from '#views/activities/draws/Activity3044';
import type { PrizeWheel } from '#views/activities/draws/PrizeWheel';

/**
 * Colours of the wheel's fields: gold marks the great prizes, and the others alternate.
 */
const [red, cream, gold] = [0xe8382a, 0xfff0c8, 0xffb52e];
/**
 * Sets both the number of colours and the number of prize nodes, so the two can't drift apart.
 * Being even, it lets red and cream alternate all the way round, without two equal neighbours
 * where the last field meets the first.
 */
const fields = 10;
/**
 * Positions count from 0, so these are the fifth and the tenth field, half a wheel apart. They are
 * tested before the alternation: field 3 is cream, 4 is gold, 5 is cream again, and 9 is gold
 * between the reds of 8 and 0.
 */
const great = [4, 9];

/**
 * What one wheel page has of its own. The numbers go into picture paths as they are, so a picture
 * must exist for each of them.
 */
interface Look {
  /** The item with which players pay for turns, and how many of it one turn and ten turns cost. */
  token: number;
  /**
   * The order is that of the two draw buttons. With 10 and 90, ten turns cost as much as nine
   * single ones.
   */
  costs: readonly [number, number];
  /** The two main prizes. */
  wings: number;
  /**
   * Becomes part of a file name: 10263 loads res/img/pao/v10263, just as wings 10347 loads
   * fish_wing_10347.
   */
  cannon: number;
  /** Says where players get the tokens, if the page tells that. */
  note?: TextName;
}

/** A wheel of prizes, its main prizes, and the rewards for many turns. */
export const wheelPage = (script: ConcreteComponent<PrizeWheel>, { token, costs, wings, cannon, note }: Look) =>
  prefab(script, ({ Page, Node, Frame, Marquee, Wheel, Spine, Item, Text, Picture, Prize, Ribbon, Glint, Draws, Boxes, CheckBox }) => (
    <Page theme="festival">
      <Frame look="well" width={714} height={38} y={240} />
      <Marquee bind="news" width={690} height={36} seconds={22.7} repeats size={22} y={240} />
      <Wheel
        bind="wheel"
        x={-180}
        y={30}
        scale={0.78}
        colors={Array.from({ length: fields }, (_, i) => (great.includes(i) ? gold : i % 2 ? cream : red))}
        prizes={Array.from({ length: fields }, () => (
          <Node>
            <Item bindAll="prizes" look={null} size={80} y={-16} />
            <Text bindAll="counts" string="" size={28} outline={0x4a1204} y={36} />
          </Node>
        ))}
      >
        <Picture src={`res/img/item/item_${token}`} scale={0.76} />
      </Wheel>
      {[
        [0.85, 30],
        [0.6, 136],
      ].map(([scale, y]) => (
        <Spine bindAll="lights" src="res/ani/glow" scale={scale} x={-180} y={y} active={false} />
      ))}
      <Prize width={354} height={140} x={182} y={142} color={0xff6a34} rays={0xffe07a}>
        <Picture src={`res/img/wing/fish_wing_${wings}`} scale={0.72} y={22} />
        <Picture src={`res/img/pao/v${cannon}`} scale={0.54} y={20} />
        {note ? (
          <Text text={note} size={22} lineHeight={25} outline={dark} width={340} height={52} wrap y={-42} />
        ) : (
          <Ribbon text="特等奖" width={280} height={50} size={25} y={-44} />
        )}
        <Glint x={-96} y={44} />
        <Glint x={100} y={14} after={1.5} />
      </Prize>
      <Draws
        bind="draws"
        texts={['tip_394', 'tip_395']}
        item={token}
        costs={costs}
        draw="onDraw"
        lacks="onGoBtnClicked"
        width={354}
        x={182}
        y={7}
      />
      <CheckBox bind="skips" text="game_1132" click="onSkip" scale={0.92} x={84} y={-74} />
      <Text bind="period" string="" size={22} color={soft} outline={dark} width={354} height={28} x={182} y={-115} />
      <Boxes bind="boxes" prizes count={6} open="onBox" width={714} y={-204} />
    </Page>
  ));

/**
 * No note is given, so the main prizes get the ribbon instead of a wrapped text.
 */
export default wheelPage(Activity3044, {
  token: ItemId.DragonBoatBadge,
  costs: [10, 90],
  wings: 10347,
  cannon: 10263,
});

export const answers: Answers = {
  // Here the IDs count from 0, so the six states are boxes 0 to 5, one for each of the Boxes on
  // the page.
  LuckyTurntableInfoResp: () => ({
    TicketCnt: 146,
    TurnTimes: 26,
    GotState: [2, 1, 0, 0, 0, 0].map((State, ID) => ({ ID, State })),
    RecordMsg: [{ VipLevel: 8, NickName: 'Captain Coral', AwardName: 'CfgItem1974' }],
  }),
  // The request is ignored, so ten turns also come back with a single ID and one award.
  LuckyTurntableTrunReq: () => ({ ResCode: 0, IDs: [7], CfgAward: { Info: [{ ID: ItemId.GoldBullet, Counts: 1 }] } }),
};
