/*
 * Offers the fuel efficiency units as radio buttons. As with the distance units, the current key
 * is read from the intl state and a change is dispatched to the settings module.
 */
import { useDispatch, useSelector } from 'react-redux';
import { changeFuelEfficiencyUnitKey } from '@/core/state/settingsModule';
import { FUEL_EFFICIENCY_UNIT_KEYS, fuelEfficiencyUnit } from '@/intl/model/units';
import { useIntl } from '@/intl/model/useIntl';
import { selectIntlFuelEfficiencyUnitKey } from '@/intl/state/intl';
import { LABEL_BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { LabelButtonGroup } from '@/ui/controls/LabelButtonGroup';

/**
 * Only the keys named here and in the array below get a button, in the order of that array; a unit
 * added to the model needs an entry in both places.
 */
const { KM_PER_L, L_PER_100KM, MPG_UK, MPG_US } = FUEL_EFFICIENCY_UNIT_KEYS;

export function SettingsFuelEfficiencyCardConnected() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const chosen = useSelector(selectIntlFuelEfficiencyUnitKey);
  return (
    <LabelButtonGroup
      buttons={[KM_PER_L, L_PER_100KM, MPG_UK, MPG_US].map((key) => ({
        isActive: key === chosen,
        onPress: () => dispatch(changeFuelEfficiencyUnitKey(key)),
        text: translate(fuelEfficiencyUnit[key].stringCode),
      }))}
      buttonType={LABEL_BUTTON_TYPES.RADIO}
      headline={translate('rv_reporting_fuel_score')}
    />
  );
}
