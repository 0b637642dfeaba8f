/*
 * Explains in a drawer how the customer's limit comes about: a short text, the highest possible
 * amount and a list of the answers behind it. The amount comes from the limit query, while the
 * rows come from a hook that also handles editing them. That hook returns its alert as an element,
 * which has to be rendered here to be seen.
 */
import './texts';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import type { RouteName } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { DEFAULT_DENOMINATION } from '../order/constants';
import { useCryptoLimit } from './useCryptoLimit';
import { useExposureLimit } from './useExposureLimit';
import { useExposureLimitExplanationDrawerItem } from './useExposureLimitExplanationDrawerItem';

/**
 * The originRoute is passed on to the update screens, as the place they lead back to.
 */
type Props = { isVisible: boolean; onDismiss: () => void; originRoute: RouteName };

/** The highest limit that the customer's profile allows, and the answers that decide it. */
export function ExposureLimitExplanationDrawer({ isVisible, onDismiss, originRoute }: Props) {
  const t = useTranslation();
  // Takes the maximum, not the limit now in force, and it is already capped: a profile that allows
  // 200,000 reads as 130,000. Until the query has data the amount is 0.
  const { maximumCryptoLimit } = useCryptoLimit(useExposureLimit().data);
  // Dismissing is handed over as onLeave, so that the drawer closes when a row leads to another
  // screen.
  const { keyValueItems, isLoading, ineligibleAlert } = useExposureLimitExplanationDrawerItem({
    originRoute,
    onLeave: onDismiss,
  });

  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      title={t('investments.va.exposureLimitExplanationDrawer.title')}
      onDismiss={onDismiss}
      scrollViewProps={{ tabIndex: 0 }}
    >
      <Text type="BodyLightGrey700" mx="L" mb="M">
        {t('investments.va.exposureLimitExplanationDrawer.description')}
      </Text>
      <Text type="H4MediumBlack" mx="L" mb="S" hasTabularFigures>
        {t('investments.va.exposureLimitExplanationDrawer.highest', {
          amount: amountWithCurrency(maximumCryptoLimit, DEFAULT_DENOMINATION, 0),
        })}
      </Text>
      <KeyValueItems keyValues={keyValueItems} isLoading={isLoading} />
      {ineligibleAlert}
    </ScrollViewDrawer>
  );
}
