/*
 * Shows the god with his level and title on the left and his advantages on the right. The five
 * rows come from a list of names, and each name is also the `bind` name of its text, so a new row
 * needs a matching member in the view. Below them the bar stands between the levels `from` and
 * `to`, and `way` shows either the text `why`, as at the start, or the button that calls
 * `onBtnUpLv`.
 */
import { CaiShenData } from '#data/CaiShenData';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { godofwealthtype1 } from '#views/wealth/godofwealthtype1';

const gold = 0xffd66e;
/**
 * Shared by the three level numbers. It is spread before their own props, so the large one can
 * replace the size with 36, while `from` and `to` keep 28.
 */
const level = { string: '', size: 28, outline: dark, fade: gold, width: 96, height: 40 } as const;
/**
 * The x is minus half the width: the left-aligned text starts there, 12 inside the row of 488.
 */
const fact = { text: '', size: 24, outline: dark, align: 'left', width: 464, height: 34, x: -232 } as const;

/** The level of the god of wealth, its advantages, and the progress to the next level. */
export default prefab(godofwealthtype1, (kit) => {
  const { Page, Node, Frame, Column, Bar, Text, Button, Prize, Spine, Ribbon, Faces } = kit;
  return (
    <Page theme="festival">
      <Prize color={0xe8702a} rays={0xffe07a} width={320} height={460} x={-262} />
      <Spine bind="god" src="res/ani/heroes/wealth" x={-262} y={-140} scale={0.86} />
      <Text bind="level" {...level} size={36} width={140} height={50} x={-348} y={200} />
      <Ribbon bind="title" text="" size={27} width={300} height={60} x={-262} y={-152} />
      <Text bind="gain" text="" size={28} color={0xffe37a} outline={dark} width={290} height={40} x={-262} y={-204} />

      <Column x={176} y={228} anchor={[0.5, 1]} gap={7} fit>
        {(['perMinute', 'limit', 'time', 'recharge', 'bet'] as const).map((member) => (
          <Frame look="row" width={488} height={48}>
            <Text bind={member} {...fact} />
          </Frame>
        ))}
      </Column>

      <Node bindNode="next" x={176} y={-146}>
        <Frame look="well" width={488} height={166} />
        <Text bind="from" {...level} x={-186} y={42} />
        <Bar bind="bar" look="gold" width={260} height={34} y={42}>
          <Text bind="experience" string="" size={23} outline={dark} width={240} height={30} y={1} />
        </Bar>
        <Text bind="to" {...level} x={186} y={42} />
        <Faces
          bind="way"
          shown="grows"
          y={-32}
          ways={{
            ready: <Button text="game_1520" width={230} height={68} click="onBtnUpLv" />,
            grows: <Text bind="why" text="" size={24} outline={dark} width={450} height={34} />,
          }}
        />
      </Node>
    </Page>
  );
});

/**
 * One object serves every reply, so a change that a receiver makes to it stays for the next
 * request.
 */
const god = { ActiveStatus: 1, ActiveCannon: 1000, Order: 2, Level: 56, Experience: 31_400, Seconds: 1340, TotalSeconds: 2600 };

export const answers: Answers = {
  WealthInfoResp: () => god,
};

/**
 * Kept outside `sample` so that it lasts from one call to the next.
 */
let isHeard = false;

/** `CaiShenData` must only be initialised once, because it would otherwise receive each answer several times. */
export const sample = () => {
  if (!isHeard) CaiShenData.init();
  isHeard = true;
  // Runs on each call, unlike the init, so the record goes back to the same score and empty lists
  // every time.
  PlayerRecord.replace({ Score: 2_480_000, PropInfo: [], CrabProp: [] });
};
