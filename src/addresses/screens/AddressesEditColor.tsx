/*
 * Lets the user pick the colour of the address being edited. A press writes it to the form at once
 * through change, and the form's value, or an empty string without one, decides which colour is
 * marked.
 */
import { SmartFilterScrollView } from '@/ui/filters/SmartFilterScrollView';
import { getCurrentAddressColor } from '../model/addressColors';
import { AddressColorsCard } from '../widgets/AddressColorsCard';
import { AddressEditSubScreen } from '../widgets/edit/AddressEditSubScreen';
import { useAddressForm } from '../widgets/edit/useAddressForm';

export default function AddressesEditColor() {
  const { change, values } = useAddressForm();
  return (
    <AddressEditSubScreen>
      <SmartFilterScrollView>
        <AddressColorsCard
          onPress={(color) => change({ color })}
          selectedColors={[getCurrentAddressColor(values.color ?? '')]}
        />
      </SmartFilterScrollView>
    </AddressEditSubScreen>
  );
}
