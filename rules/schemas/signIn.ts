import { type Check, type Columns, either, itemCount, list, name, record, whole } from '../testing/checks';

/** JSON within the cell. */
const json =
  (check: Check): Check<string> =>
  (value) => {
    try {
      return check(JSON.parse(String(value)));
    } catch {
      return 'no JSON';
    }
  };
const month = record({ Month: list(record({ ID: whole(1, 30), Award: itemCount, Describe: name }), 30, 30) });
const vip = list(record({ VIP: whole(0, 12), TImes: whole(1) }), 13, 13);

export default {
  /** The month's sign-in: what its days bring, the text that names its gifts, and what VIP levels multiply by. */
  CfgMonth_Signin: { ID: whole(1, 3), Award: either(json(month), name, json(vip)) },
} satisfies Columns;
