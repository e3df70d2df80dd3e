import { challengeLasts, type EmpressPart, empressKinds, empressRooms, parts, sheComes, sheLeaves, toldAsEmpress } from '#rules/empress';
import { isAmong } from '#rules/rooms';
import { empress, kinds } from '../balance/tables';
import type { Fish } from '../fish/Fish';
import type { Scenes } from '../fish/Scenes';
import { RESTS } from '../SeaPlan';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';
import type { Finales } from './Finales';

/** Milliseconds between two steps. */
const STEP = 1000;
/** Seconds for which she shows herself before the hunt begins, until she comes, and until she has left. */
const ENTERS = 8;
const COMES = 6;
const LEAVES = 9;
/** For how many seconds the challenge and she herself need the sea at most, until everybody has seen what was won. */
const STAYS = ENTERS + challengeLasts + COMES + Math.max(...parts.map((part) => kinds.get(empressKinds[part])?.seconds ?? 0)) + RESTS;

interface Challenge {
  ends: number;
  anger: number;
  part: EmpressPart;
  /** Whether the table knows how angry she is now. */
  isTold: boolean;
  /** Set when the hunt is over: whether she comes, and when she comes or is gone. */
  over?: { comes: boolean; at: number };
  /** Herself, once she has come. */
  queen?: readonly Fish[];
}

/**
 * The empress lets players of the third rooms hunt her followers. The angrier that makes her, the greater is the lady who comes in the end.
 */
export class Empress {
  private next = 0;
  private challenge?: Challenge;

  constructor(private readonly table: TableForParts & { readonly finales: Finales; readonly scenes: Scenes }) {
    if (this.isHers) table.seaPlan.empress.comesAt = table.clock.now() + empress.first * 1000;
  }

  /** To be called several times a second. */
  advance(now: number): void {
    if (now < this.next || !this.isHers) return;
    this.next = now + STEP;
    const { challenge, table } = this;
    if (!challenge) {
      const comesAt = table.seaPlan.timeFor('empress', STAYS, now);
      table.seaPlan.empress.comesAt = comesAt;
      if (now >= comesAt && !table.sea.isStill) this.begin(now);
      return;
    }
    const { over, queen } = challenge;
    if (queen) {
      const left = table.sea.all().some((fish) => queen.includes(fish)) || table.finales.fish.some((fish) => queen.includes(fish));
      if (!left) this.conclude(now);
    } else if (over) {
      if (now < over.at) return;
      if (over.comes) this.come(now);
      else this.conclude(now);
    } else if (now >= challenge.ends || challenge.anger >= last(empress.angers)) this.decide(now);
    else if (!challenge.isTold) {
      challenge.isTold = true;
      table.tell('DragonLadyFightInfoResp', this.told(challenge));
    }
  }

  /** Begins her challenge. */
  begin(now: number): void {
    const { table } = this;
    table.seaPlan.empress.isOn = true;
    this.challenge = { ends: now + (ENTERS + challengeLasts) * 1000, anger: 0, part: 1, isTold: true };
    table.scenes.hold(empress.scene);
    this.announce(1);
    table.tell('DragonLadyFightInfoResp', this.told(this.challenge));
  }

  /** Tells a player who sits down during the challenge how it stands. */
  show(seat: Seat): void {
    const { challenge } = this;
    if (challenge && !challenge.over) seat.send('DragonLadyFightInfoResp', this.told(challenge));
  }

  /** To be called for each caught fish. `worth` is in bullets of that price. */
  caught(fish: Fish, worth: number, price: number): void {
    const { challenge } = this;
    const counts = price >= empress.price && empress.followers.includes(fish.swimmer.kind.kind);
    if (challenge && counts) this.anger(challenge.anger + worth);
  }

  /** Sets how angry she is. */
  anger(anger: number): void {
    const { challenge } = this;
    if (!challenge || challenge.over) return;
    challenge.anger = anger;
    challenge.isTold = false;
    const part = parts.find((one) => challenge.anger < (empress.angers[one - 1] ?? 0)) ?? 3;
    if (part === challenge.part) return;
    challenge.part = part;
    this.announce(part);
  }

  private get isHers(): boolean {
    return isAmong(empressRooms, this.table.room);
  }

  private decide(now: number): void {
    const { challenge } = this;
    if (!challenge) return;
    const comes = challenge.anger >= empress.least;
    challenge.over = { comes, at: now + (comes ? COMES : LEAVES) * 1000 };
    this.announce(comes ? sheComes : sheLeaves);
  }

  private come(now: number): void {
    const { challenge, table } = this;
    const kind = challenge && kinds.get(empressKinds[challenge.part]);
    if (!kind) return;
    challenge.queen = table.sea.sendBoss(kind, now);
    table.announce(challenge.queen);
  }

  private conclude(now: number): void {
    this.challenge = undefined;
    Object.assign(this.table.seaPlan.empress, { comesAt: now + empress.every * 1000, isOn: false });
    this.table.scenes.hold();
  }

  private announce(Count: number): void {
    this.table.tell('BossBillBoardResp', { BossType: toldAsEmpress, Count });
  }

  private told({ part, anger, ends }: Challenge) {
    const StageMaxScore = empress.angers.toReversed();
    return { CurStage: part, NowSysScore: Math.round(anger), StageMaxScore, FightCDEndTime: Math.round(ends / 1000) };
  }
}

const last = (values: readonly number[]) => values.at(-1) ?? 0;
