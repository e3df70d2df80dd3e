/*
 * Builds the page of a world boss from its name, so that one layout serves several bosses. The
 * name picks the title, skeleton and colours from bossLooks, and is also handed to BossGuide as a
 * property. The left panel shows the boss and its rules, and the right side holds the dates, two
 * rows of prizes, six times and three buttons. The view fills the texts and cells through their
 * bound names.
 */
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { BossGuide } from '#views/worldBosses/BossGuide';
import type { WorldBossName } from '#views/worldBosses/bosses';
import { bossLooks } from '../Win1holyMonsterFish';

/**
 * Just the length matters, since the values are not read: six plates are drawn. With five gaps of
 * 5 they take 6 * 71 + 25 = 451, which fits the width of 456 used around them.
 */
const hours = [0, 1, 2, 3, 4, 5];
/** The prizes for the last blow and for the first places. */
const prizes = [
  { title: 'boss_last_blow', cells: 'blows', texts: 'blowTexts', places: [-1, 0, 1], apart: 146, y: 134 },
  { title: 'boss_top_ten', cells: 'places', texts: 'placeTexts', places: [-1.5, -0.5, 0.5, 1.5], apart: 112, y: -12 },
] as const;

/** The page of a world boss: when it comes, what it pays, and the buttons that open its windows. */
export const bossPage = (boss: WorldBossName) => {
  // The factor turned applies to the horizontal scale alone, so a negative value mirrors the boss
  // without changing its height, while size applies to both. The title taken here is for the
  // ribbon; inside the loop over prizes the same name means the heading of a prize row. There the
  // places are multiples of apart, so four cells at 112 stand at -168, -56, 56 and 168, evenly
  // around the middle.
  const { title, skeleton, play, size, turned, color, rays } = bossLooks[boss];
  return prefab(
    BossGuide,
    ({ Page, Prize, Spine, Ribbon, Glint, Text, Frame, Item, Button, Node, Row }) => (
      <Page theme="festival">
        <Prize width={250} height={516} x={-231} color={color} rays={rays}>
          <Spine src={`res/ani/newfishani/${skeleton}`} play={play} scale={[0.4 * size * turned, 0.4 * size]} y={90} />
          <Ribbon text={title} width={264} height={58} size={28} y={-42} />
          <Text bind="rules" string="" size={22} lineHeight={25} outline={dark} width={222} height={104} wrap y={-130} />
          <Text bind="prize" string="" size={22} lineHeight={25} outline={dark} fade={0xffd23e} width={222} height={52} wrap y={-214} />
          <Glint x={-76} y={190} />
          <Glint x={84} y={110} after={1.5} />
        </Prize>
        <Node bindNode="dates" x={130} y={240}>
          <Text bind="period" string="" size={22} outline={dark} width={456} height={30} />
        </Node>
        {prizes.map(({ title, cells, texts, places, apart, y }) => (
          <Node x={130} y={y}>
            <Frame look="row" width={456} height={138} />
            <Text text={title} size={23} outline={dark} fade={0xffec9a} width={430} height={30} y={52} />
            {places.map((place) => (
              <Node x={place * apart}>
                <Item bindAll={cells} look={cells === 'blows' ? 'cell_gold' : 'cell'} size={74} y={-2} />
                <Text bindAll={texts} string="" size={22} outline={dark} width={apart - 4} height={28} y={-54} />
              </Node>
            ))}
          </Node>
        ))}
        <Text bind="where" string="" size={22} lineHeight={25} color={soft} outline={dark} width={456} height={30} x={130} y={-99} />
        <Row x={130} y={-133} gap={5} height={38} fit>
          {hours.map(() => (
            <Frame look="well" width={71} height={36} bindNodes="plates">
              <Text bindAll="times" string="" size={22} outline={dark} width={66} height={28} />
            </Frame>
          ))}
        </Row>
        <Button text="game_178" look="blue" width={224} height={52} size={24} x={14} y={-184} click="onBtnRank" />
        <Button text="tip_329" look="yellow" width={224} height={52} size={24} x={246} y={-184} click="onGetBtnClicked" />
        <Button text="game_146" width={456} height={54} size={27} x={130} y={-240} click="onTaskBtnClicked" />
      </Page>
    ),
    { boss },
  );
};

/**
 * The tiger is the boss of this activity, and the exported bossPage can build the same page for
 * another name.
 */
export default bossPage('tiger');
