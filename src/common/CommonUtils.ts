import { consoleError, consoleLog } from '#GameUtils/consoleLog';
import * as texts from '#GameUtils/richText';
import * as platform from '#platform/editions';
import * as page from '#platform/page';
import { playFrameAni, playFrameAniByFrames, playIMGSFrameAni } from './animations/strips';
import * as awards from './items/layItem';
import * as loading from './res/loading';
import { gotoScene } from './utils/gotoScene';
import * as clicks from './windows/clicks';

/** What the windows and the room share, under one name. Each group stands in its own file of the folder "utils". */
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
