import { useIntl } from '@/intl/model/useIntl';
import { SwitchToggle } from '../controls/SwitchToggle';
import { StyledCard } from '../layout/StyledCard';
import { StyledCardDescription } from '../layout/StyledCardDescription';
import { StyledCardHeader } from '../layout/StyledCardHeader';
import { SettingsCardRow } from './SettingsCardRow';

interface ListAppearanceCardProps<Option extends string> {
  descriptionKey: string;
  onChange: (option: Option, value: boolean) => void;
  options: readonly (readonly [option: Option, labelKey: string])[];
  values: Readonly<Partial<Record<Option, boolean>>>;
}

/** Switches for the optional content of a list's rows. */
export function ListAppearanceCard<Option extends string>({
  descriptionKey,
  onChange,
  options,
  values,
}: ListAppearanceCardProps<Option>) {
  const { translate } = useIntl();
  return (
    <StyledCard>
      <StyledCardHeader>{translate('cvl_appearance')}</StyledCardHeader>
      <StyledCardDescription>{translate(descriptionKey)}</StyledCardDescription>
      {options.map(([option, labelKey], index) => (
        <SettingsCardRow
          control={
            <SwitchToggle
              accessibilityLabel={translate(labelKey)}
              onToggle={(value) => onChange(option, value)}
              value={values[option]}
            />
          }
          key={option}
          label={translate(labelKey)}
          showSeparator={index > 0}
        />
      ))}
    </StyledCard>
  );
}
