import { MemoryStorage, type Storage } from './storage';

/** Passwords, which never go to the plain storage: they end with the run. */
export const credentials: Storage = new MemoryStorage();
