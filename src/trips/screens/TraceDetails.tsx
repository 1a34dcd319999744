import type { ScreenProps } from '@/navigation/model/params';
import { ObjectHeaderConnected } from '@/objects/widgets/ObjectHeaderConnected';
import { StyledSafeAreaView } from '@/ui/base/StyledSafeAreaView';
import { ObjectDetailsTabTraces } from '../widgets/ObjectDetailsTabTraces';

export default function TraceDetails({ objectId }: ScreenProps<'traceDetails'>) {
  return (
    <StyledSafeAreaView>
      <ObjectHeaderConnected objectId={objectId} />
      <ObjectDetailsTabTraces objectId={objectId} />
    </StyledSafeAreaView>
  );
}
