/** One record of a browser's trace; times are in microseconds. */
interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  dur?: number;
  /** Of the thread's own time: what others did on the machine meanwhile doesn't count. */
  tdur?: number;
  id?: string;
  args: { data?: { cpuProfile?: { nodes?: CallNode[]; samples?: number[] }; timeDeltas?: number[]; startTime?: number } };
}

interface CallNode {
  id: number;
  parent?: number;
  callFrame: { functionName: string };
}

/** Work of the page's main thread without a pause, from a frame on or between two. */
interface Stretch {
  from: number;
  to: number;
  /** Milliseconds. */
  time: number;
}

export interface LongFrame extends Stretch {
  /** Milliseconds by the function that took them and the one that called it. */
  causes: Map<string, number>;
}

/** What a trace must hold for this. The causes cost time themselves. */
export const traced = ['-*', 'devtools.timeline', 'disabled-by-default-devtools.timeline'];
export const tracedCauses = [...traced, 'disabled-by-default-v8.cpu_profiler', 'disabled-by-default-v8.cpu_profiler.hires'];

/** Microseconds between two tasks of which the second didn't have to wait. */
const pause = 500;
/** Milliseconds after which the next frame is due: it comes before all tasks that wait. */
const patience = 1000 / 60;
/** Microseconds in which the browser gets ready for the trace. */
const warmUp = 1_000_000;

/** How many frames a trace has, and those that took longer than so many milliseconds. */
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

/** Tells what a stretch of time was spent on. */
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
  /** Names from the inside out; some functions have none. */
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
