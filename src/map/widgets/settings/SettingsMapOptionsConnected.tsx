import { useState } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { SwitchToggle } from '@/ui/controls/SwitchToggle';
import { SettingsCardRow } from '@/ui/filters/SettingsCardRow';
import { StyledCard } from '@/ui/layout/StyledCard';
import { StyledCardHeader } from '@/ui/layout/StyledCardHeader';
import { type MapOption, selectShownMapOptions } from '../../state/mapOptions';
import { DisableClusteringDialog } from './DisableClusteringDialog';

function OptionRow({ option, showSeparator }: { option: MapOption; showSeparator: boolean }) {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const value = useSelector(option.select);
  const [isConfirming, setIsConfirming] = useState(false);
  const label = translate(option.label);
  const change = (newValue: boolean) => {
    setIsConfirming(false);
    dispatch(option.change(newValue));
  };
  return (
    <SettingsCardRow
      control={
        <SwitchToggle
          accessibilityLabel={label}
          onPress={() => (value && option.isClustering ? setIsConfirming(true) : change(!value))}
          testId={option.testId}
          value={value}
        />
      }
      label={label}
      showSeparator={showSeparator}
    >
      {isConfirming && <DisableClusteringDialog onHide={change} />}
    </SettingsCardRow>
  );
}

export function SettingsMapOptionsConnected() {
  const { translate } = useIntl();
  const options = useSelector(selectShownMapOptions, shallowEqual);
  if (options.length === 0) return null;
  return (
    <StyledCard>
      <StyledCardHeader>{translate('cvl_settings_map_options_section')}</StyledCardHeader>
      {options.map((option, index) => (
        <OptionRow key={option.testId} option={option} showSeparator={index > 0} />
      ))}
    </StyledCard>
  );
}
