/*
 * Drives a real `UpperEdge` through requests, sea changes and notifications, and checks after each
 * step which stub panels were last told to hang. Before each test, a new canvas gets the edge and
 * five panels on child nodes, so the static `ask` and `giveBack` find that edge by walking up the
 * parents. `girl` has already asked by then, so each sequence starts with the room's banner on
 * show.
 */
import { beforeEach, expect, test } from 'vitest';
import { Component } from '#engine/Component';
import { loop } from '#engine/Loop';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { type EventName, NotifyKey } from '#GameUtils/NotifyKey';
import { type Hanging, type Rank, UpperEdge } from './UpperEdge';

/**
 * Only remembers the latest `hang` call. No movement has to finish before a test can look at the
 * result.
 */
class Panel extends Component implements Hanging {
  rank: Rank = 'banner';
  bringsSea = false;
  foot = 1;
  isShown = false;

  hang(isShown: boolean): void {
    this.isShown = isShown;
  }
}

let edge: UpperEdge;
const names = ['girl', 'pig', 'contest', 'tiger', 'skeleton'] as const;
const panels = {} as Record<(typeof names)[number], Panel>;
/**
 * Lists the panels in the order of `names`, not in the order in which they asked. It gives an
 * empty string if none hangs.
 */
const shown = () => names.filter((name) => panels[name].isShown).join();

beforeEach(() => {
  const canvas = new Node();
  edge = canvas.addComponent(UpperEdge);
  for (const name of names) {
    const node = new Node(name);
    canvas.addChild(node);
    panels[name] = node.addComponent(Panel);
  }
  panels.pig.rank = 'guest';
  panels.contest.rank = 'contest';
  // Two panels share the highest rank, so the order of asking must decide between them. Only one
  // of them brings a sea, which lets `changes` remove it and keep the other.
  panels.tiger.rank = panels.skeleton.rank = 'boss';
  panels.skeleton.bringsSea = true;
  stage.show('test', canvas);
  UpperEdge.ask(panels.girl);
});

/**
 * Returns a step instead of running it: the tables are built before `beforeEach` has filled
 * `panels`, so the panel may be looked up only when the step runs.
 */
const comes = (name: (typeof names)[number]) => () => UpperEdge.ask(panels[name]);
const ends = (name: (typeof names)[number]) => () => UpperEdge.giveBack(panels[name]);
const post = (name: EventName) => () => LNotificationCenter.postNotification(name);

// Each step stands beside the panels expected after it. When a notification has taken the edge, a
// contest must wait, but a boss still gets in. When that boss ends, the edge posts
// `ON_SHOW_NORMAR_TOP`, hears it itself and drops the claim, so the waiting contest appears.
test.each<[string, [step: () => void, shown: string][]]>([
  [
    'a contest leaves for a boss and comes back afterwards',
    [
      [comes('contest'), 'contest'],
      [comes('tiger'), 'tiger'],
      [ends('tiger'), 'contest'],
      [ends('contest'), 'girl'],
    ],
  ],
  [
    'a guest waits until the contest has ended',
    [
      [comes('pig'), 'pig'],
      [comes('contest'), 'contest'],
      [ends('contest'), 'pig'],
      [() => edge.changes(1), 'pig'],
      [comes('tiger'), 'tiger'],
    ],
  ],
  [
    'the latest boss gets the place',
    [
      [comes('tiger'), 'tiger'],
      [comes('skeleton'), 'skeleton'],
      [comes('tiger'), 'skeleton'],
      [ends('skeleton'), 'tiger'],
    ],
  ],
  [
    'a panel that waits can leave',
    [
      [comes('tiger'), 'tiger'],
      [comes('contest'), 'tiger'],
      [ends('contest'), 'tiger'],
      [ends('tiger'), 'girl'],
    ],
  ],
  [
    'if a panel is destroyed, the next one gets its place',
    [
      [comes('tiger'), 'tiger'],
      [
        () => {
          panels.tiger.node.destroy();
          // The edge notices a destroyed panel only in its `update`, so a frame must pass. It
          // doesn't call `hang(false)` on an invalid panel, so the stub of `tiger` still counts as
          // shown beside `girl`.
          loop.step(0.1);
        },
        'girl,tiger',
      ],
    ],
  ],
  [
    'a boss with a sea of its own leaves with that sea, others stay',
    [
      [comes('tiger'), 'tiger'],
      [() => edge.changes(1), 'tiger'],
      [comes('skeleton'), 'skeleton'],
      [() => edge.changes(0), 'tiger'],
    ],
  ],
  [
    "the room's banner isn't shown in another sea",
    [
      [() => edge.changes(1), ''],
      [() => edge.changes(0), 'girl'],
    ],
  ],
  [
    'a new scene removes the panels of earlier fights',
    [
      [comes('contest'), 'contest'],
      [comes('tiger'), 'tiger'],
      [() => edge.begins(), 'girl'],
    ],
  ],
  [
    'a notification can take the edge without a panel',
    [
      [post(NotifyKey.ON_Hide_NORMAR_TOP), ''],
      [comes('contest'), ''],
      [comes('tiger'), 'tiger'],
      [ends('tiger'), 'contest'],
    ],
  ],
  [
    'a notification can give the edge back',
    [
      [post(NotifyKey.ON_Hide_NORMAR_TOP), ''],
      [post(NotifyKey.ON_SHOW_NORMAR_TOP), 'girl'],
    ],
  ],
])('%s', (_, steps) => {
  for (const [step, expected] of steps) {
    step();
    expect(shown()).toBe(expected);
  }
});

test('notifications tell the other things at the edge when a boss has taken it and when it is free', () => {
  const heard: unknown[] = [];
  LNotificationCenter.addObserver(heard, NotifyKey.ON_Hide_NORMAR_TOP, () => heard.push(false));
  LNotificationCenter.addObserver(heard, NotifyKey.ON_SHOW_NORMAR_TOP, () => heard.push(true));
  LNotificationCenter.addObserver(heard, NotifyKey.set_yuquanfudai_show, (isFree: boolean) => heard.push(`bag ${isFree}`));
  // Only a change between boss and no boss is announced. `contest` replaces a banner, `skeleton`
  // replaces another boss, and `tiger` ends while it is waiting, so these three steps post
  // nothing.
  for (const step of [comes('contest'), comes('tiger'), comes('skeleton'), ends('tiger'), ends('skeleton')]) step();
  expect(heard).toEqual([false, 'bag false', true, 'bag true']);
});
