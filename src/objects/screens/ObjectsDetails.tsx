import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { ObjectHeaderConnected } from '../widgets/ObjectHeaderConnected';

/** One vehicle or asset. */
export default function ObjectsDetails({ objectId }: { objectId?: string }) {
  return (
    <StyledKeyboardAvoidingView>
      <ObjectHeaderConnected objectId={objectId} />
    </StyledKeyboardAvoidingView>
  );
}
