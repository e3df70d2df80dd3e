import { type Columns, name, whole } from '../testing/checks';

export default {
  /** Frequent questions of players, with the answers. */
  Cfgquestion: { ID: whole(1), title: name, answer: name },
} satisfies Columns;
