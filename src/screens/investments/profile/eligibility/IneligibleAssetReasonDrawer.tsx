/*
 * Explains in a drawer why the customer may not buy a certain kind of product. The parent owns
 * both the chosen product and the visibility; the drawer only reads them and asks to be hidden
 * when dismissed.
 */
import '#/domain/investments/texts';
import type { InvestmentProductType } from '#/core/graphql/schema.generated';
import { type Journey, Squad } from '#/core/log/logTags';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import './texts';

type Props = {
  journey: Journey;
  ineligibleAssetSelected?: InvestmentProductType;
  ineligibleModalManager: Pick<Visibility, 'isVisible' | 'hide'>;
};

export function IneligibleAssetReasonDrawer({ journey, ineligibleAssetSelected, ineligibleModalManager }: Props) {
  const t = useTranslation();
  const translate = useDynamicTranslation();
  const fallback = t('investments.unknown');
  // Builds keys such as investments.assetType.YEF.ineligibleReason.title. The drawer is rendered
  // before any product has been chosen, and then both parts show the general text for the unknown,
  // as they do for a product that has no reason among the texts.
  const reason = (part: 'title' | 'description') =>
    ineligibleAssetSelected
      ? translate(`investments.assetType.${ineligibleAssetSelected}.ineligibleReason.${part}`, {
          fallback,
          logNamespace: 'IneligibleAssetReasonDrawer',
          squad: Squad.INVESTMENTS,
          journey,
        })
      : fallback;

  return (
    <ScrollViewDrawer
      isVisible={ineligibleModalManager.isVisible}
      onDismiss={ineligibleModalManager.hide}
      title={reason('title')}
      scrollViewProps={{ tabIndex: 0 }}
    >
      <Text type="BodyLightGrey700" mx="L" mb="L">
        {reason('description')}
      </Text>
    </ScrollViewDrawer>
  );
}
