import { createRequire } from 'node:module';

const packages = createRequire(import.meta.url);

/**
 * The fonts of texts in pictures, the same on every machine: the first has letters and digits,
 * the second what the first lacks, above all Chinese.
 */
export const fontFiles = () => [
  packages.resolve('@expo-google-fonts/fredoka/700Bold/Fredoka_700Bold.ttf'),
  packages.resolve('@expo-google-fonts/noto-sans-sc/900Black/NotoSansSC_900Black.ttf'),
];
