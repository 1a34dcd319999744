import { useTheme } from '@/theme/ThemeContext';
import { ParkingIcon } from '@/ui/icons/ParkingIcon';
import { StyledCircleIcon } from '@/ui/icons/StyledCircleIcon';

export function StandstillCircleIcon() {
  const theme = useTheme();
  return (
    <StyledCircleIcon>
      <ParkingIcon fill={theme.parkingInactiveIconFill} />
    </StyledCircleIcon>
  );
}
