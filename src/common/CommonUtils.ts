import { consoleError, consoleLog } from '#GameUtils/consoleLog';
import * as texts from '#GameUtils/richText';
import * as awards from './utils/awards';
import * as clicks from './utils/clicks';
import { gotoScene } from './utils/gotoScene';
import * as loading from './utils/loading';
import * as page from './utils/page';
import * as platform from './utils/platform';
import { playFrameAni, playFrameAniByFrames, playIMGSFrameAni } from './utils/strips';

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
