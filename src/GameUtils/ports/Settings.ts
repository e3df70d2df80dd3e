import { port } from './port';

/** Settings from the server and the web backend, for the player and the channel. */
export interface Settings {
  /** Returns a setting of the server by its name, or the fallback if the server hasn't sent it. */
  findCfg(name: string, fallback: unknown): unknown;
  /** Whether the channel hides parts of other players' names. */
  masksNames(): boolean;
  /** Words that must not be used as a player's name. */
  sensitiveWords(): readonly string[];
  /** Called with the channel's settings from the web backend. */
  setTotalController(switches: Record<string, unknown>): void;
  /** Called with the general settings from the web backend, or with null if they couldn't be loaded. */
  setPhpCfg(config: Record<string, unknown> | null): void;
  /** Updates the list of the lobby's buttons after a change of the channel's settings. */
  rebuildHallButtons(): void;
}

export const Settings = port<Settings>('Settings', {
  findCfg: (_name, fallback) => fallback,
  masksNames: () => false,
  sensitiveWords: () => [],
});
