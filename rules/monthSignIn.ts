import type { Tables } from './Tables';

/** The month's sign-in as its table has it, each part as JSON in a row of its own. */
export interface MonthSignIn {
  days: { Award: [item: number, count: number] }[];
  /** Text key of JSON that describes the gifts for many days. */
  gifts: string;
  /** By the VIP level. */
  times: { VIP: number; TImes: number }[];
}

export function readMonthSignIn(rows: Readonly<Tables['CfgMonth_Signin']>): MonthSignIn {
  const [month = '{"Month":[]}', gifts = '', times = '[]'] = rows.map(({ Award }) => Award);
  return { days: JSON.parse(month).Month, gifts, times: JSON.parse(times) };
}
