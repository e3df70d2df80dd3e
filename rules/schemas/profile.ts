import { type Columns, name, path, whole } from '../testing/checks';

export default {
  CfgMemberTitles: { ID: whole(1), Name: name },
  /** Words that players can't use in their names or in the chat. */
  CfgSensitive: path(/^\S+$/),
} satisfies Columns;
