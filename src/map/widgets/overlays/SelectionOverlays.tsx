import { SheetCoverContext } from '../sheet/BottomSheet';
import { AddressOverlayConnected } from './AddressOverlayConnected';
import { LocationOverlayConnected } from './LocationOverlayConnected';
import { ObjectOverlayConnected } from './ObjectOverlayConnected';
import { PointOnMapOverlayConnected } from './PointOnMapOverlayConnected';

interface SelectionOverlaysProps {
  /** Reports whether a sheet covers the whole map. */
  onCoverChange: (isCovered: boolean) => void;
}

/** The sheet of whatever is selected on the main map. */
export default function SelectionOverlays({ onCoverChange }: SelectionOverlaysProps) {
  return (
    <SheetCoverContext value={onCoverChange}>
      <ObjectOverlayConnected />
      <AddressOverlayConnected />
      <LocationOverlayConnected />
      <PointOnMapOverlayConnected />
    </SheetCoverContext>
  );
}
