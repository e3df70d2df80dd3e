import { ActivityPage } from './ActivityPage';

/** The great beasts of the sea, and when they come. */
export class Activity3046 extends ActivityPage {}
