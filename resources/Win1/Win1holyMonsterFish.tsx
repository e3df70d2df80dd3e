/*
 * Builds the window of a world boss from its name alone. The name picks an entry of bossLooks,
 * guide lays out the boss, its hours and its rewards with it, and bossWindow puts that guide into
 * a titled window. The default export is the tiger's window, and bossWindow is exported so that
 * another file can make one for the tortoise. The satisfies clause makes the compiler demand an
 * entry for each boss name, while the entries keep their exact types.
 */
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import type { TextName } from '#prefab/tag';
import { BossGuide } from '#views/worldBosses/BossGuide';
import type { WorldBossName } from '#views/worldBosses/bosses';
import { Win1holyMonsterFish } from '#views/worldBosses/Win1holyMonsterFish';

/** The title, the skeleton and the colours with which windows show each of the two world bosses. */
export const bossLooks = {
  tiger: { title: 'side_tiger', skeleton: 'whitetiger', play: '1', size: 1, turned: 1, color: 0x1b7ac8, rays: 0x9ae0ff },
  tortoise: { title: 'side_tortoise', skeleton: 'xw', play: 'yidong', size: 0.8, turned: -1, color: 0x12805a, rays: 0xc8ffb0 },
} as const satisfies Record<WorldBossName, { title: TextName; [key: string]: unknown }>;

/**
 * Only the number of entries counts, since the map below ignores their values. Six entries make
 * six plates with one text each, so "plates" and "times" have the same length and order.
 */
const hours = [0, 1, 2, 3, 4, 5];

/**
 * Makes a new prefab at each call. The same name chooses the looks here and goes to BossGuide as
 * its boss, so the picture and the component can't speak of different bosses.
 */
const guide = (boss: WorldBossName) => {
  // The factor turned goes only into the horizontal scale, where -1 mirrors the skeleton. The
  // tortoise gets 0.6 * 0.8 * -1 = -0.48 across and 0.48 upwards, and the tiger gets 0.6 for both.
  const { skeleton, play, size, turned, color, rays } = bossLooks[boss];
  // Items and their texts are bound in pairs: the same index in "blows" and "blowTexts", or in
  // "places" and "placeTexts", belongs to one cell. Places are steps from the middle of the panel
  // at x = 226. Three cells use whole steps of 146 and stand at 80, 226 and 372, while four use
  // half steps of 110 and stand at 61, 171, 281 and 391, so both rows stay centred.
  return prefab(
    BossGuide,
    ({ Prize, Spine, Text, Frame, Item, Button, Node, Glint, Row }) => (
      <Node>
        <Prize width={430} height={404} x={-238} y={50} color={color} rays={rays}>
          <Spine src={`res/ani/newfishani/${skeleton}`} play={play} scale={[0.6 * size * turned, 0.6 * size]} y={6} />
          <Frame look="well" width={404} height={96} y={-146} />
          <Text bind="rules" string="" size={23} lineHeight={27} outline={dark} width={386} height={84} wrap y={-146} />
          <Node bindNode="dates" y={-80}>
            <Frame look="well" width={404} height={34} />
            <Text bind="period" string="" size={22} outline={dark} width={386} height={30} />
          </Node>
          <Glint x={-170} y={130} />
          <Glint x={178} y={90} after={1.4} />
        </Prize>
        <Text bind="where" string="" size={22} lineHeight={25} color={soft} outline={dark} width={420} height={54} wrap x={-238} y={-188} />
        <Row x={-238} y={-242} gap={4} height={38} fit>
          {hours.map(() => (
            <Frame look="well" width={70} height={36} bindNodes="plates">
              <Text bindAll="times" string="" size={22} outline={dark} width={66} height={28} />
            </Frame>
          ))}
        </Row>
        <Frame look="panel" width={456} height={190} x={226} y={156} />
        <Text
          text="boss_last_blow"
          size={22}
          lineHeight={22}
          outline={dark}
          fade={0xffec9a}
          align="left"
          wrap
          width={220}
          height={46}
          x={10}
          y={228}
        />
        <Text
          bind="prize"
          string=""
          size={22}
          color={soft}
          outline={dark}
          lineHeight={22}
          align="right"
          wrap
          width={204}
          height={46}
          x={440}
          y={226}
        />
        {[-1, 0, 1].map((place) => (
          <Node x={226 + place * 146} y={147}>
            <Item bindAll="blows" look="cell_gold" size={92} y={8} />
            <Text bindAll="blowTexts" string="" size={22} outline={dark} width={142} height={30} y={-62} />
          </Node>
        ))}
        <Frame look="panel" width={456} height={190} x={226} y={-44} />
        <Text text="boss_top_ten" size={25} outline={dark} fade={0xffec9a} width={430} height={34} x={226} y={26} />
        {[-1.5, -0.5, 0.5, 1.5].map((place) => (
          <Node x={226 + place * 110} y={-48}>
            <Item bindAll="places" size={86} y={8} />
            <Text bindAll="placeTexts" string="" size={22} outline={dark} width={108} height={30} y={-60} />
          </Node>
        ))}
        <Button text="game_178" look="blue" width={220} height={60} size={25} x={112} y={-180} click="onBtnRank" />
        <Button text="game_147" look="yellow" width={220} height={60} size={25} x={342} y={-180} click="onGetBtnClicked" />
        <Button text="game_146" width={450} height={66} size={30} x={226} y={-248} click="onTaskBtnClicked" />
      </Node>
    ),
    { boss },
  );
};

/**
 * The title and the guide come from the same boss name, so they can't disagree.
 */
export const bossWindow = (boss: WorldBossName) =>
  prefab(Win1holyMonsterFish, ({ Window, Use }) => (
    <Window theme="treasure" title={bossLooks[boss].title} width={980}>
      <Use prefab={guide(boss)} />
    </Window>
  ));

/** The hunt for the white tiger. */
export default bossWindow('tiger');
