const turns = new MessageChannel();
const waiting: (() => void)[] = [];
turns.port1.onmessage = () => waiting.shift()?.();

/**
 * Calls `goOn` as soon as other waiting events were handled. `setTimeout` would be slower: browsers add some milliseconds when timers start
 * each other.
 */
export function nextTurn(goOn: () => void): void {
  waiting.push(goOn);
  turns.port2.postMessage(null);
}
