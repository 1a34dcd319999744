import { useDispatch, useSelector } from 'react-redux';
import { selectIsMapOpen } from '@/map/state/mapModule';
import type { DetailsSelection } from '../state/detailsSelection';

/** Like `useState`: `const [tripId, selectTrip] = useDetailsSelection(selectedTrip)`. */
export function useDetailsSelection<Value>({ change, select }: DetailsSelection<Value>) {
  const dispatch = useDispatch();
  const isMapOpen = useSelector(selectIsMapOpen);
  return [useSelector(select), (value: Value) => void dispatch(change(value, isMapOpen))] as const;
}
