import type { ReactNode } from 'react';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { StyledBottomButtonBar } from '@/ui/controls/StyledBottomButtonBar';
import { StyledButton } from '@/ui/controls/StyledButton';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { AddressEditHeader } from './AddressEditHeader';

/** The frame of the form's pickers. A pick changes the draft at once, so Apply only goes back. */
export function AddressEditSubScreen({ children }: { children: ReactNode }) {
  const { translate } = useIntl();
  return (
    <StyledKeyboardAvoidingView>
      <AddressEditHeader />
      {children}
      <StyledBottomButtonBar>
        <StyledButton
          buttonType={BUTTON_TYPES.PRIMARY}
          onPress={navigationService.back}
          testId="button-apply"
        >
          {translate('cvl_apply')}
        </StyledButton>
      </StyledBottomButtonBar>
    </StyledKeyboardAvoidingView>
  );
}
