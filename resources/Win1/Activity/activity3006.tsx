/*
 * Lays out a bakery page: a tray of cookies, the stock of ingredients, the recipe of the chosen
 * cookie, a cannon as the main prize and a row of eight steps. The cookies fill two rows of three,
 * so index 4 gets x (4 % 3 - 1) * 132 = 0 and y -64. Frames, pictures and check marks are bound in
 * the same order, and a tap passes that index as a string, so the order of `cookies` ties them
 * together.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { cookies, ingredients } from '#rules/activities/bakery';
import { Activity3006 } from '#views/activities/steps/Activity3006';

/**
 * Shared by the three faces of the cannon's button, so that it keeps its size and place when the
 * state changes. All three faces call the same handler, which therefore has to tell the states
 * apart itself. `as const` keeps the handler's name as a literal type instead of a plain string.
 */
const claim = { small: true, size: 25, width: 170, height: 48, click: 'onGetBtnClicked' } as const;

/** A tray for six cookies. The chosen cookie shows its ingredients, which players get for the day's activity points. */
export default prefab(
  Activity3006,
  ({ Page, Node, Picture, Help, Light, Frame, Text, TapArea, Count, Prize, Spine, Bar, Items, Button, Faces, Boxes, Glint }) => (
    <Page theme="festival">
      <Light width={640} height={460} x={-120} y={100} color={0xffc85a} opacity={140} />
      <Picture src="res/img/activity/3006/tray" scale={0.8} x={-124} y={138}>
        {cookies.map((id, i) => (
          <Node x={((i % 3) - 1) * 132} y={i < 3 ? 64 : -64}>
            <Frame bindNodes="frames" look="prize" width={124} height={122} active={false} />
            <Picture bindNodes="cookies" src={`res/img/item/item_${id}`} scale={1.16} />
            <Picture bindNodes="baked" src="res/ui/kit/check_on" scale={0.62} x={38} y={-36} active={false} />
            <TapArea width={124} height={122} click={['onItemClicked', `${i}`]} />
          </Node>
        ))}
        <Glint x={-150} y={100} />
        <Glint x={20} y={-40} after={1.8} />
      </Picture>
      <Help rules="bakery_rules" scale={0.8} x={-332} y={238} />
      {ingredients.map((id, i) => (
        <Count bindAll="stock" icon={`res/img/item/item_${id}`} iconScale={0.58} width={98} x={-288 + i * 116} y={-9} />
      ))}
      <Prize width={230} height={214} x={240} y={154} color={0xff6a34} rays={0xffe07a}>
        <Spine src="res/ani/pao/v10230" play="stand" scale={0.66} y={12} />
        <TapArea width={200} height={130} y={40} click="onPrviewBtnClicked" />
        <Items bind="prizes" size={56} gap={102} y={68} />
        <Bar bind="bar" look="gold" width={190} height={28} y={-38}>
          <Text bind="progress" string="" size={22} outline={dark} y={1} />
        </Bar>
        <Faces
          bind="cannon"
          shown="ahead"
          y={-76}
          ways={{
            claim: <Button text="tip_547" {...claim} />,
            ahead: <Button text="tip_547" look="blue" {...claim} />,
            done: <Button text="new87" look="blue" {...claim} />,
          }}
        />
        <Glint x={-64} y={60} />
      </Prize>
      <Frame look="row" width={234} height={154} x={240} y={-38} />
      <Text bind="cookieName" string="" size={23} outline={dark} fade={0xffe27a} width={216} height={30} x={240} y={20} />
      <Items bind="recipe" size={64} gap={6} x={240} y={-28} />
      <Button text="game_200" small width={170} height={48} x={240} y={-88} click="onMakeBtn" />
      <Text bind="timeLabel" string="" size={22} color={soft} outline={dark} width={470} height={28} x={-124} y={-49} />
      <Text
        text="game_1580"
        params={['game_1582']}
        size={22}
        lineHeight={24}
        outline={dark}
        fade={0xffe27a}
        width={330}
        height={50}
        wrap
        x={-190}
        y={-99}
      />
      <Button text="tip_334" look="yellow" small width={140} height={48} x={54} y={-98} click="onGoBtnClicked" />
      <Boxes bind="steps" prizes count={8} open="onStep" width={714} y={-196} />
    </Page>
  ),
);

/**
 * Sample replies. Each is a function, so every call builds a new object and a change to one reply
 * does not reach the next.
 */
export const answers: Answers = {
  // The stock is written as pairs of ID and count and then turned into objects. The last three IDs
  // get a count of 1 each, which makes seven entries.
  CakeInfo: () => ({
    Prop: {
      Info: [[10117, 11], [10118, 6], [10119, 4], [10120, 4], ...[10113, 10115, 10111].map((id) => [id, 1])].map(([ID, Counts]) => ({
        ID,
        Counts,
      })),
    },
    Active: 44,
    AwardID: [0, 1, 2],
    Extra: 0,
  }),
};
