/*
 * Shows the terms of an order in a drawer and hands isVisible, onDismiss and onConfirm straight
 * through to ScrollToAgreeDrawer, so it holds no state of its own.
 */
import './texts';
import '#/domain/investments/orders/orderTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Markdown } from '#/designKit/markdown/Markdown';
import { ScrollToAgreeDrawer } from '#/designKit/scrollViewDrawer/ScrollToAgreeDrawer';

type Props = {
  isVisible: boolean;
  onDismiss: () => void;
  onConfirm: () => void;
  isRecurringOrder: boolean;
  isLimitOrder: boolean;
};

export function VATncDrawer({ isRecurringOrder, isLimitOrder, ...drawer }: Props) {
  const t = useTranslation();
  // Counts only for a single order. With isRecurringOrder true the terms of the plan are shown
  // whatever isLimitOrder says, so a plan can't end up with the limit terms.
  const oneTimeText = isLimitOrder
    ? 'investments.va.order.confirmation.disclaimer.limit.v2'
    : 'investments.va.order.confirmation.disclaimer.v2';

  return (
    <ScrollToAgreeDrawer
      {...drawer}
      title={t('investments.va.order.confirmation.disclaimer.drawer.title')}
      agreeLabel={t('investments.order.confirmation.tnc.checkbox.drawer.cta.agree')}
      scrollToContinueLabel={t('investments.order.confirmation.tnc.checkbox.drawer.cta.scrollToContinue')}
    >
      <Markdown>{t(isRecurringOrder ? 'investments.va.order.confirmation.disclaimer.sip.v2' : oneTimeText)}</Markdown>
    </ScrollToAgreeDrawer>
  );
}
