import type { ScreenProps } from '@/navigation/model/params';
import { Deferred } from '@/ui/base/Deferred';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { DriverHeader } from '../widgets/DriverHeader';
import { DriverDetailsConnected } from '../widgets/details/DriverDetailsConnected';

export default function DriversDetails({ driverId }: ScreenProps<'drivers/details'>) {
  return (
    <StyledKeyboardAvoidingView>
      <DriverHeader driverId={driverId} />
      <Deferred>
        <DriverDetailsConnected driverId={driverId} />
      </Deferred>
    </StyledKeyboardAvoidingView>
  );
}
