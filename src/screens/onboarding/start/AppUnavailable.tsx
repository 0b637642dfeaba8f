/*
 * Shown to an applicant whose document is none of those on offer, and asks for a country and
 * whether they want news. Both answers live in local state until the button is pressed, when they
 * go out in a tracking event and the flow is told to finish. The busy flag of the step disables
 * the page frame and puts the button into its loading state.
 */
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CountryAutocompleteDrawer } from '#/components/address/CountryAutocompleteDrawer';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { Tagger } from '#/core/analytics/Tagger';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { onboardingTaggings } from '#/domain/onboarding/onboardingTaggings';
import { informUserWhenAvailable } from '../flow/leaveSignup';
import { useIsStepBusy } from '../flow/useIsStepBusy';
import { StartPage } from './StartPage';

export function AppUnavailable() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isBusy = useIsStepBusy();
  // Undefined until a country is picked. Nothing requires one, so the event may go out without it.
  const [country, setCountry] = useState<string>();
  // Starts ticked: an untouched box is reported as true.
  const [wantsNews, setWantsNews] = useState(true);

  // Only the tracking event carries the answers, as the dispatched action takes no arguments. Its
  // promise is not awaited here, and the loading state comes from useIsStepBusy instead.
  function finish() {
    Tagger.track(onboardingTaggings.APP_UNAVAILABLE, { country, wantsNews });
    void dispatch(informUserWhenAvailable());
  }

  return (
    <StartPage isDisabled={isBusy}>
      <UserInputTemplate
        imageComponent={<Illustration imageType="idDocumentOther" imageSize="DRAWER" />}
        title={t('onboarding.appUnavailable.title')}
        description={t('onboarding.appUnavailable.description')}
        primaryBtn={{ label: t('common.cta.done'), isLoading: isBusy, onPress: finish }}
      >
        <View style={styles.fields}>
          <FieldGroup>
            <CountryAutocompleteDrawer
              useTranslatedCountryList
              placeholder={t('onboarding.appUnavailable.country')}
              selectedCountryCode={country}
              onSelectCountry={setCountry}
            />
          </FieldGroup>
          <Checkbox checked={wantsNews} onChange={setWantsNews} text={t('onboarding.appUnavailable.interest')} />
        </View>
      </UserInputTemplate>
    </StartPage>
  );
}

const styles = StyleSheet.create({ fields: { gap: Spacings.M, margin: Spacings.L, marginTop: Spacings.S } });
