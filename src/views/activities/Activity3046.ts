import { ActivityPage } from './ActivityPage';

/** Tells which great beasts live in the sea, and when they come. */
export class Activity3046 extends ActivityPage {}
