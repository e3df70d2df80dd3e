import type { TextKey } from '#cache/names';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { shortNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import { rewardStates } from '#rules/states';
import type { Awards } from '../items/awardItems';
import { setSpriteFrame } from '../res/loading';
import type { ItemStrip } from './ItemStrip';
import { RowBase } from './Rows';

/**
 * claim: the reward can be claimed. go: the button leads to the place where the task is done. wait: the player can do nothing now. done:
 * the reward was claimed.
 */
export type ClaimState = 'claim' | 'go' | 'wait' | 'done';

const looks: Readonly<Record<string, ClaimState>> = { claimable: 'claim', claimed: 'done', running: 'go', missed: 'go' };

/** Translates the server's number for a reward's state: one of `rules/states`. */
export function claimState(state = 0, states: Readonly<Record<string, number>> = rewardStates): ClaimState {
  const name = Object.keys(states).find((one) => states[one] === state) ?? '';
  return looks[name] ?? 'wait';
}

/** A task and its reward. */
export interface Claim {
  /** A text key, for lists whose rows have titles. */
  readonly title?: string;
  /** A text key. */
  readonly text: string;
  readonly params?: (string | number)[];
  /** The player's progress. Without `need` there is no bar. */
  readonly have?: number;
  readonly need?: number;
  /** Whether the text names the progress already, so that the bar needn't. */
  readonly isTold?: boolean;
  readonly awards: Awards;
  readonly state: ClaimState;
  /** The text key of the button that leads to the task, if it isn't "Go". */
  readonly lead?: string;
  /** A text or its key that replaces the button in the state `wait`, for example the day on which the task opens. */
  readonly later?: string;
  /** The path of a picture for the task, for lists with pictures. */
  readonly picture?: string;
  /** The points that the task adds in its list, for lists with points, and a text key that says how often it can be done. */
  readonly points?: number;
  readonly often?: TextKey;
}

/** A task with the id by which the server pays its reward. */
export interface ClaimWithId extends Claim {
  readonly id: number;
}

const order: readonly ClaimState[] = ['claim', 'go', 'wait', 'done'];

/** For `sort`: rewards that can be claimed come first, claimed ones last. */
export const byState = (a: Pick<Claim, 'state'>, b: Pick<Claim, 'state'>): number => group(a) - group(b);
const group = ({ state }: Pick<Claim, 'state'>) => (state === 'wait' ? order.indexOf('go') : order.indexOf(state));

/** A row of `Claims`. */
export class ClaimRow extends RowBase<Claim> {
  readonly picture!: Sprite;
  readonly title: Label | null = null;
  readonly words!: Label;
  readonly bar!: ProgressBar;
  readonly progress!: Label;
  readonly awards!: ItemStrip;
  readonly face!: Faces;
  readonly lead!: Label;
  readonly later!: Label;
  readonly points: Label | null = null;
  readonly often: Label | null = null;

  /** The height at which the words stand when there is a bar below them. */
  private overBar: number | null = null;

  show(claim: Claim): void {
    const {
      title = '',
      text,
      params = [],
      have = 0,
      need,
      isTold,
      awards,
      state,
      picture,
      points = 0,
      often,
      lead = 'tip_334',
      later = '',
    } = claim;
    this.picture.node.active = picture !== undefined;
    if (picture) setSpriteFrame(this.picture, picture);
    if (this.title) say(this.title, title);
    say(this.words, text, ...params);
    if (this.points) this.points.string = `+${points}`;
    if (this.often) say(this.often, often ?? '');
    this.bar.node.active = need !== undefined;
    this.overBar ??= this.words.node.y;
    this.words.node.y = need === undefined ? 0 : this.overBar;
    if (need !== undefined) {
      this.bar.progress = need > 0 ? Math.min(1, have / need) : 1;
      this.progress.string = isTold ? '' : `${shortNumber(have)}/${shortNumber(need)}`;
    }
    this.awards.fill(awards, state === 'done');
    this.face.shown = state;
    say(this.lead, lead);
    say(this.later, later);
  }
}
