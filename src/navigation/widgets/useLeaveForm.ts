import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useBackButton } from '@/ui/base/useBackButton';
import { useLatest } from '@/ui/base/useLatest';

interface FormState {
  isChanged?: boolean;
  isSaved: boolean;
  isSaving?: boolean;
}

const HISTORY_ACTIONS = ['GO_BACK', 'RESET'];

/** Calls `onLeave` after a save or a cancel, and asks first if the cancel would discard changes. */
export function useLeaveForm({ isChanged, isSaved, isSaving }: FormState, onLeave: () => void) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const leave = useLatest(onLeave);
  const [isCancelled, setIsCancelled] = useState(false);
  const [isDiscarded, setIsDiscarded] = useState(false);

  // Decided while rendering, because the press on Cancel may itself flush the first change.
  const isLeaving = isSaved || isDiscarded || (isCancelled && !isChanged);
  useEffect(() => {
    // If the user has switched tabs during the save, this waits for their return.
    if (isLeaving && isFocused) leave.current();
  }, [isFocused, isLeaving, leave]);

  const cancel = () => setIsCancelled(!isSaving);
  useBackButton(() => {
    cancel();
    return true;
  }, isFocused);
  // The browser's back button. The router restores the URL when the removal is prevented.
  const isGuarded = isFocused && !isLeaving && (isChanged || isSaving);
  useEffect(() => {
    if (!isGuarded) return;
    return navigation.addListener('beforeRemove', (event) => {
      if (!HISTORY_ACTIONS.includes(event.data.action.type)) return;
      event.preventDefault();
      setIsCancelled(!isSaving);
    });
  }, [isGuarded, isSaving, navigation]);
  useEffect(() => {
    navigation.setOptions({ gestureEnabled: !isChanged && !isSaving });
  }, [isChanged, isSaving, navigation]);

  return {
    cancel,
    discard: () => setIsDiscarded(true),
    isAsking: isCancelled && !isLeaving && isFocused,
    stay: () => setIsCancelled(false),
  };
}
