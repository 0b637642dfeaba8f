/*
 * Lets the customer change which channels may be used for marketing. The loaded consents serve as
 * the baseline, and the form edits a copy. The difference between the two decides whether saving
 * is possible, whether reasons are asked for and what is sent. Saving first opens a confirmation
 * sheet; only confirming there updates the preferences, re-evaluates the mobile update story and
 * shows the success modal.
 */
import '#/domain/customer/texts';
import './texts';
import '../texts';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { PageHeading } from '#/components/groundPage/PageHeading';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { SettingsCard } from '#/components/settingsList/SettingsCard';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { useMarketingPreferencesQuery } from '#/domain/content/marketing/mobileUpdates.generated';
import { updateCustomerMarketingPreferences } from '#/domain/content/marketing/updateCustomerMarketingPreferences';
import { reEvaluateStories } from '#/domain/content/stories/fetchStories';
import { RECEIVE_MOBILE_UPDATE_SLUG } from '#/domain/content/stories/storySlugs';
import { CustomerLoader, FRESH_READ } from '../../profile/staging/CustomerLoader';
import { useEditSettingsSuccessMenuModal } from '../useEditSettingsSuccessMenuModal';
import { Disclaimer } from './Disclaimer';
import {
  CHANNELS,
  type Consents,
  channelName,
  checkIfReasonIsNeeded,
  OPT_OUT_REASONS,
  useGetAllowedValues,
} from './marketingChannels';

export function SettingsMarketingConsentScreen() {
  const query = useMarketingPreferencesQuery(FRESH_READ);

  // The rest pattern strips __typename, leaving the consents themselves for the form.
  return (
    <CustomerLoader query={query}>
      {({
        preferences: {
          marketingConsents: { __typename, ...consents },
        },
      }) => <MarketingConsentForm consentsFromBE={consents} />}
    </CustomerLoader>
  );
}

function MarketingConsentForm({ consentsFromBE }: { consentsFromBE: Consents }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  // Shared customer state, not local: it shows the sheet as loading and disables the disclaimer
  // link during a request.
  const isLoading = useTypedSelector((state) => state.customer.isLoadingApi);
  // The prop seeds this state on the first render only. If it changes later, the comparisons below
  // use the new baseline while the ticks stay as the customer left them.
  const [currentConsents, setCurrentConsents] = useState(consentsFromBE);
  const [reasons, setReasons] = useState<string[]>([]);
  const confirmation = useIsVisible();
  const { getAllowedValues } = useGetAllowedValues();
  const { successMenuModal, openSuccessModal } = useEditSettingsSuccessMenuModal({
    menuTitle: t('settings.marketing.success'),
  });
  // True as soon as one consent that was given is now unticked; newly given consents do not count.
  const isReasonNeeded = checkIfReasonIsNeeded({ currentConsents, consentsFromBE });

  // Compares with the baseline instead of remembering taps. If sms was true, unticking it gives
  // ['sms'], and ticking it again gives an empty list, which disables the save button.
  const changed = CHANNELS.filter((channel) => currentConsents[channel] !== consentsFromBE[channel]);

  async function onPressConfirmationConfirm() {
    // Reasons ticked earlier stay in state when the consent is ticked again, so they are left out
    // here unless still needed. Ticking none does not block saving: an empty array is then sent.
    const marketingOptOutReasons = isReasonNeeded ? reasons : undefined;
    // What was withdrawn on another phone since stays so.
    const marketingConsents = Object.fromEntries(changed.map((channel) => [channel, currentConsents[channel]]));
    // The update is awaited before the story is re-evaluated, so that the evaluation can take the
    // new preferences into account. The sheet closes and the success modal opens only after both;
    // a rejection in either would skip those steps.
    await dispatch(updateCustomerMarketingPreferences({ marketingConsents, marketingOptOutReasons }));
    await dispatch(reEvaluateStories([RECEIVE_MOBILE_UPDATE_SLUG]));
    confirmation.hide();
    openSuccessModal();
  }

  // The sheet lists everything that will be allowed after saving, not just the channels that
  // changed, whereas the request carries only the changes.
  return (
    <SettingsPage
      title={t('settings.menu.marketing')}
      footer={{
        primaryBtn: { label: t('settings.save'), isDisabled: changed.length === 0, onPress: confirmation.show },
      }}
    >
      <PageHeading title={t('settings.marketing.heading')} description={t('settings.marketing.description')} />
      <SettingsCard>
        {CHANNELS.map((channel) => (
          <Checkbox
            key={channel}
            text={t(channelName(channel))}
            checked={currentConsents[channel]}
            onChange={(isAllowed) => setCurrentConsents({ ...currentConsents, [channel]: isAllowed })}
            containerStyle={styles.option}
          />
        ))}
      </SettingsCard>
      {isReasonNeeded && (
        <SettingsCard title={t('settings.marketing.reasons')}>
          {OPT_OUT_REASONS.map((reason) => (
            <Checkbox
              key={reason}
              text={t(`settings.marketing.reason.${reason}`)}
              checked={reasons.includes(reason)}
              onChange={(isTicked) =>
                setReasons(isTicked ? [...reasons, reason] : reasons.filter((other) => other !== reason))
              }
              containerStyle={styles.option}
            />
          ))}
        </SettingsCard>
      )}
      <Disclaimer isDisabled={isLoading} />
      <KeyValueMenuModal
        cancelLabel={t('common.cta.cancel')}
        isVisible={confirmation.isVisible}
        isLoading={isLoading}
        onClose={confirmation.hide}
        menuTitle={t('settings.marketing.confirmUpdate.title')}
        keyValues={[
          {
            keyTitle: t('settings.marketing.confirmUpdate.allowed'),
            value: getAllowedValues(currentConsents),
            multipleLines: true,
          },
        ]}
        primaryButton={{ label: t('common.cta.confirm'), onPress: onPressConfirmationConfirm }}
      />
      {successMenuModal}
    </SettingsPage>
  );
}

const styles = StyleSheet.create({ option: { paddingVertical: Spacings.SM, paddingHorizontal: Spacings.L } });
