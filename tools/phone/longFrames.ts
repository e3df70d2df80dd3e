/** One record of a trace that the browser has written. Times are in microseconds. */
interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  dur?: number;
  /** The processor time of the thread. Unlike `dur`, it doesn't grow when other programs keep the processor busy. */
  tdur?: number;
  id?: string;
  args: { data?: { cpuProfile?: { nodes?: CallNode[]; samples?: number[] }; timeDeltas?: number[]; startTime?: number } };
}

interface CallNode {
  id: number;
  parent?: number;
  callFrame: { functionName: string };
}

/** A time in which the page's main thread worked without a pause, during a frame or between two frames. */
interface Stretch {
  from: number;
  to: number;
  /** The processor time, in milliseconds. */
  time: number;
}

export interface LongFrame extends Stretch {
  /** The milliseconds that functions took. Each key names a function and its caller. */
  causes: Map<string, number>;
}

/** What the browser must record. Recording the causes takes time itself. */
export const traced = ['-*', 'devtools.timeline', 'disabled-by-default-devtools.timeline'];
export const tracedCauses = [...traced, 'disabled-by-default-v8.cpu_profiler', 'disabled-by-default-v8.cpu_profiler.hires'];

/** If at least so many microseconds lie between two tasks, the second one didn't have to wait. */
const pause = 500;
/** After so many milliseconds the next frame is due. The browser runs it before all waiting tasks. */
const patience = 1000 / 60;
/** The first microseconds of a trace don't count, because the browser is still preparing it. */
const warmUp = 1_000_000;

/** Returns the number of frames in a trace, and those that took longer than `limit` milliseconds. */
export function longFrames(trace: string, limit: number, slower: number): { count: number; long: LongFrame[] } {
  const events: TraceEvent[] = JSON.parse(trace).traceEvents;
  const frames = events.filter(({ name }) => name === 'FireAnimationFrame').sort((a, b) => a.ts - b.ts);
  const own = events.filter(({ pid, tid }) => pid === frames[0]?.pid && tid === frames[0].tid);
  const stretches: Stretch[] = [];
  let frame = 0;
  for (const { ts, dur = 0, tdur = 0 } of own.filter(({ name }) => name === 'RunTask').sort((a, b) => a.ts - b.ts)) {
    const end = ts + dur;
    const hasFrame = (frames[frame]?.ts ?? Number.POSITIVE_INFINITY) < end;
    while ((frames[frame]?.ts ?? Number.POSITIVE_INFINITY) < end) frame++;
    const last = stretches.at(-1);
    if (!last || hasFrame || last.time > patience || ts - last.to > pause)
      stretches.push({ from: ts, to: end, time: (tdur * slower) / 1000 });
    else Object.assign(last, { to: end, time: last.time + (tdur * slower) / 1000 });
  }
  const causesOf = profile(events, own);
  const begin = (frames[0]?.ts ?? 0) + warmUp;
  const long = stretches.filter(({ from, time }) => from > begin && time > limit).map((one) => ({ ...one, causes: causesOf(one) }));
  return { count: frames.length, long };
}

/** Returns a function that tells which functions took the time of a stretch. */
function profile(events: readonly TraceEvent[], own: readonly TraceEvent[]): (stretch: Stretch) => Map<string, number> {
  const begin = own.find(({ name }) => name === 'Profile');
  const nodes = new Map<number, CallNode>();
  const samples: { at: number; node: number }[] = [];
  let at = begin?.args.data?.startTime ?? 0;
  for (const { name, pid, id, args } of events) {
    if (name !== 'ProfileChunk' || pid !== begin?.pid || id !== begin.id) continue;
    for (const node of args.data?.cpuProfile?.nodes ?? []) nodes.set(node.id, node);
    for (const [i, node] of (args.data?.cpuProfile?.samples ?? []).entries()) {
      at += args.data?.timeDeltas?.[i] ?? 0;
      samples.push({ at, node });
    }
  }
  /** The names of a function and its callers. Functions without a name are left out. */
  const namesOf = (id: number | undefined): string[] => {
    const node = nodes.get(id ?? 0);
    return node ? [node.callFrame.functionName, ...namesOf(node.parent)].filter((name) => name && name !== '(root)') : [];
  };
  return ({ from, to, time }) => {
    const inside = samples.filter((sample) => sample.at >= from && sample.at < to);
    const taken = inside.map(({ node }) => namesOf(node).slice(0, 2).join(' ‹ ')).filter((name) => name !== '(idle)');
    const causes = new Map<string, number>();
    for (const cause of taken) causes.set(cause, (causes.get(cause) ?? 0) + time / taken.length);
    return causes;
  };
}
