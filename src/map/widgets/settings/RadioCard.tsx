import type { ReactElement } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { AnyAction, State } from '@/core/types';
import { useIntl } from '@/intl/model/useIntl';
import { LABEL_BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { LabelButtonGroup } from '@/ui/controls/LabelButtonGroup';

/** `description`, `title` and each option's `text` are translation keys. */
interface RadioCardProps<Value> {
  change: (value: Value) => AnyAction;
  description?: string;
  options: readonly { icon?: ReactElement; text: string; value: Value }[];
  select: (state: State) => Value | undefined;
  testId?: string;
  title: string;
}

/** A card that edits one setting in the store. */
export function RadioCard<Value>({
  change,
  description,
  options,
  select,
  testId,
  title,
}: RadioCardProps<Value>) {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const current = useSelector(select);
  return (
    <LabelButtonGroup
      buttons={options.map(({ icon, text, value }) => ({
        icon,
        isActive: value === current,
        onPress: () => dispatch(change(value)),
        text: translate(text),
      }))}
      buttonTestId={testId}
      buttonType={LABEL_BUTTON_TYPES.RADIO}
      description={description && translate(description)}
      headline={translate(title)}
    />
  );
}
