import bold from '@expo-google-fonts/fredoka/700Bold/Fredoka_700Bold.ttf?url';
import { persist } from '#engine/host/persist';
import { report } from '#engine/report';
import { forgetWidths } from '#engine/text/canvas';

/** Milliseconds for which the first texts wait for the font. After that they use one of the system's. */
const patience = 5000;

/** Loads the game's own font, which looks the same on every machine. It has no Chinese, for which it would be too large: that uses the system's fonts. */
export async function loadLetters(): Promise<void> {
  const arrived = persist(() => new FontFace('Fredoka', `url(${bold})`, { weight: '100 900' }).load()).then(
    (letters) => {
      document.fonts.add(letters);
      forgetWidths();
    },
    (error) => report(error, 'letters'),
  );
  await Promise.race([arrived, new Promise((goOn) => setTimeout(goOn, patience))]);
}
