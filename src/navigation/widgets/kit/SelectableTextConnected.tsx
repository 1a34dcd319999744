import { SelectableText } from '@/ui/base/SelectableText';

/** Knows the setting of the user from the `TextSelectionContext` around the app. */
export const SelectableTextConnected = SelectableText;
