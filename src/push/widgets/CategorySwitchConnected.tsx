/*
 * Switches a category's topics together with one `switchTopics` action and reports the press to
 * the parent.
 */
import { useDispatch, useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { SwitchToggle } from '@/ui/controls/SwitchToggle';
import type { Category } from '../model/topics';
import { selectIsCategoryEnabled, switchTopics } from '../state/pushNotificationSubscriptions';

interface CategorySwitchProps {
  category: Category;
  disabled?: boolean;
  label: string;
  onChange?: () => void;
}

/** On while any topic of the category is; a press switches all of them. */
export function CategorySwitchConnected({
  category,
  disabled,
  label,
  onChange,
}: CategorySwitchProps) {
  const dispatch = useDispatch();
  const isEnabled = useSelector((state: State) => selectIsCategoryEnabled(state, category));
  return (
    <SwitchToggle
      accessibilityLabel={label}
      disabled={disabled}
      onPress={() => {
        // With one of three topics on, the switch reads as on, so a press turns all three off.
        // Once all are off, a press turns all three on.
        dispatch(switchTopics(category.topics, !isEnabled));
        onChange?.();
      }}
      value={isEnabled}
    />
  );
}
