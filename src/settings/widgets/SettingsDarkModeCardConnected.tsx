/*
 * Lets the user follow the system's appearance or fix it to light or dark. The stored mode marks
 * the active radio button, and a press dispatches the mode of the pressed one.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { LABEL_BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { LabelButtonGroup } from '@/ui/controls/LabelButtonGroup';
import { changeDarkMode, DARK_MODES, selectDarkMode } from '../state/theme';

/**
 * The array order is the button order. `text` holds translation keys, because `translate` comes
 * from a hook and can only be used inside the component.
 */
const OPTIONS = [
  { darkMode: DARK_MODES.SYSTEM, text: 'cvl_dark_mode_system' },
  { darkMode: DARK_MODES.LIGHT, text: 'cvl_dark_mode_off' },
  { darkMode: DARK_MODES.DARK, text: 'cvl_dark_mode_on' },
];

export function SettingsDarkModeCardConnected() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const chosen = useSelector(selectDarkMode);
  return (
    <LabelButtonGroup
      buttons={OPTIONS.map(({ darkMode, text }) => ({
        isActive: darkMode === chosen,
        onPress: () => dispatch(changeDarkMode(darkMode)),
        text: translate(text),
      }))}
      buttonType={LABEL_BUTTON_TYPES.RADIO}
      headline={translate('cvl_dark_mode')}
      numberOfLines={0}
    />
  );
}
