/*
 * Stands between a form's button and its submission. The form calls `submitOrAsk` in place of
 * `submit` and renders `unitQuestion`; the popup's secondary button then submits, while the other
 * ways out only close it.
 */
import { useState } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import type { AddressValues } from './addressForm';
import { CountryIsoAlpha2Codes } from './CountryIsoAlpha2Codes';
import './texts';

type Unit = Pick<AddressValues, 'countryCodeISO2' | 'flat' | 'floor'>;

/** Few addresses have neither flat nor floor, and cards are posted there: so the app asks, once. */
export function useUnitQuestion({ countryCodeISO2, flat, floor }: Unit, submit: () => unknown) {
  const t = useTranslation();
  const popup = useIsVisible();
  const [hasAsked, setHasAsked] = useState(false);
  // One of the two is enough: flat "A" with no floor raises no question. Spaces alone count as
  // empty.
  const mayLackUnit = countryCodeISO2 === CountryIsoAlpha2Codes.HONG_KONG && !flat.trim() && !floor.trim();

  function submitOrAsk() {
    if (!mayLackUnit || hasAsked) return submit();
    // Remembered before the popup opens, so after any answer, even a cancel, the next press
    // submits. It is not reset when the address changes.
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
      title={t('common.addressGroup.noUnit.title')}
      description={t('common.addressGroup.noUnit.description')}
      primaryButton={{ label: t('common.addressGroup.noUnit.add'), onPress: popup.hide }}
      secondaryButton={{ label: t('common.addressGroup.noUnit.goOn'), onPress: goOn }}
      onCancel={popup.hide}
    />
  );
  return { submitOrAsk, unitQuestion };
}
