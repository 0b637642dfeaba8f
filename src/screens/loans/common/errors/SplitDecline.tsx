import './texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { SorryScreen } from '#/designKit/sorryScreen/SorryScreen';
import { showFaq } from './CashLocDecline';
import { LoanOnCardErrorCodes } from './loanErrorCodes';

/** For a purchase and for a statement. */
export function SplitDecline({ errorCode }: { errorCode?: string }) {
  const t = useTranslation();
  const isOverdue = errorCode === LoanOnCardErrorCodes.DPD21;
  return (
    <SorryScreen
      title={t('loanOnCard.splitPurchase.decline.title')}
      description={t(
        isOverdue ? 'loanOnCard.errors.ERR_LOC_103_001.description' : 'loanOnCard.splitPurchase.decline.description',
      )}
      primaryBtn={{ label: t('common.cta.gotIt'), onPress: NavigationService.goBack }}
      tertiaryBtn={{ label: t('loanOnCard.splitPurchase.decline.learnMore'), onPress: showFaq }}
    />
  );
}
