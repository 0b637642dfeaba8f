/*
 * Drawer that asks for consent to debits before an account is linked. The parent owns visibility
 * and the request, while the drawer keeps just the tick, which unlocks the agree button.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Spacings } from '#/designKit/theme/Spacings';
import '../texts';

type Props = { isVisible: boolean; isLoading: boolean; onDismiss: () => void; onAgree: () => void };

export function PullFundsFeesReminder({ isVisible, isLoading, onDismiss, onAgree }: Props) {
  const t = useTranslation();
  // Cleared in `afterDismiss`, once the drawer has gone, so consent must be given anew at the next
  // opening and the box isn't seen to untick. While `isLoading` is true a dismissal is ignored,
  // which keeps the drawer up until the parent's request has ended.
  const [isAgreed, setIsAgreed] = useState(false);

  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      title={t('payment.pullFunds.fees.title')}
      contentContainerStyle={styles.content}
      onDismiss={() => !isLoading && onDismiss()}
      afterDismiss={() => setIsAgreed(false)}
      primaryBtn={{ label: t('payment.pullFunds.fees.cta'), isDisabled: !isAgreed, isLoading, onPress: onAgree }}
    >
      <NoItemsView imageType="extraFees" imageSize="MODULE" description={t('payment.pullFunds.fees.description')} />
      <Checkbox text={t('payment.pullFunds.fees.checkbox')} checked={isAgreed} onChange={setIsAgreed} />
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: Spacings.L, gap: Spacings.M } });
