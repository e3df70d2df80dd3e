import { ActionRunner } from './actions/ActionRunner';
import type { Component } from './Component';
import { guarded, reportOnce } from './report';
import { Timers } from './time/Timers';

/**
 * What happens in one step of the game, in this order: starts, updates, actions, timers, starts of what these have
 * shown, late updates, then the listeners (collisions, drawing).
 */
export class Loop {
  readonly timers = new Timers();
  readonly actions = new ActionRunner();
  /** Steps since the start. */
  frame = 0;
  /** Seconds played since the start, for what goes on across scenes. */
  time = 0;
  /** Paused: no updates, timers or actions; the picture stays. */
  paused = false;

  private starting: Component[] = [];
  private updating: Component[] = [];
  private lateUpdating: Component[] = [];
  private readonly after: { run: (dt: number) => void; whilePaused: boolean }[] = [];

  step(dt: number): void {
    if (!this.paused) {
      this.frame++;
      this.time += dt;
      this.runStarts();
      stepAll(this.updating, update, dt);
      this.actions.step(dt);
      this.timers.step(dt);
      this.runStarts();
      stepAll(this.lateUpdating, lateUpdate, dt);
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

  /** A component has been enabled. The lists are replaced, never changed, so that a running step keeps its own. */
  enter(component: Component): void {
    if (!component.life.started) this.starting.push(component);
    if (component.update) this.updating = [...this.updating, component];
    if (component.lateUpdate) this.lateUpdating = [...this.lateUpdating, component];
  }

  leave(component: Component): void {
    if (component.update) this.updating = this.updating.filter((other) => other !== component);
    if (component.lateUpdate) this.lateUpdating = this.lateUpdating.filter((other) => other !== component);
  }

  private runStarts(): void {
    // A start may show further components; theirs run in the same step.
    for (let i = 0; i < this.starting.length; i++) {
      const component = this.starting[i] as Component;
      if (!component.awake || component.life.started) continue;
      component.life.started = true;
      guarded('start', () => component.start());
    }
    this.starting = [];
  }
}

/** An error ends only the step of the component that made it. */
function stepAll(components: readonly Component[], step: (component: Component, dt: number) => void, dt: number): void {
  let i = 0;
  while (i < components.length) {
    try {
      for (; i < components.length; i++) if (components[i]?.awake) step(components[i] as Component, dt);
    } catch (error) {
      reportOnce(components[i++] as Component, error, step.name);
    }
  }
}

const update = (component: Component, dt: number) => component.update?.(dt);
const lateUpdate = (component: Component, dt: number) => component.lateUpdate?.(dt);

export const loop = new Loop();
