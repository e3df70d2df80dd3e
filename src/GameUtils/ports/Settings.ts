import { port } from './port';

/** What the server and the web backend switch for the player and the channel. */
export interface Settings {
  /** A switch of the server, by its name; the fallback where the server says nothing. */
  findCfg(name: string, fallback: unknown): unknown;
  /** Whether the channel masks the names of other players. */
  masksNames(): boolean;
  /** Words that no player may be called. */
  sensitiveWords(): readonly string[];
  /** Takes the channel's switches from the web backend, null when they could not be had. */
  setTotalController(switches: Record<string, unknown> | null): void;
  /** Takes the web backend's common configuration, null when it could not be had. */
  setPhpCfg(config: Record<string, unknown> | null): void;
  /** Builds the lobby's button table anew from the channel's switches. */
  rebuildHallButtons(): void;
}

export const Settings = port<Settings>('Settings', {
  findCfg: (_name, fallback) => fallback,
  masksNames: () => false,
  sensitiveWords: () => [],
});
