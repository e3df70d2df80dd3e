/*
 * Builds one page with three faces, of which the awards are shown first. That face lists the
 * rewards and, below them, an offer with its own list and a buy button. The bought face makes a
 * card for each entry of benefits, which comes from Win3SJZhiZun, so a new entry there also needs
 * a picture benefit_ with its index here. The level face shows a large number on a dial. Parts pop
 * up one after another: the cards at 0.15, 0.27, 0.39 and so on, the dial at 0.1 before its
 * heading at 0.3. Each face has its own button that calls onCloseBtnClicked.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { popsUp, turns } from '#prefab/kit/moves';
import { ItemId } from '#rules/ItemId';
import { Win4SJGetReward } from '#views/season/Win4SJGetReward';
import { benefits } from '../Win3/Win3SJZhiZun';

/**
 * The outline colour of the heading on each of the three faces and of the large level number. The
 * smaller texts, such as the offer and the benefits, take dark from the kit, so a change here
 * leaves them as they are.
 */
const letter = 0x4a1084;

/** Shows what the season has brought: rewards and those that a pass would add, a pass, or a new level. */
export default prefab(
  Win4SJGetReward,
  ({ Page, Shade, Picture, Text, Items, Frame, Button, Caption, Column, Faces, Node, Light, Glint, Row }) => (
    <Page theme="vip">
      <Shade />
      <Picture src="res/ui/award/halo" blend="add" y={60} scale={1.4} parts={[turns(18)]} />
      <Faces
        bind="face"
        shown="awards"
        ways={{
          awards: (
            <Column gap={22} fit width={860} height={660}>
              <Text text="game_1477" size={52} outline={letter} fade={0xffd23e} width={720} height={70} parts={[popsUp(0.1)]} />
              <Items bind="mainList" look="cell_gold" size={100} gap={12} columns={9} parts={[popsUp(0.2)]} />
              <Node bindNode="offer" width={820} height={248}>
                <Frame look="frame" width={820} height={248} />
                <Column gap={10} fit width={760} height={204}>
                  <Text bind="offerText" text="" size={26} lineHeight={30} outline={dark} fade={0xffec9a} width={740} wrap />
                  <Items bind="bottomList" size={80} gap={10} />
                  <Button string="" look="yellow" width={360} height={62} click="onBuyBtnClicked">
                    <Caption bind="buyLab" look="yellow" text="game_1291" size={27} width={330} height={40} />
                  </Button>
                </Column>
              </Node>
              <Button text="common_6" width={260} height={72} size={32} click="onCloseBtnClicked" />
            </Column>
          ),
          bought: (
            <Node>
              <Text text="game_1477" size={54} outline={letter} fade={0xffd23e} width={900} height={72} y={252} />
              <Row gap={20} height={300} y={20} fit>
                {benefits.map((text, i) => (
                  <Node bindNodes="benefits" width={206} height={288} parts={[popsUp(0.15 + i * 0.12)]}>
                    <Frame look="prize_pane" width={206} height={288} color={0x8a3ae0} />
                    <Light width={200} height={220} y={40} color={0xffc8ff} opacity={150} />
                    <Frame look="prize" width={216} height={300} />
                    <Picture src={`res/img/saiji/benefit_${i}`} scale={1.3} y={46} />
                    <Text text={text} size={25} lineHeight={28} outline={dark} width={184} height={86} wrap y={-88} />
                  </Node>
                ))}
              </Row>
              <Button text="common_6" width={260} height={80} size={34} y={-236} click="onCloseBtnClicked" />
            </Node>
          ),
          level: (
            <Node>
              <Text
                text="season_level_up"
                size={56}
                outline={letter}
                fade={0xffd23e}
                width={900}
                height={74}
                y={296}
                parts={[popsUp(0.3)]}
              />
              <Node y={10} parts={[popsUp(0.1)]}>
                <Picture src="res/img/wing/fish_wing_10341" scale={2.7} y={30} />
                <Picture src="res/ui/theme/everyday/dial" scale={2.1} />
                <Text
                  bind="lvLabel"
                  string="13"
                  size={128}
                  outline={letter}
                  outlineWidth={10}
                  fade={0xffd23e}
                  width={200}
                  height={160}
                  y={2}
                />
              </Node>
              <Glint scale={1.4} x={-130} y={110} />
              <Glint scale={1.2} x={136} y={-40} after={0.9} />
              <Button text="common_6" width={260} height={80} size={34} y={-240} click="onCloseBtnClicked" />
            </Node>
          ),
        }}
      />
    </Page>
  ),
);

/**
 * Three drops, with counts from 5 to 120,000. Cells of 100 with gaps of 12 take 324 for three of
 * them, well within the column's width of 860. Nothing here picks a face, and the layout starts
 * with awards.
 */
export const sample = (root: EngineNode) =>
  root.getComponent(Win4SJGetReward)?.onSetDropInfos([
    { ID: ItemId.Gold, Counts: 120_000 },
    { ID: ItemId.Diamonds, Counts: 30 },
    { ID: ItemId.Lock, Counts: 5 },
  ]);
