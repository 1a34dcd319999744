import { useDispatch, useSelector } from 'react-redux';
import { StyledModalConnected } from '@/navigation/widgets/StyledModalConnected';
import { selectRateUsDialogVisible, toggleRateUsDialogVisibility } from '../state/rateUs';
import { RateUsBannerContentMain } from './RateUsBannerContentMain';

export function RateUsBannerDialogConnected() {
  const dispatch = useDispatch();
  const isVisible = useSelector(selectRateUsDialogVisible);
  const close = () => dispatch(toggleRateUsDialogVisibility(false));
  return (
    <StyledModalConnected onRequestClose={close} testId="rate-us-banner-dialog" visible={isVisible}>
      <RateUsBannerContentMain onClose={close} />
    </StyledModalConnected>
  );
}
