const turns = new MessageChannel();
const waiting: (() => void)[] = [];
turns.port1.onmessage = () => waiting.shift()?.();

/** Goes on as soon as others had their turn. Timers that set each other wait some milliseconds more each time. */
export function nextTurn(goOn: () => void): void {
  waiting.push(goOn);
  turns.port2.postMessage(null);
}
