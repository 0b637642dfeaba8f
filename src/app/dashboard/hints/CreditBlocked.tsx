import './texts';
import { use } from 'react';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { escapeMarkdown } from '#/designKit/markdown/escapeMarkdown';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';
import { navigateToCreditRepaymentHome } from '#/domain/credit/navigation/repaymentNavigation';
import { useChatNavigation } from '#/domain/service/useChatNavigation';
import { writeAmount } from './getDescriptionString';
import { HintBox } from './HintBox';
import { HintsContext } from './HintsContext';

export function CreditBlocked() {
  const t = useTranslation();
  const openChat = useChatNavigation();
  const { hasHiddenBalance } = useHideBalance();
  const { credit } = use(HintsContext);
  if (credit?.state !== 'BLOCKED') return null;

  return (
    <HintBox
      type="red"
      title={t('lending.credit.blocked.title')}
      description={t('lending.credit.blocked.description', {
        MAD: escapeMarkdown(writeAmount(hasHiddenBalance ? HIDDEN_AMOUNT : credit.amount, CurrencyCode.HKD)),
      })}
      buttons={[
        { label: t('dashboard.hints.repay'), onPress: () => navigateToCreditRepaymentHome() },
        { label: t('dashboard.hints.talkToUs'), onPress: openChat },
      ]}
    />
  );
}
