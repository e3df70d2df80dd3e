import { MemoryStorage, type Storage } from './storage';

/**
 * The place for passwords, which are never kept in the normal storage. A native app can provide a protected store. Browsers have none, so
 * there passwords are forgotten when the page is closed.
 */
export let credentials: Storage = new MemoryStorage();

export function useCredentials(next: Storage = new MemoryStorage()): void {
  credentials = next;
}
