import { useTheme } from '@/theme/ThemeContext';
import { LocationIcon } from './LocationIcon';
import { StyledCircleIcon } from './StyledCircleIcon';

export function LocationCircleIcon() {
  const theme = useTheme();
  return (
    <StyledCircleIcon>
      <LocationIcon
        fill={theme.locationIconFillColor}
        height={theme.locationIconHeight}
        width={theme.locationIconWidth}
      />
    </StyledCircleIcon>
  );
}
