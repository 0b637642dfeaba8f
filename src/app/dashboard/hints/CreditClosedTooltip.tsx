import './texts';
import { use } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { navigateToCreditStatementsScreen } from '#/domain/statements/navigateToCasaStatementsScreen';
import { HintBox } from './HintBox';
import { HintsContext } from './HintsContext';

/** Stays until the customer dismisses it. */
export function CreditClosedTooltip() {
  const t = useTranslation();
  const { closedCredit, dismissClosedCredit } = use(HintsContext);
  if (!closedCredit) return null;

  return (
    <HintBox
      type="blue"
      title={t('dashboard.hints.creditClosed.title')}
      description={t('dashboard.hints.creditClosed.description')}
      buttons={[
        { label: t('dashboard.hints.creditClosed.statements'), onPress: () => navigateToCreditStatementsScreen() },
      ]}
      onDismiss={dismissClosedCredit}
    />
  );
}
