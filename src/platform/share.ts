import { Share } from 'react-native';

/** Android limits the size of the data passed between apps. */
const MAX_CHARACTERS = 100_000;

/** Opens the share sheet. A text that is too long is cut to its end. */
export async function shareText(_fileName: string, text: string): Promise<void> {
  await Share.share({ message: text.slice(-MAX_CHARACTERS) });
}
