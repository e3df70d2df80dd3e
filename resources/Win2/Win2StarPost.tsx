/*
 * Lays out a window with the post's picture and name on the left and a list of earlier visitors on
 * the right. Under the picture, one of three faces is shown, and it starts as closed. The button
 * of closed calls onOpen, that of found calls onTake, and that of late just closes the window. All
 * three faces use the same place, so their buttons sit at nearly the same height. The gold label
 * exists only in the found face.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Win2StarPost } from '#views/fishing/bosses/Win2StarPost';

/** A star post: its gold, how much is left for others, and the players who were here before. */
export default prefab(Win2StarPost, ({ Button, Faces, Frame, Glint, HeroPlace, Lines, Node, Picture, Text, Window }) => (
  <Window theme="vip" title="contest_post" width={760} height={560}>
    <HeroPlace rays color={0xe89aff} width={220} height={250} x={-206} y={-96} />
    <Picture bind="iconImg" src="res/img/xuanWu/dou" scale={0.92} x={-206} y={16} />
    <Glint x={-286} y={90} />
    <Text bind="nameLab" string="" size={25} lineHeight={28} outline={dark} width={290} height={60} wrap x={-206} y={164} />
    <Frame look="panel" width={392} height={380} x={158} y={0} />
    <Lines bind="list" empty="star_post_new" width={388} height={372} lines={2} x={158} y={0} />
    <Text bind="leftNumLab" string="" size={24} color={soft} outline={dark} width={300} height={34} x={158} y={-214} />
    <Faces
      bind="states"
      shown="closed"
      x={-206}
      ways={{
        closed: (
          <Node>
            <Text text="game_1439" size={25} outline={dark} fade={0xffd23e} width={290} height={34} y={-148} />
            <Button text="game_1440" width={250} height={66} size={27} y={-218} click="onOpen" />
          </Node>
        ),
        found: (
          <Node>
            <Frame look="own" width={290} height={76} y={-142} />
            <Picture src="res/img/item/item_0" scale={0.5} x={-108} y={-142} />
            <Text bind="gold" string="0" font="res/font/jin25" size={34} width={210} height={48} x={24} y={-142} />
            <Button text="game_1441" width={230} height={62} size={28} y={-220} click="onTake" />
          </Node>
        ),
        late: (
          <Node>
            <Text text="game_1437" size={22} lineHeight={25} color={soft} outline={dark} width={310} height={78} wrap y={-146} />
            <Button text="game_1357" look="blue" width={230} height={62} size={28} y={-220} click="close" />
          </Node>
        ),
      }}
    />
  </Window>
));

/**
 * Both answers share this list, so the visitors stay the same before and after the post is opened.
 * They are ordered from the highest score to the lowest.
 */
const LogInfo = [
  { NickName: 'Admiral Ray', GotScore: 5_120_000 },
  { NickName: 'Captain Coral', GotScore: 3_240_000 },
  { NickName: 'Tortuga', GotScore: 860_000 },
];

export const answers: Answers = {
  XuanWuXingTieGotLogResp: () => ({ LogInfo }),
  // ResCode 0 comes with an award of 3,240,000, the same sum that Captain Coral has in the list,
  // and with one share left, so the window can be shown with a successful opening.
  XuanWuOpenXingTieReq: () => ({ ResCode: 0, AwardScore: 3_240_000, LeftCnt: 1, LogInfo }),
};
