/*
 * Shows the push notification categories as slides of a wizard: an intro when the store asks for
 * one, then a slide for each category in the selector's order. Mounting requests the per-day
 * estimates, and each slide looks up its own in the store, so the slides are usable before any
 * estimate is there. Closing early and finishing dispatch the same hide action, told apart by its
 * argument.
 */
import { type ReactNode, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { insertArrayIf } from '@/core/lists';
import { useIntl } from '@/intl/model/useIntl';
import type { Category } from '../../model/topics';
import {
  hidePushNotificationWizard,
  requestPerDayEstimates,
  selectPushNotificationWizardIsIntroVisible,
  selectPushNotificationWizardPerDay,
  selectWizardCategories,
  userChangedSettings,
} from '../../state/pushNotificationWizard';
import { CategorySwitchConnected } from '../CategorySwitchConnected';
import { Illustration } from './Illustration';
import { PushNotificationWizardStep } from './PushNotificationWizardStep';
import { StyledWizard } from './StyledWizard';

/**
 * A component of its own, so that its hooks run once per category. Called inside the `map` below,
 * they would change in number with the list, which React forbids.
 */
function CategoryStep({ category }: { category: Category }) {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const perDay = useSelector(selectPushNotificationWizardPerDay)[category.id];
  const { callToAction, description, headline, subline } = category.wizard;
  // Just 1 takes the singular text; 3, for example, takes the plural. An estimate that is 0 or
  // still absent gives an empty footnote, so neither text shows then.
  const estimateKey =
    perDay === 1
      ? 'cvl_welcome_wizard_notification_per_day'
      : 'cvl_welcome_wizard_notifications_per_day';
  return (
    <PushNotificationWizardStep
      callToAction={translate(callToAction)}
      control={
        <CategorySwitchConnected
          category={category}
          label={translate(callToAction)}
          onChange={() => dispatch(userChangedSettings())}
        />
      }
      description={description && translate(description)}
      footnote={perDay ? translate(estimateKey, { perDay }) : ''}
      headline={translate(headline)}
      illustration={<Illustration name={category.id} />}
      subline={translate(subline)}
    />
  );
}

/** Introduces the categories one by one, each with its switch. */
export function PushNotificationWizard({ toast }: { toast: ReactNode }) {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const categories = useSelector(selectWizardCategories);
  const isIntroVisible = useSelector(selectPushNotificationWizardIsIntroVisible);
  useEffect(() => {
    dispatch(requestPerDayEstimates());
  }, [dispatch]);

  // The keys also identify the slides and dots in `StyledWizard`, so they must be unique: no
  // category may have the id `intro`.
  return (
    <StyledWizard
      onAbort={() => dispatch(hidePushNotificationWizard('aborted'))}
      onComplete={() => dispatch(hidePushNotificationWizard('completed'))}
      steps={[
        ...insertArrayIf(
          isIntroVisible,
          <PushNotificationWizardStep
            headline={translate('cvl_welcome_wizard_2-5_step1_headline')}
            illustration={<Illustration name="intro" />}
            key="intro"
            subline={translate('cvl_welcome_wizard_2-5_step1_subline')}
          />,
        ),
        ...categories.map((category) => <CategoryStep category={category} key={category.id} />),
      ]}
      toast={toast}
    />
  );
}
