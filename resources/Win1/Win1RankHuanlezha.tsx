/*
 * Draws four cards in a row from the list of doors, and a tap on one calls onBtnClicked with its
 * index as a string. The tap area covers the whole card, which is why the button inside has no
 * click of its own. The cards are 184 wide and 189 apart, centred on -283.5, -94.5, 94.5 and
 * 283.5.
 */
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Win1RankHuanlezha } from '#views/ranks/Win1RankHuanlezha';

/**
 * The order matters, since the index is what the handler gets and also picks the look: the first
 * two are yellow and smaller, the last two green with a medal. Those last two share a picture, so
 * only the text and the light tell them apart.
 */
const doors = [
  { text: 'game_1403', item: ItemId.BronzeBullet, light: 0xffa45a },
  { text: 'game_1404', item: ItemId.SilverBullet, light: 0xbfe0ff },
  { text: 'game_1405', item: ItemId.GoldBullet, light: 0xffd23e },
  { text: 'game_1406', item: ItemId.GoldBullet, light: 0xff7a5a },
] as const;

/** The bombs, and the players who have won the most with a single one. */
export default prefab(Win1RankHuanlezha, ({ Window, Node, Frame, Light, Medal, Picture, Glint, Button, Text, TapArea }) => (
  <Window theme="treasure" title="game_1399" help="tip_293">
    <Text text="game_1402" size={26} color={0xffe9a8} outline={dark} width={720} height={36} y={222} />
    {doors.map(({ text, item, light }, i) => (
      <Node x={(i - 1.5) * 189} y={-10}>
        <Frame look="row" width={184} height={360} />
        <Light width={220} height={220} y={60} color={light} opacity={170} />
        <Picture src={`res/img/item/item_${item}`} scale={i < 2 ? 1.15 : 1.35} y={64} />
        {i > 1 && <Medal place={1} scale={1.2} x={52} y={8} />}
        <Glint x={-46} y={128} after={i * 0.7} />
        <Button look={i < 2 ? 'yellow' : 'green'} small width={178} height={74} y={-126} />
        <Text text={text} size={24} lineHeight={25} outline={i < 2 ? 0x8a3a06 : 0x1c5a18} wrap width={160} height={58} y={-122} />
        <TapArea width={184} height={360} click={['onBtnClicked', `${i}`]} />
      </Node>
    ))}
    <Text text="game_1400" size={23} color={soft} outline={dark} align="right" width={280} height={32} x={-6} y={-226} />
    <Text text="game_1401" size={25} outline={dark} fade={0x8cf07a} align="left" width={280} height={34} x={8} y={-226} />
  </Window>
));
