import { FishTag } from './FishTag';

/** A picture that tells what is special about a fish. */
export class FishMark extends FishTag {
  above = 0;
  override isBehind = false;
}
