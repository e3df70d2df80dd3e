import { MemoryStorage, type Storage } from './storage';

/**
 * Passwords, which never go to the plain storage. A native shell puts its protected store here; a browser has none, so
 * there they end with the run.
 */
export let credentials: Storage = new MemoryStorage();

export function useCredentials(next: Storage = new MemoryStorage()): void {
  credentials = next;
}
