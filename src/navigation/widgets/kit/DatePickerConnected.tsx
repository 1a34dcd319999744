import { DatePicker } from '@/ui/filters/DatePicker';

/** Follows the language by itself, and fills the width that it is given. */
export const DatePickerConnected = DatePicker;
