import { Ui } from '#GameUtils/ports/Ui';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import { artifactBonus, type Raised } from '#rules/artifacts';
import type { Tables } from '#rules/Tables';
import { BagData } from './BagData';
import { ConfigTables } from './ConfigTables';

type Level = Tables['CfgSq'][number];

const kinds = [1, 2, 3] as const;
/** The two messages of the pop-up: the artifact has been activated, or has reached a new level. */
const [woken, grown] = [1, 2];

/** The levels of the player's artifacts, by their kinds from 1 on. */
export class ArtifactData {
  private static levels: number[] = [];

  static init(): void {
    observe(this, 'ArtifactResp', ({ IDS }) => this.setLevels(IDS));
    observe(this, 'ArtifactActivateReq', (reply) => this.grow(reply, woken));
    observe(this, 'ArtifactLevelUpReq', (reply) => this.grow(reply, grown));
  }

  /** Sets the levels of all kinds, as the server sends them. */
  static setLevels(levels: readonly number[]): void {
    this.levels = [...levels];
    this.refreshRedPoint();
  }

  /** The level of an artifact, or 0 if the player doesn't have it. */
  static getSqLevel(kind: number): number {
    return this.levels[kind - 1] ?? 0;
  }

  /** The part by which the player's artifacts raise a sum, for example 0.1. */
  static getBonus(what: Raised): number {
    return artifactBonus(ConfigTables.find('CfgSq'), this.levels, what);
  }

  static getSqCnt(): number {
    return kinds.length;
  }

  static getNowInfo(kind: number): Level | undefined {
    return levelsOf(kind).find(({ Level }) => Level === this.getSqLevel(kind));
  }

  static getNextLevelInfo(kind: number): Level | undefined {
    return levelsOf(kind).find(({ Level }) => Level === this.getSqLevel(kind) + 1);
  }

  static isMax(kind: number): boolean {
    return levelsOf(kind).at(-1)?.Level === this.getSqLevel(kind);
  }

  /** The first level of each kind. */
  static getAllConfig(): Level[] {
    return kinds.flatMap((kind) => levelsOf(kind)[0] ?? []);
  }

  /** Whether the player has enough material for the next level. */
  static isWarnShow(kind: number): boolean {
    const [material = 0, count = 0] = this.getNextLevelInfo(kind)?.Cost ?? [];
    return count > 0 && BagData.getItemCnt(material) >= count;
  }

  private static grow({ ID = 0, LeftMat }: ResponseOf<'ArtifactLevelUpReq'>, how: number): void {
    this.levels[ID - 1] = this.getSqLevel(ID) + 1;
    const [left] = LeftMat?.Info ?? [];
    if (left?.ID) BagData.setItemCnt(left.ID, left.Counts ?? 0);
    this.refreshRedPoint();
    Ui.open('Win3ArtifactActive', 'updateView', ID, how);
  }

  private static refreshRedPoint(): void {
    Ui.redPoint(
      'ArtifactBtn',
      kinds.some((kind) => this.isWarnShow(kind)),
    );
  }
}

const levelsOf = (kind: number) => ConfigTables.find('CfgSq').filter(({ Type }) => Type === kind);
