/*
 * Lays out ten shells with a prize on each, a log with two tabs, and two buttons to pay for a
 * draw. Both buttons call onGetBtnClicked and pass '1' or '10' as the number of draws. The
 * function place turns the index of a shell into its position, and the prizes are bound in that
 * same order. The test answers draw on one list of ten prizes, so the shells, the log and the
 * result of a draw agree.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Win1TreasureHunt } from '#views/palace/Win1TreasureHunt';

/** The places of the shells, in three lines. */
const place = (i: number) => {
  // Picks the line, the place within it and the line's length, for i from 0 to 9. Lines hold 3, 4
  // and 3 shells.
  const [line, at, count] = i < 3 ? [0, i, 3] : i < 7 ? [1, i - 3, 4] : [2, i - 7, 3];
  // Centres each line on x 0 whatever its length. For i = 4 the line is 1, the place 1 and the
  // count 4, so x is (1 - 1.5) * 124 = -62 and y is 0.
  return { x: (at - (count - 1) / 2) * 124, y: 120 - line * 120 };
};

/** A draw among the palace's ten shells, once or ten times for gold. A light runs over them and stops at the prize. */
export default prefab(Win1TreasureHunt, ({ Count, Frame, Item, Light, Lights, Lines, Node, Pay, Picture, Tab, Tabs, Text, Window }) => (
  <Window theme="treasure" title="game_1388" close="onCloseBtnClicked" help="palace_help" width={920}>
    <Count bind="gold" icon="res/img/item/item_0" iconScale={0.5} string="" width={220} x={-296} y={235} />
    <Count bind="diamonds" icon="res/img/item/item_1" iconScale={0.5} string="" width={150} x={-90} y={235} />
    <Text text="game_963" size={22} lineHeight={24} color={0xffe9a8} outline={dark} wrap width={390} height={50} x={212} y={249} />
    <Light width={620} height={460} color={0xffc85a} x={-166} />
    <Lights
      bind="lights"
      x={-166}
      things={Array.from({ length: 10 }, (_, i) => (
        <Node {...place(i)}>
          <Picture src="res/img/palacehunt/shell" scale={0.86} />
          <Item bindAll="prizes" look={null} size={82} y={4} />
        </Node>
      ))}
      mark={<Picture src="res/img/palacehunt/shell_lit" scale={0.86} />}
    />
    <Tabs y={178}>
      <Tab text="game_573" width={138} height={66} x={198} checked click={['onListClicked', '0']} />
      <Tab text="tip_750" width={138} height={66} x={340} click={['onListClicked', '1']} />
    </Tabs>
    <Frame look="panel" width={288} height={338} x={268} y={-24} />
    <Lines bind="log" empty="palace_none" width={284} height={330} lines={2} x={268} y={-24} />
    <Pay bind="once" text="game_961" look="yellow" width={384} height={64} x={-206} y={-238} pay={['onGetBtnClicked', '1']} />
    <Pay bind="tenTimes" text="game_962" look="green" width={404} height={64} x={206} y={-238} pay={['onGetBtnClicked', '10']} />
  </Window>
));

/**
 * One entry for each of the ten shells, in their order. The map wraps each pair in the Item list
 * that both the configuration and the log records use.
 */
const prizes = [
  [ItemId.Gold, 50_000],
  [ItemId.GoldBullet, 1],
  [ItemId.Diamonds, 20],
  [ItemId.Rage, 3],
  [ItemId.Gold, 800_000],
  [ItemId.SilverBullet, 1],
  [ItemId.Freeze, 5],
  [ItemId.Tickets, 50],
  [ItemId.NuclearBomb, 2],
  [ItemId.Gold, 200_000],
].map(([ID, Counts]) => ({ Item: [{ ID, Counts }] }));

export const answers: Answers = {
  PalaceConfigInfo: () => ({ PalaceConfig: prizes }),
  // Takes every second prize, so the five records use the entries 0, 2, 4, 6 and 8.
  PalaceLastRecord: () => ({
    RecordData: ['Neptune', 'Tortuga', 'Pearl Diver', 'Marina', 'Captain Coral'].map((NickName, i) => ({ NickName, ...prizes[i * 2] })),
  }),
  // AwardID counts from 1: award 5 is the entry at index 4, the 800,000 gold. The two must be
  // changed together.
  PalaceSeek: () => ({
    AwardMessage: [{ AwardID: 5, Award: { Info: [{ ID: ItemId.Gold, Counts: 800_000 }] } }],
    Score: 900_000,
    Diamond: 10,
  }),
};
