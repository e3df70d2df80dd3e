import { call, delay, repeatForever, sequence } from '#engine/actions/index';
import type { Node } from '#engine/Node';
import { fullNumber } from '#GameUtils/numbers';
import { RollingNumber } from './RollingNumber';

type Done = ((node: Node) => void) | null;

/** A label of any kind. */
interface Text {
  string: string;
}

interface Roll {
  from: number;
  to: number;
  step: number;
  /** Seconds between two steps. */
  every: number;
  write: (value: number) => string;
  /** Whether to show the first number before the first change. */
  fromStart?: boolean;
  done?: Done;
}

// Each of these functions runs as an action of a node. `stopAllActions` of that node ends it, and then `done` isn't called.

/** Counts in whole numbers, with about a hundred steps for each of the seconds. */
export function startUpdateText(
  node: Node,
  label: Text,
  from: number,
  to: number,
  seconds: number,
  done: Done = null,
  separators = true,
): void {
  const step = wholeStep(from, to, seconds);
  // Large steps are often round numbers, which would leave the last digits unchanged. One less makes them change, too.
  roll(node, label, { from, to, step: step > 1000 ? step - 1 : step, every: 0.05, write: writer(separators), done });
}

/** Does the same with a text before the number. */
export function startUpdateTextWithExt(node: Node, label: Text, from: number, to: number, seconds: number, prefix = ''): void {
  const write = (value: number) => prefix + value;
  roll(node, label, { from, to, step: wholeStep(from, to, seconds), every: 0.05, write, fromStart: true });
}

/** Counts in fractions, so that it takes exactly as long as it should. The label shows whole numbers. */
export function startUpdateTextFloot(
  node: Node,
  label: Text,
  from: number,
  to: number,
  seconds: number,
  done: Done = null,
  separators = true,
): void {
  const write = writer(separators);
  const step = (to - from) / (seconds / 0.1) || 1;
  roll(node, label, { from, to, step, every: 0.1, write: (value) => write(Math.floor(value)), done });
}

/** Counts up to a pool's value in steps of 1, always with the same number of digits. Stops all other actions of the node. */
export function startUpdateJiangChi(
  node: Node,
  label: Text,
  from: number,
  to: number,
  _seconds: number,
  digits: number,
  done: Done = null,
): void {
  node.stopAllActions();
  roll(node, label, { from, to, step: 1, every: 0.05, write: (value) => `${value}`.padStart(digits, '0'), done });
}

function roll(node: Node, label: Text, { from, to, step, every, write, fromStart, done }: Roll): void {
  const count = new RollingNumber(from, to, step);
  const action = repeatForever(
    sequence(
      delay(every),
      call(() => {
        const before = count.value;
        const goesOn = count.advance();
        label.string = write(goesOn && fromStart ? before : count.value);
        if (goesOn) return;
        node.stopAction(action);
        done?.(node);
      }),
    ),
  );
  node.runAction(action);
}

function wholeStep(from: number, to: number, seconds: number): number {
  return Math.floor((to - from) / (seconds / 0.01)) || 1;
}

function writer(separators: boolean): (value: number) => string {
  return separators ? fullNumber : String;
}
