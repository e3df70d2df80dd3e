import { vi } from 'vitest';

// Runs before each file of unit tests. They share threads, which takes a third of the time, but no state: every file loads its modules anew.
vi.unstubAllGlobals();
vi.useRealTimers();
vi.resetModules();
