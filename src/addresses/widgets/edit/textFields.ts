import { isIos } from '@/platform/device';
import type { TextInputProps } from '@/ui/controls/TextInput';
import type { TextField } from '../../model/addressForm';

export interface TextFieldConfig
  extends Pick<
    TextInputProps,
    'autoCapitalize' | 'autoCorrect' | 'keyboardType' | 'numberOfLines'
  > {
  readonly field: TextField;
  readonly labelKey: string;
}

// Android has no keyboard with both letters and phone keys.
const PHONE_KEYBOARD = isIos() ? 'name-phone-pad' : 'phone-pad';

export const DESCRIPTION_FIELDS: readonly TextFieldConfig[] = [
  { field: 'number', labelKey: 'mdx_number', autoCorrect: false },
  { field: 'name1', labelKey: 'cvl_addresses_edit_name' },
  { field: 'name2', labelKey: 'cvl_addresses_edit_name_affix_1' },
  { field: 'name3', labelKey: 'cvl_addresses_edit_name_affix_2' },
  { field: 'info', labelKey: 'cvl_additional_information', numberOfLines: 3 },
];

export const CONTACT_FIELDS: readonly TextFieldConfig[] = [
  { field: 'contact', labelKey: 'mdx_contact' },
  { field: 'telOffice', labelKey: 'cvl_address_office', keyboardType: PHONE_KEYBOARD },
  { field: 'telMobile', labelKey: 'cvl_address_tel_mobile', keyboardType: PHONE_KEYBOARD },
  { field: 'telPrivate', labelKey: 'cvl_address_tel_private', keyboardType: PHONE_KEYBOARD },
  { field: 'fax', labelKey: 'cvl_address_fax', keyboardType: PHONE_KEYBOARD },
  {
    field: 'email',
    labelKey: 'cvl_address_email',
    autoCapitalize: 'none',
    autoCorrect: false,
    keyboardType: 'email-address',
  },
];
