import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { IS_IOS } from '#/platform/device/operatingSystem';

/** Whether the unit may be Chinese on iOS, whose Chinese font stands higher on the line than the digits. */
export function useRequireUnitAdjustment(currency?: string): boolean {
  const locale = useLocale();
  return IS_IOS && locale === SupportedLanguages.ZhHant && currency !== 'HKD';
}
