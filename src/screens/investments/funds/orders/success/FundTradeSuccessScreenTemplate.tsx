/*
 * Shows the page that confirms a buy, a plan or a sale: a tick, texts chosen by the kind of order,
 * the caller's rows and a toggle for more or fewer of them. The toggle only reports the new value;
 * the caller holds it and must pass rows that match. The done button and the back action share one
 * way out.
 */
import '../texts';
import '#/domain/investments/orders/texts';
import { KeyValueItems, type KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { CollapsibleToggle } from '#/components/toggle/CollapsibleToggle';
import type { MutualFundOrderSide } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';

type Props = {
  /**
   * Drawn as given. The template does not drop rows when `isExpanded` is false, so the caller has
   * to leave them out.
   */
  confirmationFields: readonly KeyValueItemType[];
  isExpanded: boolean;
  setIsExpanded: (isExpanded: boolean) => void;
  orderSide: MutualFundOrderSide;
  /** A plan buys later, and again. */
  isRecurring?: boolean;
};

/** The page after a fund order. The way back leads past the form that placed it. */
export function FundTradeSuccessScreenTemplate({
  confirmationFields,
  isExpanded,
  setIsExpanded,
  orderSide,
  isRecurring,
}: Props) {
  const t = useTranslation();
  const leave = () => NavigationService.goBack();
  useBackHandler({ backHandler: leave });
  // This becomes part of the text keys below, so a plan reads
  // `mutualFunds.order.success.RECURRING_BUY.title`. The flag wins over the side, so a sale must
  // not set it. A further kind of order needs its own title and description among the texts.
  const instruction = isRecurring ? 'RECURRING_BUY' : orderSide;

  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t(`mutualFunds.order.success.${instruction}.title`),
        description: t(`mutualFunds.order.success.${instruction}.description`),
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: leave }}
    >
      <KeyValueItems hasMargin={false} keyValues={confirmationFields} />
      <CollapsibleToggle
        text={t(isExpanded ? 'investments.order.confirmation.showLess' : 'investments.order.confirmation.showMore')}
        icon={isExpanded ? 'chevronUp' : 'chevronDown'}
        iconPosition="right"
        onPress={() => setIsExpanded(!isExpanded)}
      />
    </ConfirmationTemplate>
  );
}
