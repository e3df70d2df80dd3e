import { Mgr } from '#common/Mgr';
import { gameJump } from '#common/navigation/jump';
import { mayPopUp } from '#common/windows/popupRules';
import { BagData } from '#data/BagData';
import { CaiShenData } from '#data/CaiShenData';
import { FuncCfg } from '#data/FuncCfg';
import { type Guide, NewHandData } from '#data/NewHandData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { assets } from '#engine/assets/Assets';
import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { clock } from '#engine/time/Clock';
import { LS } from '#GameUtils/LS';
import { ItemId } from '#rules/ItemId';
import type { GuideRow } from '#rules/Tables';
import { previewSea } from '../../crabs/previewSea';
import { Calm } from '../room/Calm';

/** Where hands point. A target that isn't there gets none. */
export interface GuideTargets {
  sea(): Point;
  upgrade(): Node;
  /** Opens what hides it. None while a formation swims: no bomb falls then. */
  nuclear(): Node | undefined;
  autoFire(): Node;
  item(id: number): Node | undefined;
  /** The god of wealth. */
  wealth(): Node;
  /** A prize waits in the pool of coupons. */
  hasDraw(): boolean;
  /** Opens what tells of it. */
  draw(): Node;
  /** Another hand shows something. */
  isTaught(): boolean;
}

type Target = (targets: GuideTargets) => Node | Point | undefined;

/** By the multiple that the player has reached. */
const byMultiple: Partial<Record<number, Target>> = {
  10: (targets) => targets.upgrade(),
  20: (targets) => targets.nuclear(),
  60: (targets) => targets.autoFire(),
  80: (targets) => targets.nuclear(),
  300: (targets) => targets.item(ItemId.Rage),
  400: (targets) => targets.item(ItemId.Scatter),
};
const showSea = ({ unlockmultiple }: GuideRow) => previewSea(unlockmultiple);
/** The first charge among the pop-ups, and among these windows. */
const firstCharge = 1;
/** What opens in place of a hand, by the row's style. Others only count as seen. */
const windows: Partial<Record<number, (row: GuideRow) => void>> = {
  [firstCharge]: () => mayPopUp(firstCharge) && gameJump({ GoType: 4, GoTarget: 40001 }),
  2: () => Mgr.showWin2('Win2SevenDayReward'),
  5: () => Mgr.showWin1('Win1BindTel'),
  8: showSea,
  10: showSea,
  12: showSea,
};
/** At the first multiple, players who have fewer stones than the next one takes are greeted. */
const [first, firstNeeds] = [10, 10];
/** The nuclear bomb is shown before the next multiple comes by itself. */
const bombStep = 20;

/** The first charge completes the newbies' tasks: the server has still to tell them. */
const awaitsTasks = () => now()?.windowstyle === firstCharge && GameSceneData.isRoom('by') && !NewHandData.getNewHandTaskInfo();
const isNew = ({ voiceid, id }: GuideRow) => NewHandData.readLocalReocde(voiceid, id) === 0;
const now = () => FuncCfg.getNewHandCfg(PlayerRecord.Cannon());
/** Its window is still to be shown. */
const hasWindow = (row: GuideRow | null) => row !== null && row.windowstyle > 0 && isNew(row);

const hand = 'Win4/Win4NewHand';

/** Shown once to those whose god of wealth can be woken. */
const wealthGuide = { id: 1, unlockmultiple: 100, operation: 'game_1591', voiceid: '' } as GuideRow;
/** Shown once, with the first prize that waits in the pool of coupons. */
const drawGuide = { id: 0, unlockmultiple: 10, operation: 'tip_542', voiceid: 'free_draw' } as GuideRow;
/** Seconds that it takes to read that. */
const reading = 4;

interface Step {
  guide: Guide;
  where: Target;
}

/** A hand that shows newcomers what is new with each of their multiples. Each step comes once, and never over a window or a shot. */
export class HandGuide {
  /** Somebody wants it shown as soon as nothing is in the way. */
  private asked: Step | null = null;
  private readonly calm = new Calm();
  private begunAt = 0;
  private hasFired = false;
  /** The state in which there was nothing to show. */
  private known = 0;
  private knowsDraw = false;

  constructor(private readonly targets: GuideTargets) {}

