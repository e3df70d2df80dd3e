import { whenGone } from '#common/windows/whenGone';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Point } from '#engine/Matrix';
import { AudioManager } from '#GameUtils/AudioManager';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import { FishRole } from '#rules/room/FishRole';
import { middle, overItems } from '../effects/placeOfCatch';
import { SharedMiddle } from '../effects/SharedMiddle';
import type { DeadFish, Fish, Room } from '../room/parts';
import { overCannon, overWeapons } from '../room/seatPlaces';
import { earshot } from '../seats/earshot';
import { type Finale, finales, poolShare, readStep, type Told } from './finaleSteps';
import { HitPanel } from './HitPanel';

/** What else is told of the dragon than how long it stays. */
const boxes = 3;
/** Seconds from a strike to its hit, where one step tells of both or it takes long, and from the last hit until the boss bows. */
const hits = 1;
const bows = 1;
/** Seconds from the last strike until everybody sees what comes out of the pool. */
const afterwards = 4;
/** The panel stands below the middle. */
const lower = 190;
/** From there it flies so far from the catcher's cannon. */
const overSeat = 165;

/** A boss that somebody has beaten. */
interface Fight {
  panel: HitPanel | null;
  /** What the panel tells as soon as it is there. */
  told: Told;
  /** It was broken off: a panel that comes now isn't wanted any more. */
  isOver?: true;
  /** Goes on when the panel has shown the whole win. */
  tell?: () => void;
}

/** Great bosses that were beaten strike the sea for their catcher: fish die of it, and the win grows until it is paid. */
export class Finales {
  /** By chair and type. */
  private readonly fights = new Map<string, Fight>();

  constructor(private readonly room: Room) {
    room.follow({ begins: () => this.clear() });
    observe(room.control, 'GhostKingOnDeadResq', (step) => this.onStep(step));
    // For those who come in the middle of the dragon's fight: who holds a treasure box already.
    observe(room.control, 'FishInfoChangeResp', ({ FishInfo, OtherType }) => {
      if (FishInfo?.Type !== FishRole.Dragon || OtherType !== boxes) return;
      for (const user of FishInfo.Params.slice(3)) room.low.dropBox(user, true);
    });
    observe(room.control, 'GhostKingReturnScoreResp', (share) => this.onShare(share));
  }

  private clear(): void {
    for (const key of this.fights.keys()) this.breakOff(key);
  }

  private breakOff(key: string): void {
    const fight = this.fights.get(key);
    if (!fight) return;
    fight.isOver = true;
    fight.panel?.node.destroy();
    this.fights.delete(key);
  }

  private onStep(step: ResponseOf<'GhostKingOnDeadResq'>): void {
    const { ChairId: chair = 0, FishType = FishRole.RockStar, FinalWinScore = 0, FishInfo, Params, UserOut } = step;
    const finale = finales[FishType];
    if (!finale) return;
    const { control, fish, high, ledger } = this.room;
    const told = readStep(finale, step);
    const boss = fish.getAllFishes().find(({ kindId }) => finale.kinds.includes(kindId));
    if (told.strikes && !UserOut) {
      const { strikes } = finale.sounds;
      boss?.strike(told.blow, chair, Params[0], told.ends);
      if (strikes) AudioManager.sound(strikes);
    }
    if (!told.isCounted) return;
    const claim = ledger.owe(chair, told.isLast && !UserOut ? FinalWinScore : 0);
    const key = `${chair} ${FishType}`;
    const isSlow = finale.phase === undefined && !UserOut;
    const end = () => boss?.isValid && this.end(boss, chair);
    const count = () => {
      // Their worth is a part of the win.
      const DeadInfo = FishInfo.map((one) => ({ ...one, Score: 0 }));
      const { panel } = this.fights.get(key) ?? {};
      const heap = panel?.isValid ? panel.node.convertToWorldSpace({ x: 0, y: 0 }) : placeOfPanel();
      for (const one of FishInfo) high.heapUp(one, chair, heap);
      if (DeadInfo.length > 0) this.room.catches.deal({ ChairID: chair, DeadInfo }, false);
      if (told.isLast && isSlow) control.scheduleOnce(end, bows);
      else if (told.isLast) end();
      if (UserOut || GlobalManager.isEnterBackGround) {
        claim.pay();
        this.breakOff(key);
        return;
      }
      const kind = boss?.kindId ?? finale.kinds[0] ?? 0;
      const win = { KindID: kind, Score: FinalWinScore, ownerChairId: chair, Cannon: 0, claim, Params: [] };
      this.count(key, finale, told, win);
    };
    if (isSlow || (finale.endsLate && told.isLast && !UserOut)) control.scheduleOnce(count, hits);
    else count();
  }

  /** It is told with the last strike, and shown when that has been. */
  private onShare({ ChairID: chair = 0, Score = 0, CfgMul = 0, ShowPoolVal = 0 }: ResponseOf<'GhostKingReturnScoreResp'>): void {
    const { control, ledger, low } = this.room;
    const claim = ledger.owe(chair, Score);
    const KindID = finales[FishRole.RockStar]?.kinds[0];
    const win = { KindID, Type: poolShare, Score, ownerChairId: chair, Cannon: 0, claim, Params: [CfgMul, ShowPoolVal] };
    if (GlobalManager.isEnterBackGround) claim.pay();
    else control.scheduleOnce(() => low.inTurn(() => low.tellWin(win, middle())), afterwards);
  }

  private end(boss: Fish, chair: number): void {
    this.room.fish.removeDeadFish(boss);
    boss.onDead(chair);
    this.room.items.lock.drop(boss.fishId);
  }

  private count(key: string, finale: Finale, told: Told, win: DeadFish): void {
    for (const sound of finale.sounds.counts) AudioManager.sound(sound, false, earshot(win.ownerChairId));
    if (!finale.isCalm) this.room.scenery.shakeScreen(GameSceneData.isOwnChair(win.ownerChairId) ? 2 : 1);
    const known = this.fights.get(key);
    // A panel that had given up comes anew.
    const fight = known && known.panel?.isValid !== false ? known : this.open(key, finale, told, win.ownerChairId);
    fight.told = told;
    fight.panel?.show(finale, told);
    if (!told.isLast) return;
    this.fights.delete(key);
    fight.tell = () => this.room.low.tellWin(win, overCannon(win.ownerChairId, overSeat, overSeat));
    if (fight.panel) whenGone(fight.panel.node, fight.tell);
  }

  private open(key: string, finale: Finale, told: Told, chair: number): Fight {
    const fight: Fight = { panel: null, told };
    this.fights.set(key, fight);
    SharedMiddle.show(this.room.high.plates, chair, 'hitPanel', placeOfPanel(), (node, taken) => {
      if (fight.isOver) {
        node?.destroy();
        return;
      }
      const panel = node?.getComponent(HitPanel);
      // What has happened before it was there.
      if (fight.tell) whenGone(node, fight.tell);
      if (!panel) return;
      fight.panel = panel;
      panel.chair = chair;
      panel.middle = taken;
      panel.seat = overCannon(chair, overSeat, overSeat + overWeapons());
      panel.show(finale, fight.told);
    });
    return fight;
  }
}

function placeOfPanel(): Point {
  const { x, y } = middle();
  return { x, y: y - lower + overItems() };
}
