/** Goods that are sold for seven days and for good, each under a number of its own. */
const ways: Readonly<Record<number, readonly [week: number, ever: number]>> = {
  10302: [7034, 7035],
  10303: [7036, 7037],
  10008: [7036, 10008],
  10304: [7038, 7039],
  10009: [7036, 10009],
  10306: [7043, 7043],
};

/** What is paid for when goods are bought for seven days, or for good. */
export const getPayId = (goods: number, is7Day: boolean): number => ways[goods]?.[is7Day ? 0 : 1] ?? goods;
