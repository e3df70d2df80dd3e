/*
 * Lays out a fishing table and fills it with four players from fixed data. `table` builds the
 * tree; `sample` sets the contest, bets and star posts and calls `sitDown`, which loads the player
 * and room data, joins seats and buttons to a fake room and leaves the rest to a scheduled step.
 * That step ends by calling `then`, the place for anything that needs finished seats. The data
 * objects are shared modules, so what is set here stays set after the call.
 */
import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import { bets } from '#data/room/bets';
import { fishingKing } from '#data/room/contests';
import { GameSceneData } from '#data/room/GameSceneData';
import { starPosts } from '#data/room/starPosts';
import type { Node } from '#engine/Node';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { prefab } from '#prefab/kit/index';
import type { ScriptedPrefab } from '#prefab/prefab';
import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
import { toadBet } from '#rules/room/bets';
import { ModuleFishUILayer } from '#views/fishing/hud/ModuleFishUILayer';
import { ModuleFishUInfoLayer } from '#views/fishing/seats/ModuleFishUInfoLayer';
import { fakeRoom } from '#views/fishing/testing/fakeRoom';
import contest, { sample as showContest } from '../../resources/Prefabs/contests/match';
import seats from '../../resources/Prefabs/room/seats';
import ui from '../../resources/Prefabs/room/ui';

/** A table with a panel at the upper edge, and perhaps a gauge at the right edge and a boss. */
export const table = (panel: ScriptedPrefab, gauge?: ScriptedPrefab, boss?: string) =>
  prefab(null, ({ Edge, Node, Spine, Use }) => (
    <Node>
      {boss !== undefined && <Spine src={boss} play="run" x={40} y={-10} scale={0.62} />}
      <Use prefab={panel} />
      <Edge left={0} top={0}>
        <Use prefab={seats} />
        <Use prefab={ui} />
      </Edge>
      {gauge && (
        <Edge right={4} centerY={-79}>
          <Use prefab={gauge} />
        </Edge>
      )}
    </Node>
  ));

/** The fishing room at its fullest: four players, a contest, bets and star posts. */
export default table(contest, undefined, 'SpineFish/dragonking');

export const sample = (root: Node) => {
  const now = GlobalTimer.getServerTimeM();
  // Imported names cannot be assigned anew, so the fields are changed in place. The end times are
  // counted from the server's clock.
  Object.assign(fishingKing, { isShown: true, until: now + 1250 });
  Object.assign(bets, { kind: toadBet, until: now + 24 });
  starPosts.kinds = [GreatFish.FirePig];
  // The points wait for the callback, when the player views exist: 1960, 1530, 1100 and 670 by
  // seat.
  sitDown(root, 1, (seats) => {
    for (const [i, seat] of seats.seats.entries()) seat.tellPoints(1960 - i * 430);
  });
  // This runs before the callback above, which is merely scheduled by then.
  showContest(root);
};

/**
 * Object keys become strings, which is why `sitDown` turns them back with `Number`.
 */
const bag = { [ItemId.Rage]: 8, [ItemId.Lock]: 12, [ItemId.Freeze]: 5, [ItemId.Stone]: 30 };
/**
 * `own` is compared with `UserID`, which is one more than the chair: 1 is the player in chair 0.
 */
const players = [
  { ChairID: 0, UserID: 1, NickName: 'Captain Coral', Score: 1_246_567, Diamond: 8800 },
  { ChairID: 1, UserID: 2, NickName: 'Admiral Ray', Score: 98_420_000, Diamond: 52_310, VipLevel: 8 },
  { ChairID: 2, UserID: 3, NickName: 'Robo Finn', Score: 356_200, Diamond: 1240 },
  { ChairID: 3, UserID: 4, NickName: 'Tortuga', Score: 7_180_400, Diamond: 310 },
];
/**
 * The two filled lists have four entries, as many as there are players. The other lists are
 * present but empty.
 */
const scene = {
  BulletType: [6, 1021010302, 10208, 10205],
  BulletTimes: [10000, 50000, 20000, 10000],
  UserScore: [],
  GameType: [],
  BombPID: [],
  FishInfo: [],
  MatchBullet: [],
  MatchScore: [],
  MatchIntegral: [],
  RechInfo: [],
  BuffInfo: [],
};

/** Seats the players. `own` is the number of the player who looks at the table. `then` is called when the seats are ready, to show more. */
export function sitDown(
  root: Node,
  own: number,
  then?: (seats: ModuleFishUInfoLayer, buttons: ModuleFishUILayer) => void,
  level = 4,
): void {
  // Level 4 is the default; any other level gets the lower limits. `Cannon` must lie between the
  // other two, as 10000 and 1000 do.
  const [MinCannon, MaxCannon, Cannon] = level === 4 ? [10000, 50000, 10000] : [100, 3000, 1000];
  PlayerRecord.replace({ PropInfo: [], CrabProp: [], UserID: own, Cannon, VipLevel: 2 });
  for (const [item, count] of Object.entries(bag)) BagData.setItemCnt(Number(item), count);
  GameSceneData.cacheRoomInfo({ GameName: 'by', Level: level, MinCannon, MaxCannon });
  GameSceneData.onPlayerSitDown({ Info: players });
  GameSceneData.onReceiveData(scene);
  // The casts claim that both layers are in the tree. Under a root without the buttons, reading
  // `buttons.node` below would throw.
  const seats = root.getComponentInChildren(ModuleFishUInfoLayer) as ModuleFishUInfoLayer;
  const buttons = root.getComponentInChildren(ModuleFishUILayer) as ModuleFishUILayer;
  // Stands in for the item timers: 7.4 is left for `split` and 0 for any other state, while
  // `timeOf` gives 20 throughout.
  const items = { timeLeft: (state: string) => (state === 'split' ? 7.4 : 0), timeOf: () => 20 };
  const high = { crtVipEnterEffect() {}, sides: buttons.node };
  const room = fakeRoom(
    { edge: { node: root }, cont: root, seats, ui: buttons, nets: { prepare() {} }, fish: { getAllFishes: () => [] }, high, items },
    root,
  );
  // Both layers get the room before the scheduled step, which calls their methods.
  for (const part of [seats, buttons]) part.join(room);
  // The order matters: the views are made first, then the cannons are turned, and `then` comes
  // last so that it finds everything in place.
  seats.scheduleOnce(() => {
    for (const chair of [0, 1, 2, 3]) seats.crtPlayerInfoView(chair, true);
    buttons.extraLayer.onBtnsInit();
    buttons.useItemLayer.crtItemMenu();
    for (const [i, angle] of [36, -24, 210, 150].entries()) seats.seats[i]?.setCannoeRotation(angle);
    const { extraLayer } = buttons;
    // `look` is emptied before the button is switched on, so that a call of it cannot change what
    // is shown.
    extraLayer.btn_GodOfWealth.look = () => {};
    extraLayer.btn_GodOfWealth.node.active = true;
    then?.(seats, buttons);
  });
}
