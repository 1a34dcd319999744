/*
 * Lets the user search for the destination of the order being edited. The screen keeps no choice
 * of its own: it reads the draft through `useOrderForm` and writes each choice back with `change`.
 */
import { DestinationPreview } from '@/addresses/widgets/destination/DestinationPreview';
import { DestinationSearch } from '@/addresses/widgets/destination/DestinationSearch';
import { navigationService } from '@/navigation/model/navigationService';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { OrderDestinationRow } from '../widgets/edit/OrderDestinationRow';
import { useOrderForm } from '../widgets/edit/useOrderForm';
import { OrderHeaderConnected } from '../widgets/OrderHeaderConnected';

export default function OrdersEditDestination() {
  const { change, draft } = useOrderForm();
  // Undefined without a draft as well as without a destination; in both cases there is no preview.
  const destination = draft?.model.destinationAddress;
  return (
    <StyledKeyboardAvoidingView>
      <OrderHeaderConnected orderId={draft?.model.orderId} />
      <DestinationSearch
        hideNoDataIndicator={destination !== undefined}
        onChange={(destinationAddress) => {
          // Choosing a destination stores it and then closes the screen, whereas deleting it in
          // the preview leaves the screen open for another search.
          change({ destinationAddress });
          navigationService.back();
        }}
        previewElement={
          destination && (
            <DestinationPreview
              deleteButtonTestId="delete-button"
              onDelete={() => change({ destinationAddress: undefined })}
            >
              <OrderDestinationRow destination={destination} />
            </DestinationPreview>
          )
        }
      />
    </StyledKeyboardAvoidingView>
  );
}
