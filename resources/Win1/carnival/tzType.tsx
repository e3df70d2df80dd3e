/*
 * Draws the tower in a scroll view, with treasures, energy, draws and boxes around it. Of each
 * floor only the length is used here: it decides the width of the wall and roof and the number of
 * prize places, which are left without content for the view to fill. `marks`, `birds`, `levels`
 * and `lights` get one entry per floor, from the top down.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { towerFloors } from '#rules/carnival';
import { ItemId } from '#rules/ItemId';
import { QXTZInfo } from '#views/carnival/QXTZInfo';
import { LoveCard } from './lcType';

/**
 * The spire comes first in the scroll view, so the floors must follow from highest to lowest.
 * `toReversed` gives a copy and leaves the original array as it was. Entry i is floor
 * `floors.length - i`: with 7 floors, say, floor 2 would be entry 5.
 */
const floors = towerFloors(false).toReversed();
const size = 54;
/**
 * Size of the scroll view. The card around it adds 16 and 14, which gives a border of 8 at the
 * sides and 7 above and below.
 */
const [width, height] = [470, 398];
const arrows = ['res/ui/festival/up', 'res/ui/festival/down'];

/**
 * A tower. The higher its floors, the narrower they are and the better their prizes. A light runs over the floor that the player has
 * reached.
 */
export default prefab(
  QXTZInfo,
  ({ Page, Node, Picture, Spine, Scroll, Frame, Claimable, Lights, Item, Level, Bar, Text, Draws, Button, Boxes }) => (
    <Page theme="festival">
      <LoveCard width={width + 16} height={height + 14} x={-116} y={58}>
        <Scroll bind="view" fit padding={10} width={width} height={height}>
          <Node width={width} height={58} x={width / 2}>
            <Picture src="res/ui/festival/spire" y={-4} />
          </Node>
          {floors.map(({ length: count }, i) => {
            // Each prize takes 56, its size and a gap of 2, and 14 more go to the margins. With 4
            // prizes the wall is 238 wide and the centres are at -84, -28, 28 and 84, which leaves
            // 8 free at each end. The roof is 50 wider still, so a floor of 7 prizes, with a roof
            // of 456, fits the view's 470, and one of 8 would not.
            const wall = count * (size + 2) + 14;
            return (
              <Node width={width} height={100} x={width / 2}>
                <Frame look="card" width={wall} height={66} y={-18} />
                <Node bindNodes="marks" active={false}>
                  <Claimable width={wall} height={62} y={-18} />
                  <Frame look="own" width={wall} height={66} y={-18} />
                </Node>
                <Picture src="res/ui/festival/roof" sliced={[70, 27, 70, 27]} width={wall + 50} height={56} y={34} />
                <Spine bindNodes="birds" src="res/ani/heroes/lovebird" play="idle" scale={0.13} x={46} y={14} active={false} />
                <Level bindAll="levels" string={`${floors.length - i}`} scale={0.8} y={34} />
                <Lights
                  bindAll="lights"
                  y={-18}
                  things={Array.from({ length: count }, (_, k) => (
                    <Item bindAll="prizes" size={size} marks={arrows} x={(k - (count - 1) / 2) * (size + 2)} />
                  ))}
                  mark={<Frame look="prize" width={size + 8} height={size + 10} />}
                />
              </Node>
            );
          })}
        </Scroll>
      </LoveCard>
      {[0, 1, 2, 3].map((i) => (
        <Node x={160 + i * 58} y={224}>
          <Item bindAll="treasures" size={54} />
          <Picture bindNodes="stamps" src="res/ui/kit/stamp" scale={0.44} x={14} y={-14} active={false} />
        </Node>
      ))}
      <Bar bind="energy" look="gold" width={206} height={30} x={257} y={166}>
        <Text bind="energyText" string="" size={22} outline={dark} x={6} y={1} />
      </Bar>
      <Picture src="res/img/item/item_99999" scale={0.56} x={152} y={166} />
      <Draws
        bind="draws"
        column
        texts={['game_1048', 'game_1049']}
        item={ItemId.FateHourglass}
        draw="onDraw"
        lacks="onLacks"
        width={228}
        x={246}
        y={38}
      />
      <Button text="game_469" look="blue" small width={228} height={50} x={246} y={-104} click="onRankBtnClicked" />
      <Frame look="row" width={118} height={118} x={-298} y={-204} />
      <Text text="game_1053" size={22} lineHeight={25} outline={dark} width={112} height={54} wrap x={-298} y={-180} />
      <Text bind="times" string="" size={32} outline={dark} fade={0xffe27a} x={-298} y={-228} />
      <Boxes bind="boxes" count={6} open="onBox" width={590} height={118} x={62} y={-204} />
      <Spine bind="blessing" src="res/ani/qixi/qixi_qifu" active={false} />
    </Page>
  ),
);

export const answers: Answers = {
  // A state part of the way through: two of the six boxes and one treasure are already taken.
  QiXiTiaoZhanInfoResp: () => ({
    FloorNum: 2,
    ShaLouCnts: 18,
    NengLiang: 64,
    DayTimes: 12,
    GotBoxAward: [1, 2],
    GotBaoZangAward: [ItemId.RubyHeart],
  }),
};
