import type { CustomerFeatureFlag } from '#/core/flags/FeatureFlags';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useTypedSelector } from '#/core/state/hooks';
import { useOptionalText } from '#/core/texts/optionalText';

/** The first logins, and then each time that `every` more have gone by. */
export const shouldShowInLogin = (count: number, first: number, every: number): boolean =>
  (count > 0 && count <= first) || (count > every && (count - first) % every === 0);

/** Editors choose the logins by a text such as "3/5": the first three, then every fifth. */
export function useShouldShowMGMAnimation(patternKey: string, flag: CustomerFeatureFlag): boolean {
  const pattern = useOptionalText()(patternKey).trim();
  const isOn = useIsCustomerFeatureFlagEnabled(flag);
  const wasShown = useTypedSelector((state) => state.marketing.mgmAnimationShownForThisLogin);
  const count = useTypedSelector((state) => state.marketing.loginCounts.mgmAnimatedPill);

  const [first = Number.NaN, every = Number.NaN] = pattern.split('/').map(Number);
  return isOn && !wasShown && pattern !== '' && every > 0 && shouldShowInLogin(count, first, every);
}
