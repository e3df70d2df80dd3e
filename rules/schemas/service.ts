import { type Columns, name, whole } from '../testing/checks';

export default {
  /** What players often ask, and the answers. */
  Cfgquestion: { ID: whole(1), title: name, answer: name },
} satisfies Columns;
