// Numbers are rounded, so that the files that the build writes stay small.

export const hundredth = (value: number) => Math.round(value * 100) / 100;
export const thousandth = (value: number) => Math.round(value * 1000) / 1000;
