import { LS } from '#GameUtils/LS';
import type { GuideRow } from '#rules/Tables';
import { PlayerRecord } from './PlayerRecord';

/** A step of the guide. Its greeting has no row in the table. */
export type Guide = GuideRow | 'guide_welcome';

/** One of the newcomers' tasks. `IsGet` is -1 if the task is over. */
export interface NewHandTask {
  ID: number;
  IsGet: number;
}

/** The player's progress in the newcomers' guide. */
export class NewHandData {
  private static running = false;
  private static config: Guide | null = null;
  private static tasks: readonly NewHandTask[] | null = null;

  /** Whether a step is being shown. */
  static getNewHandState(): boolean {
    return this.running;
  }

  static setNewHandState(running: boolean): void {
    this.running = running;
  }

  /** The step that was shown last. */
  static getNewHandConfig(): Guide | null {
    return this.config;
  }

  static setNewHandConfig(guide: Guide): void {
    this.config = guide;
  }

  /** The newcomers' tasks, or null before the room has sent them. */
  static getNewHandTaskInfo(): readonly NewHandTask[] | null {
    return this.tasks;
  }

  static saveNewHandTaskInfo(tasks: readonly NewHandTask[] | null): void {
    this.tasks = tasks;
  }

  /** How often the player has seen a step on this device. */
  static readLocalReocde(voice: string, step: number): number {
    return Number(LS.get(keyOf(voice, step), '0'));
  }

  /** 1 if the player has used the magic lamp, else 0. */
  static readUseShendeng(): number {
    return Number(LS.get(lampKey(), '0'));
  }

  static saveUseShendeng(): void {
    LS.set(lampKey(), 1);
  }

  /** Remembers that the player has seen a step once more. */
  static saveToLocal(voice: string, step: number): void {
    LS.set(keyOf(voice, step), this.readLocalReocde(voice, step) + 1);
  }
}

const keyOf = (voice: string, step: number) => `${PlayerRecord.UserID()}_NewHand_${voice}_${step}`;
const lampKey = () => `${PlayerRecord.UserID()}_use_shendeng`;
