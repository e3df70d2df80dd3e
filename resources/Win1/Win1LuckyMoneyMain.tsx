/*
 * Builds three cards side by side, each with a title, a picture, a rolling amount and a set of
 * faces that shows what the player can do now. The helpers note, card and claim make the shared
 * parts, and the calls of card add only what differs. Each card puts one entry into the lists ways
 * and most, so the order of the calls fixes the order there: daily sum, dice, wheel. Moving a card
 * in the code would shift these indices.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import type { NodeSpec } from '#prefab/Spec';
import type { TextName } from '#prefab/tag';
import { LuckyMoneyMain } from '#views/luckyMoney/LuckyMoneyMain';

/**
 * The colours of the rolling amounts, spread into the text inside card.
 */
const gold = { outline: 0x7a3605, fade: 0xffd23e } as const;

/** Three ways to get gold: a sum several times a day, the dice and the wheel. */
export default prefab(LuckyMoneyMain, (kit) => {
  // Taken out here and not in the parameter list, so that the helpers below can use the same tags.
  const { Window, Node, Frame, Text, Picture, Light, Faces, Button, RedPoint, Claimable, Rolling, Countdown, Level, Row, Wheel } = kit;

  // A wrapped text of fixed height for faces without a button.
  const note = (text: TextName) => <Text text={text} size={23} outline={dark} width={212} wrap height={84} />;
  // The cards are 242 wide and are called with x -252, 0 and 252, which leaves 10 between them.
  // The text most gets an empty parameter, because the amount itself rolls on a line of its own
  // below.
  const card = (x: number, title: TextName, most: TextName, hero: NodeSpec, way: NodeSpec) => (
    <Node x={x} y={-22}>
      <Frame look="card" width={242} height={484} />
      <Frame look="well" width={224} height={46} y={208} />
      <Text text={title} size={26} outline={dark} width={206} height={36} y={209} />
      <Light width={300} height={300} color={0xffc85a} opacity={130} y={84} />
      <Node y={88}>{hero}</Node>
      <Text text={most} params={['']} size={23} outline={dark} width={212} height={30} y={-26} />
      <Rolling bindAll="most" size={36} {...gold} width={216} height={48} y={-60} />
      <Node y={-158}>{way}</Node>
    </Node>
  );
  // The face with a button. Its type admits just the three handler names used here, so a misspelt
  // one does not compile. The red point sits at 92 and 26, inside the upper right corner of a
  // button that reaches 103 and 36.
  const claim = (text: TextName, click: 'onDaily' | 'onDice' | 'onWheel') => (
    <Node>
      <Claimable width={198} height={64} y={2} />
      <Button text={text} width={206} height={72} size={30} click={click} />
      <RedPoint x={92} y={26} />
    </Node>
  );

  // The first card alone has a third face, over; the dice and the wheel have claim and wait. Their
  // waiting faces hold a row of levels, five bound to times and four bound to days. The small
  // wheel gets eight empty nodes as prizes, so it is merely a picture.
  return (
    <Window theme="festival" title="lucky_money">
      {card(
        -252,
        'game_1625',
        '',
        <Picture src="res/img/item/item_0" scale={1.7} />,
        <Faces
          bindAll="ways"
          ways={{
            claim: claim('art_13', 'onDaily'),
            wait: (
              <Node>
                <Countdown bind="next" text="game_1618" size={25} outline={dark} width={212} height={84} />
              </Node>
            ),
            over: note('game_1617'),
          }}
        />,
      )}
      {card(
        0,
        'lucky_dice',
        'game_1611',
        <Picture src="res/ui/lucky/luxury_0" scale={0.8} />,
        <Faces
          bindAll="ways"
          ways={{
            claim: claim('lucky_throw', 'onDice'),
            wait: (
              <Node>
                <Node y={22}>{note('game_1613')}</Node>
                <Row y={-44} gap={2} scale={0.84} fit>
                  {['1', '2', '3', '4', '5'].map((step) => (
                    <Level bindAll="times" string={step} />
                  ))}
                </Row>
              </Node>
            ),
          }}
        />,
      )}
      {card(
        252,
        'lucky_wheel',
        'game_1611',
        <Wheel scale={0.38} colors={[0xa84af2, 0xffc62e]} prizes={Array.from({ length: 8 }, () => <Node />)} />,
        <Faces
          bindAll="ways"
          ways={{
            claim: claim('lucky_spin', 'onWheel'),
            wait: (
              <Node>
                <Node y={22}>{note('game_1616')}</Node>
                <Row y={-44} gap={6} scale={0.84} fit>
                  {['1', '2', '3', '4'].map((day) => (
                    <Level bindAll="days" string={day} />
                  ))}
                </Row>
              </Node>
            ),
          }}
        />,
      )}
    </Window>
  );
});

export const answers: Answers = {
  // The 412 seconds are 6 minutes and 52 seconds for a countdown. AwardTimes 5 equals the number
  // of levels under the dice, and AwardDays 2 is half of the four under the wheel, so a full row
  // and a partial one can be compared.
  GoodLuckGoldInfoReq: () => ({ LeftTimes: 2, LeftSeconds: 412, AwardTimes: 5, AwardDays: 2 }),
};
