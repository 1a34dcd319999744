/*
 * Lays out the details screen of one object, passing the objectId from the screen's props to both
 * the header and the tabbed details. The header stays outside Deferred, so whatever Deferred holds
 * back never affects it.
 */
import type { ScreenProps } from '@/navigation/model/params';
import { ObjectHeaderConnected } from '@/objects/widgets/ObjectHeaderConnected';
import { Deferred } from '@/ui/base/Deferred';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { ObjectDetailsConnected } from '../widgets/ObjectDetailsConnected';

export default function ObjectsDetails({ objectId }: ScreenProps<'objectDetails'>) {
  return (
    <StyledKeyboardAvoidingView>
      <ObjectHeaderConnected objectId={objectId} />
      <Deferred>
        <ObjectDetailsConnected objectId={objectId} />
      </Deferred>
    </StyledKeyboardAvoidingView>
  );
}