  show(guide: Guide, where: Target): void {
    this.asked = { guide, where };
  }

  /** To be called now and then. */
  look(): void {
    if (!this.calm.look(this.targets.upgrade().active && !this.targets.isTaught())) return;
    const step = this.asked ?? this.due() ?? this.dueDraw();
    if (!step) return;
    // A window that has to be loaded first keeps the player from playing.
    if (assets.get('prefab', hand)) this.begin(step);
    else {
      this.asked = step;
      assets.load('prefab', hand, () => {});
    }
  }

  /** What was found to be known isn't looked up again: the device's storage is slow. */
  private due(): Step | null {
    const reached = 2 * PlayerRecord.Cannon() + Number(BagData.getItemCnt(ItemId.Stone) >= firstNeeds);
    if (reached === this.known) return null;
    const step = due(this.hasFired, this.calm) ?? dueWealth();
    if (!step && !hasWindow(now())) this.known = reached;
    return step;
  }

  private dueDraw(): Step | null {
    if (this.knowsDraw || !this.targets.hasDraw()) return null;
    this.knowsDraw = true;
    return isNew(drawGuide) ? { guide: drawGuide, where: ({ draw }) => draw() } : null;
  }

  private begin({ guide, where }: Step): void {
    this.asked = null;
    // It may have been asked for again while it was shown.
    if (guide !== 'guide_welcome' && !isNew(guide)) return;
    const at = where(this.targets);
    if (!at) return;
    this.begunAt = clock.now();
    NewHandData.setNewHandState(true);
    const target = () => (at instanceof Node ? at.worldPosition : this.targets.sea());
    Mgr.showWin4('Win4NewHand', (_window, script) => script.init(target, guide));
  }

  /** Who fires needs no greeting any more, and has seen the god of wealth after a moment. */
  onShot(): void {
    this.hasFired = true;
    if (!NewHandData.getNewHandState()) return;
    const guide = NewHandData.getNewHandConfig();
    const isRead = clock.now() - this.begunAt > reading * 1000;
    if (guide === 'guide_welcome' || (guide === wealthGuide && isRead)) Mgr.closeWin4();
  }
}

/** The step of the player's multiple, if it is still to be shown. */
function due(hasFired: boolean, calm: Calm): Step | null {
  const row = now();
  if (!row) return null;
  if (row.unlockmultiple === first && BagData.getItemCnt(ItemId.Stone) < firstNeeds) {
    const isDue = !hasFired && NewHandData.readLocalReocde('guide_welcome', 0) === 0;
    return isDue ? { guide: 'guide_welcome', where: ({ sea }) => sea() } : null;
  }
  if (!isNew(row) || awaitsTasks()) return null;
  const where = byMultiple[row.unlockmultiple];
  if (row.windowstyle > 0) openOnce(row, calm);
  else if (row.needguide > 0 && where) return { guide: row, where };
  return null;
}

function dueWealth(): Step | null {
  const needed = CaiShenData.getActiviteLv();
  const canWake = needed > 0 && PlayerRecord.Cannon() >= needed && CaiShenData.getStatus() !== 1;
  const key = `${PlayerRecord.UserID()}CsxtActive`;
  if (!canWake || !GameSceneData.isRoom('by', 2) || LS.get(key) === 'TRUE') return null;
  LS.set(key, 'TRUE');
  return { guide: wealthGuide, where: ({ wealth }) => wealth() };
}

/** The next multiple must not come by itself: there is something to see first. */
export function holdsUnlock(): boolean {
  const row = now();
  return hasWindow(row) || (row?.unlockmultiple === bombStep && isNew(row));
}

/** The player goes on to the next multiple: what the hand would still show is known. */
export function endGuide(): void {
  const row = now();
  if (!row?.needguide) return;
  if (NewHandData.getNewHandState()) Mgr.closeWin4();
  else if (isNew(row)) NewHandData.saveToLocal(row.voiceid, row.id);
}

/** Who has gone on playing while it loaded sees it in the next calm moment. */
function openOnce(row: GuideRow, calm: Calm): void {
  // Nobody has asked for it: one that can't be loaded is no news.
  const done = () => NewHandData.saveToLocal(row.voiceid, row.id);
  Mgr.popUp(
    () => windows[row.windowstyle]?.(row),
    done,
    () => calm.lasts,
  );
}
