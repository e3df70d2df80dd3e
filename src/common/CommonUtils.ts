import { consoleError, consoleLog } from '#GameUtils/consoleLog';
import * as texts from '#GameUtils/richText';
import * as platform from '#platform/editions';
import * as page from '#platform/page';
import { playFrameAni, playFrameAniByFrames, playIMGSFrameAni } from './animations/strips';
import * as awards from './items/layItem';
import { gotoScene } from './navigation/gotoScene';
import * as loading from './res/loading';
import * as clicks from './windows/clicks';

/** What the windows and the room share, under one name. Each group stands in the file that it is listed from. */
export const CommonUtils = {
  ...awards,
  ...clicks,
  ...loading,
  ...page,
  ...platform,
  ...texts,
  gotoScene,
  playFrameAni,
  playFrameAniByFrames,
  playIMGSFrameAni,
  consoleError,
  consoleLog,
};
