import { createRequire } from 'node:module';

const packages = createRequire(import.meta.url);

/**
 * The fonts of texts in pictures, which are the same on every machine. The first one has letters and digits. The second has all other
 * characters, above all the Chinese ones.
 */
export const fontFiles = () => [
  packages.resolve('@expo-google-fonts/fredoka/700Bold/Fredoka_700Bold.ttf'),
  packages.resolve('@expo-google-fonts/noto-sans-sc/900Black/NotoSansSC_900Black.ttf'),
];
