/*
 * Builds the window with a world boss's four reward chests and the damage bar below them. One
 * prefab per place draws a card with its name, chest, prizes and state line, and the window sets
 * the four cards side by side. The claim buttons aren't part of the cards: they form a second
 * list, made from the same places, so both lists have the same order and x positions. The sample
 * data at the end answers the server request for these chests.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { breathes } from '#prefab/kit/moves';
import { ItemId } from '#rules/ItemId';
import { chestNames } from '#rules/worldBosses';
import { BossChest } from '#views/worldBosses/BossChest';
import type { WorldBossName } from '#views/worldBosses/bosses';
import { Win2holyMonsterTask } from '#views/worldBosses/Win2holyMonsterTask';
import { bossLooks } from '../Win1/Win1holyMonsterFish';

const places = [0, 1, 2, 3];
/**
 * Distance between the centres of two cards. The places are centred with (place - 1.5) * step,
 * which gives x = -333, -111, 111 and 333. A card is 206 wide, so 16 stay free between two.
 */
const step = 222;

/**
 * Each place needs a prefab of its own, because name and pictures are fixed when it is built:
 * place 0 uses chest_1 and chest_1_open. The claim face is empty because the window's button goes
 * there: the state line is at -148 in a card at -6, so at -154, and the button is at -158.
 */
const chest = (place: number, boss: WorldBossName) =>
  prefab(BossChest, ({ Faces, Frame, Items, Light, Node, Picture, Prize, Text }) => (
    <Node>
      <Faces
        bind="card"
        shown="card"
        ways={{
          best: <Prize width={208} height={386} color={bossLooks[boss].color} rays={0xffe89a} />,
          card: (
            <Frame look="card" width={206} height={376}>
              <Light width={206} height={240} y={70} opacity={130} />
            </Frame>
          ),
        }}
      />
      <Text text={chestNames[place] ?? ''} size={23} lineHeight={25} outline={dark} fade={0xffec9a} width={186} height={52} wrap y={148} />
      <Faces
        bind="chest"
        shown="closed"
        y={52}
        ways={{
          open: (
            <Node parts={[breathes(0.05)]}>
              <Picture src={`res/img/prizes/chest_${place + 1}_open`} scale={1.36} />
            </Node>
          ),
          closed: <Picture src={`res/img/prizes/chest_${place + 1}`} scale={1.36} />,
        }}
      />
      <Items bind="awards" size={62} gap={2} y={-66} />
      <Faces
        bind="state"
        shown="ahead"
        y={-148}
        ways={{
          claim: <Node />,
          ahead: <Text text="tip_403" size={23} color={soft} outline={dark} width={180} height={34} />,
          passed: <Node />,
          taken: <Text text="tip_140" size={23} color={soft} outline={dark} width={180} height={34} />,
        }}
      />
      <Frame look="well" width={112} height={40} y={-218} />
      <Text bind="at" string="" size={23} outline={dark} width={96} height={30} y={-217} />
    </Node>
  ));

/**
 * The boss is used twice: through chest() it picks the colour of the best card, and it is handed
 * to prefab together with the view class. The claim buttons start inactive, so none shows until
 * the view turns it on.
 */
export const bossChests = (boss: WorldBossName) =>
  prefab(
    Win2holyMonsterTask,
    ({ Window, Text, Bar, Use, Row, Button, RedPoint }) => (
      <Window theme="treasure" title="game_146" width={980}>
        <Row y={222} gap={12} height={46} fit>
          <Text text="tip_396" size={26} outline={dark} />
          <Text bind="shLabel" string="0" size={36} outline={dark} fade={0xffd23e} />
        </Row>
        <Bar bind="proBar" look="gold" width={870} height={28} value={0} y={-224} />
        {places.map((place) => (
          <Use prefab={chest(place, boss)} bindAll="chests" x={(place - 1.5) * step} y={-6} />
        ))}
        {places.map((place) => (
          <Button
            bindAll="claims"
            text="tip_295"
            width={180}
            height={62}
            x={(place - 1.5) * step}
            y={-158}
            click="onGetBtnClicked"
            active={false}
          >
            <RedPoint x={84} y={24} />
          </Button>
        ))}
        <Text text="game_1129" size={22} color={soft} outline={dark} width={880} height={30} y={-264} />
      </Window>
    ),
    { boss },
  );

/** Four chests for the player's best hunt for the white tiger on this day. */
export default bossChests('tiger');

/**
 * The damage of 17.3 million lies between the third value (10 million) and the fourth (50
 * million), so the bar and the cards get a mixed case. The prizes grow with i: the first chest has
 * 3 stamps, 1 chest and 20,000 gold, the last 33, 4 and 20 million.
 */
export const state = {
  MaxDamage: 17_300_000,
  Status: 1,
  Info: [100_000, 1_000_000, 10_000_000, 50_000_000].map((Value, i) => ({
    ID: i + 1,
    Value,
    Award: {
      Info: [
        { ID: ItemId.FireStamp, Counts: 3 + 10 * i },
        { ID: ItemId.TreasureChest, Counts: 1 + i },
        { ID: ItemId.Gold, Counts: 20_000 * 10 ** i },
      ],
    },
  })),
};

/**
 * Each request gets the same state object, not a copy, so a change to state shows in later
 * answers.
 */
export const answers: Answers = { WorldBossDailyInfoResp: () => state };
