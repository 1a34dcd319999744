import { Share } from 'react-native';

/** Android hands no more than about this from one app to another. */
const MOST_CHARACTERS = 100_000;

/** Hands a text to the app that the user chooses; the end of one that is too long. */
export async function shareText(_fileName: string, text: string): Promise<void> {
  await Share.share({ message: text.slice(-MOST_CHARACTERS) });
}
