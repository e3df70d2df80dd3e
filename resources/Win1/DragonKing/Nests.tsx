/*
 * Draws five nests in a row, each of which can show one of four faces: empty, waiting, hatching or
 * hatched. Three of the faces have a button, and all of these send the same `onNest` call with the
 * nest's number, so the script has to tell from the nest's state what a tap means. Above the nests
 * are the coins and a paid call; below them is a log of finds. The sample data fills the nests
 * through server answers, but the log through a separate function.
 */
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Nest } from '#rules/dragonKing';
import { ItemId } from '#rules/ItemId';
import { HatchPage } from '#views/fishing/dragonKing/HatchPage';
import { addHatch } from '#views/fishing/dragonKing/hatchLog';

/**
 * Nests are numbered from 1, and number 3 is in the middle: `(slot - 3) * step` runs from -296 to
 * 296. At a scale of 0.95 a frame 140 wide takes 133, which leaves 15 between neighbours.
 */
const step = 148;
/**
 * One size for the buttons of all faces, so that the button doesn't jump when a nest changes its
 * state.
 */
const button = { small: true, width: 124, height: 50, size: 24 } as const;

/** Five nests, with the players who have found something rare below them. */
export default prefab(
  HatchPage,
  ({ Button, Claimable, Count, Faces, Frame, Lines, Node, Page, Pay, Picture, RedPoint, Text, TimeLeft }) => (
    <Page theme="treasure">
      <Count bind="dragonCoin" icon={`res/img/item/item_${ItemId.DragonKingCoin}`} iconScale={0.46} string="" width={190} x={276} y={270} />
      {/* The button is repeated here because the room's panel has no room for it on narrow screens. */}
      <Pay bind="callBtn" text="game_861" look="green" size={23} width={172} height={46} x={80} y={270} pay="onCall" />
      {[1, 2, 3, 4, 5].map((slot) => (
        <Node x={(slot - 3) * step} y={101} scale={0.95}>
          <Faces
            bindAll="nests"
            shown="empty"
            ways={{
              hatched: (
                <Node>
                  <Claimable width={136} height={256} />
                  <Frame look="own" width={140} height={260} />
                  <Picture src="res/img/dragonking/egg_3" scale={0.92} y={26} />
                  <Button text="game_481" {...button} y={-92} click={['onNest', `${slot}`]} />
                  <RedPoint x={66} y={118} />
                </Node>
              ),
              hatches: (
                <Node>
                  <Frame look="card" width={140} height={260} />
                  <Picture src="res/img/dragonking/egg_2" scale={0.92} y={26} />
                  <Button text="game_479" look="yellow" {...button} y={-92} click={['onNest', `${slot}`]} />
                  <TimeLeft bindAll="times" shape="minutes" width={116} y={-46} />
                </Node>
              ),
              waits: (
                <Node>
                  <Frame look="card" width={140} height={260} />
                  <Picture src="res/img/dragonking/egg_1" scale={0.92} y={26} />
                  <Text text="game_480" size={24} color={soft} outline={dark} width={122} height={34} y={-92} />
                </Node>
              ),
              empty: (
                <Node>
                  <Frame look="card" width={140} height={260} />
                  <Picture src="res/img/dragonking/egg_0" scale={0.92} y={26} />
                  <Button text="game_478" look="blue" {...button} y={-92} click={['onNest', `${slot}`]} />
                </Node>
              ),
            }}
          />
        </Node>
      ))}
      <Text text="game_471" size={23} align="left" outline={dark} width={90} height={32} x={-354} y={-45} />
      <Text
        bind="extraDragonCoin"
        string=""
        size={24}
        align="left"
        color={0xffe37a}
        outline={dark}
        width={100}
        height={32}
        x={-262}
        y={-45}
      />
      <Text text="game_472" size={22} align="right" color={soft} width={500} height={30} x={356} y={-45} />
      <Lines bind="log" empty="hatch_log_empty" width={732} height={124} padding={0} lines={2} y={-124} />
      <Text text="game_473" size={20} lineHeight={22} color={soft} outline={dark} wrap width={732} height={44} y={-210} />
    </Page>
  ),
);

/**
 * A function and not a constant, because the times have to be counted from the moment of the
 * answer. A value taken when the module loads would make the countdowns shorter the later the page
 * is opened.
 */
const now = () => GlobalTimer.getServerTimeM();
const found = (name: string, item: string) =>
  `Congrats! <color=#ffd34d>${name}</color> hatched a dragon egg and got rare rewards: <color=#ffb27a>${item}, Hatching Points 840</color>`;

export const answers: Answers = {
  // Four nests for five places, so number 5 has no entry. An end in the past makes a nest hatched.
  // Each of the others starts 900 before its own end, which is just when the one before it ends:
  // the nest that ends at 512 began at -388, and the next one runs from 512 to 1412. So one
  // hatches now and two are still to begin.
  getHyperionInfo: () => ({
    Info: [-60, 512, 1412, 2312].map((ends, i) => ({
      GoodsID: i + 1,
      Type: ends > 0 ? Nest.Hatching : Nest.Hatched,
      InserTime: now() + ends - 900,
      ExpireTime: now() + ends,
    })),
  }),
  onHyperionScoreResp: () => ({ HyperionScore: 2_340_000, DayExtraScore: 120_000 }),
};

/**
 * The answers above carry no lines for the log, so a picture of the page with finds in it needs
 * this call as well. Each call hands the same three lines to `addHatch`.
 */
export const sample = () => {
  for (const line of [found('Pearl2008', 'Bronze Bullet x2'), found('Tortuga', 'Silver Bullet x1'), found('Neptune', 'Gold Bullet x1')])
    addHatch(line);
};
