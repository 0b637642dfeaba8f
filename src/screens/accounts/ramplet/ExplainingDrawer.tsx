/*
 * Provides a drawer with a title and one paragraph, and a ready-made version that explains the
 * held funds. Visibility stays with the caller, who passes isVisible and hide.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';

type Props = Pick<Visibility, 'isVisible' | 'hide'> & { title?: string; description?: string };

export function ExplainingDrawer({ isVisible, hide, title, description }: Props) {
  // tabIndex 0 lets the keyboard focus the scrolling area, which has nothing else in it to focus.
  return (
    <ScrollViewDrawer title={title} isVisible={isVisible} onDismiss={hide} scrollViewProps={{ tabIndex: 0 }}>
      <Text type="Label1LightGrey700" mx="L" mb="L">
        {description}
      </Text>
    </ScrollViewDrawer>
  );
}

export function HoldFundsAmountDrawer({ isVisible, hide }: Pick<Visibility, 'isVisible' | 'hide'>) {
  const t = useTranslation();
  return (
    <ExplainingDrawer
      isVisible={isVisible}
      hide={hide}
      title={t('accounts.newFund.holdFundsAmountDrawer.title')}
      description={t('accounts.newFund.holdFundsAmountDrawer.description')}
    />
  );
}
