/*
 * Gathers the handlers of all features into one map per kind, and passes events such as logins and
 * passing seconds on to each feature. `load` imports the features; the constructor then builds the
 * maps once, and fails if two features claim the same key. Events don't use the maps: they go
 * through `tell`, in the order of the given record.
 */
import { readdir } from 'node:fs/promises';
import type { MessageName } from '#proto/messages';
import { roomTwins } from '#proto/twins';
import type { DirectorCommand, Feature } from './Feature';
import type { Line } from './Line';
import type { Player } from './Player';
import type { World } from './World';
import type { WebHandler } from './web/WebRequest';

type Handler<Who> = (who: Who, request: object) => unknown;

/** All features together: it knows which of them answers a message, and tells them when players come and go. */
export class Features {
  readonly messages: ReadonlyMap<MessageName, Handler<Player>>;
  readonly lineMessages: ReadonlyMap<MessageName, Handler<Line>>;
  readonly web: ReadonlyMap<string, WebHandler>;
  readonly director: ReadonlyMap<string, DirectorCommand>;

  constructor(private readonly features: Readonly<Record<string, Feature>>) {
    // Twins are only added here, for players who are logged in. The other maps stay as they were
    // gathered.
    this.messages = withTwins(this.gather('messages'));
    this.lineMessages = this.gather('lineMessages');
    this.web = this.gather('web');
    this.director = this.gather('director');
  }

  /** Imports all files of `features/`, and returns their default exports by path. */
  static async load(): Promise<Record<string, Feature>> {
    const folder = new URL('./features/', import.meta.url);
    // Windows separates folders with backslashes, but the names serve as parts of URLs and should
    // sort alike everywhere. The pattern leaves out names with a second dot, such as
    // `chat.test.ts`.
    const files = (await readdir(folder, { recursive: true }))
      .map((file) => file.replaceAll('\\', '/'))
      .filter((file) => /^[\w/]+\.ts$/.test(file))
      .sort();
    const features: Record<string, Feature> = {};
    // One after the other, because features are told what happens in the order in which they were loaded.
    for (const file of files) {
      const { default: feature } = await import(new URL(file, folder).href);
      // A file without a default export is imported, but doesn't count as a feature.
      if (feature) features[file] = feature;
    }
    return features;
  }

  connected(line: Line): void {
    this.tell(line.world, (feature) => feature.connected?.(line));
  }

  entered(player: Player): void {
    this.tell(player.world, (feature) => feature.entered?.(player));
  }

  cameToday(player: Player): void {
    this.tell(player.world, (feature) => feature.cameToday?.(player));
  }

  welcomed(player: Player): void {
    this.tell(player.world, (feature) => feature.welcomed?.(player));
  }

  left(player: Player): void {
    this.tell(player.world, (feature) => feature.left?.(player));
  }

  everySecond(world: World): void {
    this.tell(world, (feature) => feature.everySecond?.(world));
  }

  stopped(world: World): void {
    this.tell(world, (feature) => feature.stopped?.(world));
  }

  /** If a feature fails, the others are still told. */
  private tell(world: World, hook: (feature: Feature) => void): void {
    for (const [name, feature] of Object.entries(this.features)) {
      // Inside the loop, so that a fault ends only this feature's turn.
      try {
        hook(feature);
      } catch (fault) {
        world.log(`${name} failed: ${(fault as Error).stack}`);
      }
    }
  }

  private gather<Key extends string, Value>(part: 'messages' | 'lineMessages' | 'web' | 'director'): Map<Key, Value> {
    const all = new Map<Key, Value>();
    const owners = new Map<string, string>();
    for (const [name, feature] of Object.entries(this.features)) {
      for (const [key, value] of Object.entries(feature[part] ?? {})) {
        const owner = owners.get(key);
        // Without this, the later feature would silently replace the handler of the earlier one.
        if (owner) throw new Error(`${owner} and ${name} both answer ${key}`);
        owners.set(key, name);
        all.set(key as Key, value as Value);
      }
    }
    return all;
  }
}

/**
 * Adds to the given map. It runs after `gather` has looked for conflicts, so a feature may have a
 * handler of its own for a twin, which then takes precedence.
 */
function withTwins(messages: Map<MessageName, Handler<Player>>): ReadonlyMap<MessageName, Handler<Player>> {
  for (const [name, twin] of Object.entries(roomTwins) as [MessageName, MessageName][]) {
    const handler = messages.get(name);
    if (handler && !messages.has(twin)) messages.set(twin, handler);
  }
  return messages;
}
