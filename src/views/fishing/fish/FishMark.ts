import { FishTag } from './FishTag';

/** A picture on a fish that shows what is special about it. */
export class FishMark extends FishTag {
  above = 0;
  override isBehind = false;
}
