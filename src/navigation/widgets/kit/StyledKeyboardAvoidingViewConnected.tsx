import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';

/** Sees the keyboard itself, while it is still moving; the store would tell too late. */
export const StyledKeyboardAvoidingViewConnected = StyledKeyboardAvoidingView;
