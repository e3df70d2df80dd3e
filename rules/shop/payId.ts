/** Goods that are sold for seven days and for good. Each way has a number of its own. */
const ways: Readonly<Record<number, readonly [week: number, ever: number]>> = {
  10302: [7034, 7035],
  10303: [7036, 7037],
  10008: [7036, 10008],
  10304: [7038, 7039],
  10009: [7036, 10009],
  10306: [7043, 7043],
};

/** The number under which goods are paid for, when they are bought for seven days or for good. */
export const getPayId = (goods: number, is7Day: boolean): number => ways[goods]?.[is7Day ? 0 : 1] ?? goods;
