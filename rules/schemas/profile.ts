import { type Columns, name, path, whole } from '../testing/checks';

export default {
  CfgMemberTitles: { ID: whole(1), Name: name },
  /** Words that no player may be called or say. */
  CfgSensitive: path(/^\S+$/),
} satisfies Columns;
