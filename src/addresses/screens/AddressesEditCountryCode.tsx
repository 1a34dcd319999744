/*
 * Lets the user pick the country of the address being edited from the sorted countries in the
 * store. A pick writes the ISO code to the form, and the form's code marks the selected row.
 */
import { useSelector } from 'react-redux';
import { PickList } from '@/ui/filters/PickList';
import { SearchIcon } from '@/ui/icons/SearchIcon';
import { selectCountriesSorted, selectCountriesStatus } from '../state/countries';
import { AddressEditSubScreen } from '../widgets/edit/AddressEditSubScreen';
import { useAddressForm } from '../widgets/edit/useAddressForm';

export default function AddressesEditCountryCode() {
  const { change, values } = useAddressForm();
  // Two of the props below call hooks, so this element must not become conditional.
  return (
    <AddressEditSubScreen>
      <PickList
        getId={({ isoCode }) => isoCode}
        getText={({ name }) => name}
        items={useSelector(selectCountriesSorted)}
        noDataIcon={SearchIcon}
        noDataStringCode="cvl_no_countries_available"
        onPick={(countryCode) => change({ countryCode })}
        selectedIds={[values.countryCode ?? '']}
        status={useSelector(selectCountriesStatus)}
        testId="country-list-item"
      />
    </AddressEditSubScreen>
  );
}
