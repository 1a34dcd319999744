/*
 * Sets or removes the position of the address being edited. Both ways write to the form, and the
 * form's position decides whether the preview is shown: deleting it sets null, which removes the
 * preview but leaves the screen open for a new search, while choosing a destination closes the
 * screen.
 */
import { StyleSheet, View } from 'react-native';
import { navigationService } from '@/navigation/model/navigationService';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { isValidPosition } from '@/vocabulary/positions';
import { getPlaceFields } from '../model/addressForm';
import { isLocation } from '../model/destinations';
import { DestinationPreview } from '../widgets/destination/DestinationPreview';
import { DestinationSearch } from '../widgets/destination/DestinationSearch';
import { AddressEditPositionPreview } from '../widgets/edit/AddressEditPositionPreview';
import { AddressEditSubScreen } from '../widgets/edit/AddressEditSubScreen';
import { useAddressForm } from '../widgets/edit/useAddressForm';

const createStyles = (theme: Theme) =>
  StyleSheet.create({ preview: { padding: px(theme.gridGutter) } });

export default function AddressesEditPosition() {
  const styles = useStyles(createStyles);
  const { change, values } = useAddressForm();
  return (
    <AddressEditSubScreen>
      <DestinationSearch
        onChange={(destination) => {
          // The address parts belong to the position, so they are taken over with it. A
          // destination that is not a location leaves the form as it was, but the screen still
          // closes.
          if (isLocation(destination)) change(getPlaceFields(destination));
          navigationService.back();
        }}
        previewElement={
          isValidPosition(values.position) && (
            <DestinationPreview onDelete={() => change({ position: null })}>
              <View style={styles.preview}>
                <AddressEditPositionPreview values={values} />
              </View>
            </DestinationPreview>
          )
        }
        showAddresses={false}
      />
    </AddressEditSubScreen>
  );
}
