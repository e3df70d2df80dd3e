import { Mgr } from '#common/Mgr';
import { gameJump } from '#common/navigation/jump';
import type { ShowWindow } from '#common/navigation/windows';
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
import type { Calm } from '../room/Calm';
import type { Turns } from '../room/Turns';

/** The places at which the hand can point. If a place isn't there, the hand doesn't appear. */
export interface GuideTargets {
  sea(): Point;
  /** Whether there is another multiple to unlock. */
  hasUpgrade(): boolean;
  /** Shows the sheet that unlocks the next multiple, and returns it. */
  upgrade(): Node;
  /** Opens the row that hides the bomb's button. Returns undefined while a formation swims, because bombs can't be used then. */
  nuclear(): Node | undefined;
  autoFire(): Node;
  item(id: number): Node | undefined;
  /** Closes the rows that may cover the god of wealth, and returns his button. */
  wealth(): Node;
  /** Whether a prize can be drawn from the pool of coupons. */
  hasDraw(): boolean;
  /** Opens the banner about the pool, and returns it. */
  draw(): Node;
  /** Whether another hand is pointing at something. */
  isTaught(): boolean;
}

type Target = (targets: GuideTargets) => Node | Point | undefined;

/** The place for each multiple that the player can reach. */
const byMultiple: Partial<Record<number, Target>> = {
  10: (targets) => targets.upgrade(),
  20: (targets) => targets.nuclear(),
  60: (targets) => targets.autoFire(),
  80: (targets) => targets.nuclear(),
  300: (targets) => targets.item(ItemId.Rage),
  400: (targets) => targets.item(ItemId.Scatter),
};
const showSea = (show: ShowWindow, { unlockmultiple }: GuideRow) => previewSea(unlockmultiple, show);
/** The number of the first charge, both in the list of pop-ups and in the column `windowstyle`. */
const firstCharge = 1;
/** The windows that open instead of a hand, by the row's `windowstyle`. Other styles open nothing and only count as seen. */
const windows: Partial<Record<number, (show: ShowWindow, row: GuideRow) => void>> = {
  [firstCharge]: (show) => mayPopUp(firstCharge) && gameJump({ GoType: 4, GoTarget: 40001 }, show),
  2: (show) => show('Win2SevenDayReward'),
  5: (show) => show('Win1BindTel'),
  8: showSea,
  10: showSea,
  12: showSea,
};
/** At the first multiple, players are greeted if they have fewer stones than the next multiple needs. */
const [first, firstNeeds] = [10, 10];
/** At this multiple the hand shows the nuclear bomb. Until then the next multiple isn't unlocked automatically. */
const bombStep = 20;

/**
 * Whether the window of the first charge must wait, because the server hasn't sent the newcomers' tasks yet, which the first charge
 * completes.
 */
const awaitsTasks = () => guideRow()?.windowstyle === firstCharge && GameSceneData.isRoom('by') && !NewHandData.getNewHandTaskInfo();
const isNew = ({ voiceid, id }: GuideRow) => NewHandData.readLocalReocde(voiceid, id) === 0;
/** The row that says what the player's highest multiple brings. */
const guideRow = () => FuncCfg.getNewHandCfg(PlayerRecord.Cannon());
/** Whether a row's window must still be shown. */
const hasWindow = (row: GuideRow | null) => row !== null && row.windowstyle > 0 && isNew(row);

const hand = 'Win4/Win4NewHand';

/** Shown once to players who can wake their god of wealth. */
const wealthGuide = { id: 1, unlockmultiple: 100, operation: 'game_1591', voiceid: '' } as GuideRow;
/** Shown once, when the first prize can be drawn from the pool of coupons. */
const drawGuide = { id: 0, unlockmultiple: 10, operation: 'tip_542', voiceid: 'free_draw' } as GuideRow;
/** Seconds that players need to read the text about the god of wealth. */
const reading = 4;

interface Step {
  guide: Guide;
  where: Target;
}

/** A hand that shows new players what each multiple brings. Each step appears once, and never over a window or while the player fires. */
export class HandGuide {
  /** The step that another part wants to show as soon as nothing is in the way. */
  private asked: Step | null = null;
  private readonly calm: Calm;
  private begunAt = 0;
  private hasFired = false;
  /** The player's state when there was last nothing to show, as computed in `due`. */
  private known = 0;
  private knowsDraw = false;

