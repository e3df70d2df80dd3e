import bold from '@expo-google-fonts/fredoka/700Bold/Fredoka_700Bold.ttf?url';
import { persist } from '#engine/host/persist';
import { report } from '#engine/report';
import { forgetWidths } from '#engine/text/canvas';

/** Milliseconds that the first texts wait for their letters. Without them they take the system's. */
const patience = 5000;

/** Brings the game's own letters, which look the same on every machine. Chinese has too many: it comes from the system's fonts. */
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
