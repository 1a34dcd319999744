import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectHasViewAddressGroupControlFlag } from '@/account/state/permissions';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { useIntl } from '@/intl/model/useIntl';
import { selectIntlUseMetricSystem } from '@/intl/state/intl';
import { navigationService } from '@/navigation/model/navigationService';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { FormFieldset } from '@/ui/controls/FormFieldset';
import { FormLabel } from '@/ui/controls/FormLabel';
import { FormLegend } from '@/ui/controls/FormLegend';
import { FormScrollView } from '@/ui/controls/FormScrollView';
import { FormSeparator } from '@/ui/controls/FormSeparator';
import { ShowScreenControl } from '@/ui/controls/ShowScreenControl';
import { SwitchToggle } from '@/ui/controls/SwitchToggle';
import { TextControl } from '@/ui/controls/TextControl';
import { formatAddressColorName } from '../../model/addressColors';
import { MAX_LENGTHS } from '../../model/addressForm';
import { getLocalizedRadius } from '../../model/radius';
import type { AddressErrors } from '../../model/validateAddress';
import { selectAddressCustomColors } from '../../state/addresses';
import { AddressCircleIcon } from '../AddressCircleIcon';
import { AddressGroupTags } from '../AddressGroupTags';
import { AddressEditPositionPreview } from './AddressEditPositionPreview';
import { IconValue } from './IconValue';
import { CONTACT_FIELDS, DESCRIPTION_FIELDS, type TextFieldConfig } from './textFields';
import { useAddressForm } from './useAddressForm';

interface AddressEditFormProps {
  errors: AddressErrors;
  isPositionFixed: boolean;
}

const RADIUS_MAX_LENGTH = 5;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    switchRow: {
      alignItems: 'center',
      flexDirection: 'row',
      justifyContent: 'space-between',
      marginBottom: px(theme.gridGutter),
    },
  });

export function AddressEditForm({ errors, isPositionFixed }: AddressEditFormProps) {
  const styles = useStyles(createStyles);
  const { localize, translate } = useIntl();
  const { change, groupIds, values } = useAddressForm();
  const canViewGroups = useSelector(selectHasViewAddressGroupControlFlag);
  const customColors = useSelector(selectAddressCustomColors);
  const isMetric = useSelector(selectIntlUseMetricSystem);
  const colorName = values.color && localize(formatAddressColorName, values.color, customColors);

  const renderField = ({ field, labelKey, ...input }: TextFieldConfig) => (
    <TextControl
      key={field}
      {...input}
      error={errors[field]}
      label={translate(labelKey)}
      maxLength={MAX_LENGTHS[field]}
      // Phones add a space after a suggestion. Browsers remove it from an email address themselves.
      onChange={(text) => change({ [field]: field === 'email' ? text.trim() : text })}
      value={values[field] ?? ''}
    />
  );

  return (
    <FormScrollView>
      <FormFieldset>
        <FormLegend stringCode="mdx_description" />
        {DESCRIPTION_FIELDS.map(renderField)}
        <ShowScreenControl
          label={translate('cvl_address_colors')}
          onPress={() => navigationService.navigate('addressEditColor')}
          testId="address-edit-color-control"
        >
          <IconValue
            icon={<AddressCircleIcon color={values.color} />}
            value={colorName || HTML_ENTITIES.MDASH}
          />
        </ShowScreenControl>
        <FormSeparator />
      </FormFieldset>

      <FormFieldset>
        <FormLegend stringCode="mdx_location" />
        <ShowScreenControl
          // Picking another place is the only way to fix an error here.
          disabled={isPositionFixed && !errors.position}
          error={errors.position}
          label={translate('cvl_position')}
          onPress={() => navigationService.navigate('addressEditPosition')}
          testId="address-edit-location-control"
        >
          <AddressEditPositionPreview values={values} />
        </ShowScreenControl>
        <View style={styles.switchRow}>
          <FormLabel>{translate('cvl_addresses_display_in_map')}</FormLabel>
          <SwitchToggle
            accessibilityLabel={translate('cvl_addresses_display_in_map')}
            onToggle={(visible) => change({ visible })}
            value={values.visible ?? true}
          />
        </View>
        <TextControl
          error={errors.radius}
          hint={translate('cvl_addresses_edit_radius_text')}
          key={String(isMetric)}
          keyboardType="numeric"
          label={translate('cvl_address_radius')}
          maxLength={RADIUS_MAX_LENGTH}
          onChange={(radius) => change({ radius })}
          unit={translate(isMetric ? 'rv_meters' : 'cvl_feet').toLocaleLowerCase()}
          value={getLocalizedRadius(values.radius, isMetric)}
        />
      </FormFieldset>

      <FormFieldset>
        <FormLegend stringCode="mdx_contact" />
        {CONTACT_FIELDS.map(renderField)}
      </FormFieldset>

      {canViewGroups && (
        <FormFieldset>
          <FormLegend stringCode="mdx_groups" />
          <ShowScreenControl
            onPress={() => navigationService.navigate('addressEditGroups')}
            testId="address-edit-groups-control"
          >
            <AddressGroupTags groupIds={groupIds} />
          </ShowScreenControl>
        </FormFieldset>
      )}
    </FormScrollView>
  );
}
