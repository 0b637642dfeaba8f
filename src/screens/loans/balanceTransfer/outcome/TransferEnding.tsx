/*
 * Shows the page that fits how the application ended, from declined to paid. Each status is tested
 * in turn and returns its own page, and success comes last, with the paid bill below the loan. The
 * product supplies the decline wording and the loan type, so that one component serves different
 * transfer products.
 */
import '../texts';
import '../../common/errors/texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { SorryScreen } from '#/designKit/sorryScreen/SorryScreen';
import { Spacings } from '#/designKit/theme/Spacings';
import { BorrowingObstaclePage } from '#/domain/loans/obstacles/BorrowingObstaclePage';
import type { LoanEnding } from '../../common/application/loanEndings';
import { LoanOnCardError } from '../../common/errors/LoanOnCardError';
import { LoanSuccessPage } from '../../common/steps/LoanSuccessPage';
import { LoanDocumentsNeeded, LoanOnCardLoanPending } from '../../common/steps/waitingPages';
import type { TransferProduct } from '../TransferProduct';
import type { ChosenBill } from '../transferChoices';
import { PaymentInformationsDetails } from './PaymentInformationsDetails';

/**
 * The way out of each ending except the one for documents, which is given the loan's id and no
 * handler. Wrapped in a function, so a press event isn't passed on to goBack.
 */
const quit = () => NavigationService.goBack();

/**
 * Works from text keys, not from finished texts, so the product's wording is translated here at
 * render time.
 */
function PaymentDeclined({ title, description }: TransferProduct['decline']) {
  const t = useTranslation();
  return (
    <SorryScreen
      title={t(title)}
      description={t(description)}
      primaryBtn={{ label: t('common.cta.gotIt'), onPress: quit }}
      tertiaryBtn={{
        label: t('lending.credit.application.declined.content.learnMore'),
        onPress: () => NavigationService.navigateWithParams(Routes.FaqHome),
      }}
    />
  );
}

type Props = { product: TransferProduct; ending: LoanEnding; chosen: ChosenBill };

/**
 * The order of the checks matters for the types too: each return narrows the ending, so that
 * reasons, loanId and loan are read only where that status carries them.
 */
export function TransferEnding({ product, ending, chosen }: Props) {
  const t = useTranslation();
  if (ending.status === 'DECLINE') return <PaymentDeclined {...product.decline} />;
  if (ending.status === 'OBSTACLE') return <BorrowingObstaclePage reasons={ending.reasons} onClose={quit} />;
  if (ending.status === 'UNKNOWN_ERROR') return <LoanOnCardError onPressClose={quit} />;
  if (ending.status === 'DOCUMENTS_NEEDED') {
    return <LoanDocumentsNeeded loanType={product.loanType} loanId={ending.loanId} />;
  }
  // Catches each status not handled above, so one added later would show as pending and not as
  // paid. After this line only SUCCESS remains.
  if (ending.status !== 'SUCCESS') return <LoanOnCardLoanPending loanType={product.loanType} onDonePress={quit} />;
  return (
    <LoanSuccessPage
      loan={ending.loan}
      title={t('lending.balanceTransfer.application.success.title')}
      onDonePress={quit}
    >
      <View style={styles.merchant}>
        <PaymentInformationsDetails chosen={chosen} />
      </View>
    </LoanSuccessPage>
  );
}

const styles = StyleSheet.create({ merchant: { paddingBottom: Spacings.S } });