  constructor(
    private readonly targets: GuideTargets,
    turns: Turns,
  ) {
    this.calm = turns.calm(() => targets.hasUpgrade() && !targets.isTaught());
  }

  show(guide: Guide, where: Target): void {
    this.asked = { guide, where };
  }

  /** Shows the next step if there is one and the moment is calm. Must be called once a second. */
  look(): void {
    if (!this.calm.lasts) return;
    const step = this.asked ?? this.due() ?? this.dueDraw();
    if (!step) return;
    // The window would cover the sea while it loads, so it is loaded first and shown with a later call.
    if (assets.get('prefab', hand)) this.begin(step);
    else {
      this.asked = step;
      assets.load('prefab', hand, () => {});
    }
  }

  /**
   * Returns the step that must be shown now. Nothing is looked up again until the player's state changes, because the device's storage is
   * slow.
   */
  private due(): Step | null {
    const reached = 2 * PlayerRecord.Cannon() + Number(BagData.getItemCnt(ItemId.Stone) >= firstNeeds);
    if (reached === this.known) return null;
    const step = dueForMultiple(this.hasFired, this.calm) ?? dueWealth();
    if (!step && !hasWindow(guideRow())) this.known = reached;
    return step;
  }

  private dueDraw(): Step | null {
    if (this.knowsDraw || !this.targets.hasDraw()) return null;
    this.knowsDraw = true;
    return isNew(drawGuide) ? { guide: drawGuide, where: ({ draw }) => draw() } : null;
  }

  private begin({ guide, where }: Step): void {
    this.asked = null;
    // If the step was requested again while it was shown, it is known by now.
    if (guide !== 'guide_welcome' && !isNew(guide)) return;
    const at = where(this.targets);
    if (!at) return;
    this.begunAt = clock.now();
    NewHandData.setNewHandState(true);
    const target = () => (at instanceof Node ? at.worldPosition : this.targets.sea());
    Mgr.showWin4('Win4NewHand', (_window, script) => script.init(target, guide));
  }

  /** Closes the greeting when the player fires, and the text about the god of wealth if there was enough time to read it. */
  onShot(): void {
    this.hasFired = true;
    if (!NewHandData.getNewHandState()) return;
    const guide = NewHandData.getNewHandConfig();
    const isRead = clock.now() - this.begunAt > reading * 1000;
    if (guide === 'guide_welcome' || (guide === wealthGuide && isRead)) Mgr.closeWin4();
  }
}

/** Returns the hand's step for the player's multiple, if it hasn't been shown yet. If the multiple has a window instead, opens that. */
function dueForMultiple(hasFired: boolean, calm: Calm): Step | null {
  const row = guideRow();
  if (!row) return null;
  if (row.unlockmultiple === first && BagData.getItemCnt(ItemId.Stone) < firstNeeds) {
    const isDue = !hasFired && NewHandData.readLocalReocde('guide_welcome', 0) === 0;
    return isDue ? { guide: 'guide_welcome', where: ({ sea }) => sea() } : null;
  }
  if (!isNew(row) || awaitsTasks()) return null;
  const where = byMultiple[row.unlockmultiple];
  if (row.windowstyle > 0) {
    // Players who have just come are about to fire, and the window would catch their first shots.
    if (hasFired) openOnce(row, calm);
  } else if (row.needguide > 0 && where) return { guide: row, where };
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

/** Whether the next multiple must not be unlocked automatically yet, because the player has to see something first. */
export function holdsUnlock(): boolean {
  const row = guideRow();
  return hasWindow(row) || (row?.unlockmultiple === bombStep && isNew(row));
}

/** Called when the player unlocks the next multiple. Closes the hand, or marks its step as seen. */
export function endGuide(): void {
  const row = guideRow();
  if (!row?.needguide) return;
  if (NewHandData.getNewHandState()) Mgr.closeWin4();
  else if (isNew(row)) NewHandData.saveToLocal(row.voiceid, row.id);
}

/** Opens a row's window. If the player has begun to do something else while it was loading, it opens in the next calm moment. */
function openOnce(row: GuideRow, calm: Calm): void {
  // Also counts as seen if the window can't be loaded: the player didn't ask for it, so no error is shown.
  const done = () => NewHandData.saveToLocal(row.voiceid, row.id);
  Mgr.popUp((show) => windows[row.windowstyle]?.(show, row), { done, isWelcome: () => calm.lasts });
}
