/*
 * Shows a large prize picture on the left and, on the right, the score to reach, the awards, the
 * player's best score and one action. Tabs at the top report their index to onToggleChecked. The
 * Faces bound as `claiming` offers one of three states: claim, raise or taken; it starts with
 * raise, so nothing can be claimed before the data says so.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Win2RankHuanlezhaRuwei } from '#views/ranks/Win2RankHuanlezhaRuwei';

/**
 * The order counts: the index gives the position, x = -234, 0 or 234, and is sent as the string
 * '0', '1' or '2' to the click handler. The first tab starts checked, so a new order changes both
 * the opening tab and what the handler receives.
 */
const tabs = ['tip_1019', 'tip_1020', 'tip_1021'] as const;

/** The prizes for players who win enough with a single bomb today. */
export default prefab(Win2RankHuanlezhaRuwei, (kit) => {
  const { Window, Tabs, Tab, Prize, Picture, Glint, Frame, Text, Items, Faces, Button } = kit;
  // The two awards of the answer below take 2 * 100 + 22 = 222 of the panel's 460. At this size a
  // fourth would still fit, with 466 slightly over the edge, so three is the practical limit.
  return (
    <Window theme="treasure" title="game_1403">
      <Tabs y={226}>
        {tabs.map((text, i) => (
          <Tab text={text} width={226} height={56} x={(i - 1) * 234} checked={i === 0} click={['onToggleChecked', `${i}`]} />
        ))}
      </Tabs>
      <Prize width={270} height={420} x={-230} y={-26} color={0x9a4a1a} rays={0xffc86a}>
        <Picture bind="head" src="res/img/item/item_10016" scale={1.9} y={16} />
        <Glint x={-70} y={110} />
        <Glint x={76} y={40} after={1.4} />
      </Prize>
      <Frame look="panel" width={460} height={420} x={144} y={-26} />
      <Text bind="least" string="" size={25} color={0xffe9a8} outline={dark} width={430} height={68} wrap x={144} y={136} />
      <Text text="game_788" size={24} color={soft} outline={dark} width={420} height={32} x={144} y={74} />
      <Items bind="awards" look="cell_gold" size={100} gap={22} x={144} y={4} />
      <Text text="game_789" size={23} color={soft} outline={dark} align="right" width={240} height={32} x={170} y={-82} />
      <Text bind="best" string="" size={28} align="left" outline={dark} fade={0xffd23e} width={180} height={38} x={184} y={-82} />
      <Faces
        bind="claiming"
        shown="raise"
        x={144}
        y={-166}
        ways={{
          claim: <Button text="tip_295" look="green" width={260} height={76} click="onGetBtnClicked" />,
          raise: <Button text="tip_294" look="yellow" width={260} height={76} click="onRaise" />,
          taken: (
            <Frame look="price_off" width={260} height={72}>
              <Text text="new87" size={28} outline={0x2a2f3a} width={230} height={42} y={2} />
            </Frame>
          ),
        }}
      />
    </Window>
  );
});

export const answers: Answers = {
  // Returns the ID from the request, so the same answer fits whichever tab asks. The score of
  // 98,400 is 5,600 short of the limit of 104,000 and nothing has been taken yet, which is the
  // case for raising and not for claiming.
  RankHappyBombInfo: ({ ID }) => ({
    ID,
    LimitScore: 104_000,
    Score: 98_400,
    Award: {
      Info: [
        { ID: ItemId.Gold, Counts: 10_000 },
        { ID: ItemId.Lock, Counts: 2 },
      ],
    },
    IsGot: false,
  }),
};
