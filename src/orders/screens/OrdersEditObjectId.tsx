/*
 * Lets the user search for the vehicle that an order is assigned to. Two kinds of state meet here:
 * the search term goes through the orders module's state and comes back as
 * `selectAssignmentResult`, while the chosen vehicle lives in the draft behind `useOrderForm`.
 * Picking a row writes the id to the draft and returns to the previous screen, and the vehicle
 * assigned so far is shown above the list, where it can be removed.
 */
import { useDispatch, useSelector } from 'react-redux';
import { DestinationPreview } from '@/addresses/widgets/destination/DestinationPreview';
import type { State } from '@/core/types';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { useSearchPreparation } from '@/navigation/widgets/useSearchPreparation';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { requestObjects } from '@/objects/state/objects';
import { selectObjectsLoadStatus } from '@/objects/state/objectsLoadStatus';
import { ObjectsList } from '@/objects/widgets/list/ObjectsList';
import { ObjectsListItemConnected } from '@/objects/widgets/list/ObjectsListItemConnected';
import { SearchBar } from '@/ui/controls/SearchBar';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { StyledListStickyHeader } from '@/ui/lists/StyledListStickyHeader';
import { useListResult } from '@/ui/lists/useListResult';
import { changeOrdersModuleAssignmentSearchTerm } from '../state/ordersModule';
import { prepareAssignmentSearch, selectAssignmentResult } from '../state/orderVehicles';
import { useOrderForm } from '../widgets/edit/useOrderForm';
import { OrderHeaderConnected } from '../widgets/OrderHeaderConnected';

export default function OrdersEditObjectId() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const { change, draft } = useOrderForm();
  // An empty id means that no vehicle is assigned, and it also stands in while there is no draft.
  // Removing the vehicle writes the same value, which `validateOrder` accepts for saving but not
  // for sending.
  const assignedId = draft?.model.objectId ?? '';
  // The draft can name a vehicle that the store does not hold, for example before the vehicles
  // have loaded. The preview row is left out then. Converting to a boolean also spares this screen
  // a new render whenever the vehicle's data changes.
  const isAssignedKnown = useSelector((state: State) =>
    Boolean(createSelectObjectByObjectId(assignedId)(state)),
  );
  const loadStatus = useSelector(selectObjectsLoadStatus);
  const result = useSelector(selectAssignmentResult);
  // `listNumber` is the key of the list, so a new number makes React mount a fresh list instead of
  // updating the old one.
  const { list, listNumber, objectIds, searchTerm } = useListResult(result);
  return (
    <StyledKeyboardAvoidingView>
      <OrderHeaderConnected orderId={draft?.model.orderId} />
      <SearchBar
        {...useSearchPreparation(prepareAssignmentSearch)}
        defaultValue={result.searchTerm}
        onChangeSearchTerm={(term) => dispatch(changeOrdersModuleAssignmentSearchTerm(term))}
        showFilter={false}
      />
      {isAssignedKnown && (
        <DestinationPreview
          deleteButtonTestId="delete-button"
          onDelete={() => change({ objectId: '' })}
        >
          <ObjectsListItemConnected isLast isStatic objectId={assignedId} />
        </DestinationPreview>
      )}
      <StyledListStickyHeader text1={translate('cvl_vehicles')} />
      <ObjectsList
        hasFailed={loadStatus === 'failed'}
        isFetching={loadStatus === 'loading'}
        key={listNumber}
        objectIds={objectIds}
        onRefresh={() => dispatch(requestObjects())}
        onSelectionChange={(objectId) => {
          // The draft is changed before the screen closes, so the form underneath already has the
          // new vehicle.
          change({ objectId });
          navigationService.back();
        }}
        ref={list}
        searchTerm={searchTerm}
      />
    </StyledKeyboardAvoidingView>
  );
}
