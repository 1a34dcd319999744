import {
  CommonActions,
  type NavigationAction,
  StackActions,
  useIsFocused,
  useNavigation,
  usePreventRemove,
  useRoute,
} from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { isEqual } from '@/core/records';
import { protectInput } from '@/platform/restart';
import { useBackButton } from '@/ui/base/useBackButton';
import { useLatest } from '@/ui/base/useLatest';

interface FormState {
  isChanged?: boolean;
  isSaved: boolean;
  isSaving?: boolean;
}

/**
 * Calls `onLeave` after a save or a cancel, and asks first if that would discard changes. The same
 * goes for the browser's back button, a swipe, and navigation that would close the form or open it for
 * another record, such as a tapped push notification; navigation resumes when the form may close.
 * Browsers ask by themselves before the page is closed.
 */
export function useLeaveForm(
  { isChanged = false, isSaved, isSaving = false }: FormState,
  onLeave: () => void,
) {
  const navigation = useNavigation();
  const { name, params } = useRoute();
  const [ownParams] = useState(params);
  const isReopened = !isEqual(params, ownParams);
  const isFocused = useIsFocused();
  const leave = useLatest(onLeave);
  const [isCancelled, setIsCancelled] = useState(false);
  const [isDiscarded, setIsDiscarded] = useState(false);
  const [interrupted, setInterrupted] = useState<NavigationAction>();

  // Decided while rendering, because the press on Cancel may itself flush the first change.
  const isLeaving = isSaved || isDiscarded || (isCancelled && !isChanged);

  const cancel = () => {
    setInterrupted(undefined);
    setIsCancelled(!isSaving);
  };
  useBackButton(() => {
    cancel();
    return true;
  });
  const isUnsaved = !isLeaving && (isChanged || isSaving);
  useEffect(() => (isUnsaved ? protectInput() : undefined), [isUnsaved]);
  usePreventRemove(isUnsaved, ({ data: { action } }) => {
    cancel();
    if (action.type === 'NAVIGATE') setInterrupted(action);
    // The form may be in another tab or below one of its own screens.
    if (!isFocused) navigation.dispatch(CommonActions.navigate(name, params, { pop: true }));
  });
  useEffect(() => {
    // The user stays after a failed save. The next one must not resume what this one held up.
    if (!isSaving && !isSaved) setInterrupted(undefined);
  }, [isSaved, isSaving]);
  useEffect(() => {
    if (!isReopened) return;
    // Navigation to an open screen changes its params. That cannot be prevented, only undone.
    navigation.dispatch(CommonActions.navigate(name, ownParams, { pop: true }));
    setInterrupted(StackActions.replace(name, params));
    setIsCancelled(!isSaving);
  }, [isReopened, isSaving, name, navigation, ownParams, params]);
  useEffect(() => {
    // If the user has switched tabs during the save, this waits for their return.
    if (!isLeaving || !isFocused || isReopened) return;
    if (interrupted) navigation.dispatch(interrupted);
    else leave.current();
  }, [interrupted, isFocused, isLeaving, isReopened, leave, navigation]);

  return {
    cancel,
    discard: () => setIsDiscarded(true),
    isAsking: isCancelled && !isLeaving,
    stay: () => {
      setInterrupted(undefined);
      setIsCancelled(false);
    },
  };
}
