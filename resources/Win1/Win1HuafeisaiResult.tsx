/*
 * Shows the player's two places on the left, the ranking on the right, and a text with a closing
 * button below. Both boxes on the left come from one table, whose names become bindings: all,
 * table, allAwards and tableAwards, and with the ending None also allNone and tableNone. The view
 * must have fields under exactly these names. The window's own close and the button share
 * onClickClose, so both ways out run the same code.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Win1HuafeisaiResult } from '#views/contests/Win1HuafeisaiResult';

/**
 * The position in this table also sets the look: the first box stands at y -72 as 'row', the
 * second at -72 - 92 = -164 as 'own'. The const assertion keeps the names as literal types, which
 * binding by name relies on.
 */
const places = [
  { text: 'game_1413', place: 'all', awards: 'allAwards' },
  { text: 'game_1414', place: 'table', awards: 'tableAwards' },
] as const;

/** The result of a match in the phone-bill contest: the player's places in all rooms and at the table, and the best players. */
export default prefab(Win1HuafeisaiResult, ({ Button, Frame, Items, Node, Picture, Ranks, Rays, Text, Window }) => (
  <Window theme="ice" title="game_884" width={900} close="onClickClose">
    <Rays width={330} x={-288} y={152} />
    <Picture src="res/img/contest/cup" x={-288} y={148} />
    <Text bind="congrats" text="" size={23} outline={dark} lineHeight={26} width={256} wrap height={84} x={-288} y={16} />
    {places.map(({ text, place, awards }, i) => (
      <Node x={-288} y={-72 - i * 92}>
        <Frame look={i ? 'own' : 'row'} width={250} height={84} />
        <Text text={text} size={22} align="left" color={soft} outline={dark} width={140} height={30} x={-112} y={20} />
        <Text bind={place} text="" size={28} align="left" outline={dark} width={140} height={38} x={-112} y={-14} />
        <Text bindNode={`${place}None`} text="game_505" size={22} color={soft} outline={dark} width={92} wrap x={76} />
        <Items bind={awards} size={66} x={78} />
      </Node>
    ))}
    <Frame look="panel" width={550} height={410} x={128} y={14} />
    <Ranks bind="ranks" width={540} height={400} x={128} y={14} />
    <Text bind="next" text="" size={23} align="left" outline={dark} width={330} wrap height={56} x={-140} y={-244} />
    <Button text="game_1357" width={190} height={60} x={306} y={-244} click="onClickClose" />
  </Window>
));

export const sample = (root: EngineNode) => {
  const names = ['Captain', 'Pearl2008', 'Tortuga', 'Starfish', 'Marina', 'Otter77', 'Old Salt', 'Ray', 'Coral', 'Reef'];
  // Wraps a number of tickets in the shape that awards have in the match result.
  const award = (count: number) => ({ Info: [{ ID: ItemId.Tickets, Counts: count }] });
  // Ten players, whose scores fall by 640 from 8240 to 8240 - 9 × 640 = 2480, so the list is
  // already in order of rank. UserID runs from 10 to 19 and cannot clash with the player's own 0.
  // A name beyond the tenth would get 0 tickets.
  const best = names.map((NickName, i) => ({
    ID: i + 1,
    UserID: i + 10,
    NickName,
    Integral: 8240 - i * 640,
    Award: award([200, 100, 60, 40, 30, 20, 20, 10, 10, 10][i] ?? 0),
  }));
  // The player comes after the ten best, with the same rank 12 and score 1960 in the list and in
  // the separate fields. The empty Info gives no award for all rooms, while the first place at the
  // table brings 10 tickets, so both kinds of box can be seen.
  root.getComponent(Win1HuafeisaiResult)?.init({
    Type: 1,
    Info: [...best, { ID: 12, UserID: 0, NickName: 'You', Integral: 1960, Award: { Info: [] } }],
    UserRank: 12,
    UserValue: 1960,
    UserRankAward: { Info: [] },
    UserTableRank: 1,
    UserTableAward: award(10),
  });
};
