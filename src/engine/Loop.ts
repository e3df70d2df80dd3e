import { ActionRunner } from './actions/ActionRunner';
import type { Component } from './Component';
import { guarded, reportOnce } from './report';
import { Timers } from './time/Timers';

/**
 * Runs the game step by step. Each step has this order: `start` of new components, updates, actions, timers, `start` of components
 * that have appeared meanwhile, late updates, and finally the listeners of `afterStep` (collisions, drawing).
 */
export class Loop {
  readonly timers = new Timers();
  readonly actions = new ActionRunner();
  /** Steps since the start. */
  frame = 0;
  /** Seconds of play since the start, for movements that go on across scenes. */
  time = 0;
  /** While paused there are no updates, timers or actions, and the picture stands still. */
  paused = false;

  private starting: Component[] = [];
  private readonly updating = new Round((component, dt) => component.update?.(dt));
  private readonly lateUpdating = new Round((component, dt) => component.lateUpdate?.(dt));
  private readonly after: { run: (dt: number) => void; whilePaused: boolean }[] = [];

  step(dt: number): void {
    if (!this.paused) {
      this.frame++;
      this.time += dt;
      this.runStarts();
      this.updating.run(dt);
      this.actions.step(dt);
      this.timers.step(dt);
      this.runStarts();
      this.lateUpdating.run(dt);
    }
    for (const listener of this.after) {
      if (this.paused && !listener.whilePaused) continue;
      try {
        listener.run(dt);
      } catch (error) {
        reportOnce(listener, error, 'step');
      }
    }
  }

  /** Runs at the end of every step, for parts of the engine such as collisions and drawing. */
  afterStep(run: (dt: number) => void, whilePaused = false): void {
    this.after.push({ run, whilePaused });
  }

  /** A component has been enabled. */
  enter(component: Component): void {
    if (!component.life.started) this.starting.push(component);
    if (component.update) this.updating.add(component);
    if (component.lateUpdate) this.lateUpdating.add(component);
  }

  leave(component: Component): void {
    if (component.update) this.updating.remove(component);
    if (component.lateUpdate) this.lateUpdating.remove(component);
  }

  private runStarts(): void {
    // A `start` may show further components, which then start in the same step.
    for (let i = 0; i < this.starting.length; i++) {
      const component = this.starting[i] as Component;
      if (!component.awake || component.life.started) continue;
      component.life.started = true;
      guarded('start', () => component.start());
    }
    this.starting = [];
  }
}

/**
 * Calls a method of many components in every step, in the order in which they were added. Components may be added and removed meanwhile.
 */
class Round {
  private readonly members: (Component | null)[] = [];
  private hasGaps = false;

  constructor(private readonly act: (component: Component, dt: number) => void) {}

  /** Adds a component. It is called from the next step on. */
  add(component: Component): void {
    this.members.push(component);
  }

  remove(component: Component): void {
    const place = this.members.indexOf(component);
    if (place < 0) return;
    this.members[place] = null;
    this.hasGaps = true;
  }

  run(dt: number): void {
    const { members } = this;
    if (this.hasGaps) this.close();
    const count = members.length;
    for (let i = 0; i < count; i++) {
      const component = members[i];
      if (!component) continue;
      // If one component throws, the others are still called.
      try {
        this.act(component, dt);
      } catch (error) {
        reportOnce(component, error, 'step');
      }
    }
  }

  private close(): void {
    let kept = 0;
    for (const member of this.members) if (member) this.members[kept++] = member;
    this.members.length = kept;
    this.hasGaps = false;
  }
}

export const loop = new Loop();
