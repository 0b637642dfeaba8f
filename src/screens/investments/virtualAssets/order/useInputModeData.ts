/*
 * Holds whether the customer types money or units, starting with money, and derives the two tabs
 * and the denomination from that. Changing the mode leaves the typed number alone, so a caller
 * that switches must convert the size too.
 */
import './texts';
import { useState } from 'react';
import { commonTabOptionConfig } from '#/components/toggle/TapToggle';
import { useTranslation } from '#/core/texts/useTranslation';
import { DEFAULT_DENOMINATION, InputMode } from './constants';

/** `label` is the asset's symbol, as customers know it. */
export function useInputModeData(label: string) {
  const t = useTranslation();
  const [inputMode, setInputMode] = useState<InputMode>(InputMode.FIAT);

  return {
    inputMode,
    setInputMode,
    inputOptions: [
      { ...commonTabOptionConfig, key: InputMode.ASSET, label },
      { ...commonTabOptionConfig, key: InputMode.FIAT, label: t('investments.va.order.orderMethod.dollars') },
    ],
    inputModeDenomination: inputMode === InputMode.ASSET ? label : DEFAULT_DENOMINATION,
  };
}
