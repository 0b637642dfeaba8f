/*
 * Puts a question between the submit button and the submit itself when a Hong Kong address has no
 * flat and no floor. The caller wires submitOrAsk to its button and renders unitQuestion, without
 * which the popup could not appear.
 */
import { useState } from 'react';
import type { AddressValues } from '#/components/address/addressForm';
import { CountryIsoAlpha2Codes } from '#/components/address/CountryIsoAlpha2Codes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import './texts';

type Unit = Pick<AddressValues, 'countryCodeISO2' | 'flat' | 'floor'>;

/** Few addresses have neither flat nor floor, and the card is posted there: so the app asks, once. */
export function useUnitQuestion({ countryCodeISO2, flat, floor }: Unit, submit: () => unknown) {
  const t = useTranslation();
  const popup = useIsVisible();
  const [hasAsked, setHasAsked] = useState(false);
  // Spaces count as empty: flat "  " with floor "" asks, while flat "" with floor "3" does not.
  const mayLackUnit = countryCodeISO2 === CountryIsoAlpha2Codes.HONG_KONG && !flat.trim() && !floor.trim();

  function submitOrAsk() {
    if (!mayLackUnit || hasAsked) return submit();
    // Set as the popup opens, whatever the answer: someone who closes it and submits again with
    // both fields still empty goes through.
    setHasAsked(true);
    return popup.show();
  }

  function goOn() {
    popup.hide();
    return submit();
  }

  const unitQuestion = (
    <PopupAlert
      isVisible={popup.isVisible}
      title={t('onboarding.address.noUnit.title')}
      description={t('onboarding.address.noUnit.description')}
      primaryButton={{ label: t('onboarding.address.noUnit.add'), onPress: popup.hide }}
      secondaryButton={{ label: t('onboarding.address.noUnit.goOn'), onPress: goOn }}
      onCancel={popup.hide}
    />
  );
  return { submitOrAsk, unitQuestion };
}
