import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { ConfirmationFieldGroup } from '#/components/confirmationFieldGroup/ConfirmationFieldGroup';
import { inHkd } from '#/components/numbers/inHkd';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { SorryScreen } from '#/designKit/sorryScreen/SorryScreen';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import {
  type PersonalLoanEarlyRepaymentSubmissionResult,
  type RepaymentQuote,
  usePersonalLoanEarlyRepaymentDetailsUseCase,
  usePersonalLoanEarlyRepaymentSubmissionUseCase,
} from './earlyRepaymentUseCases';
import { PersonalLoanEarlyRepaymentExplanation, QUOTE_PARTS } from './PersonalLoanEarlyRepaymentExplanation';

type Ending = { result: PersonalLoanEarlyRepaymentSubmissionResult; quote: RepaymentQuote };

function Review({ loanId, onEnd }: { loanId: string; onEnd: (ending: Ending) => void }) {
  const t = useTranslation();
  const { data: quote, isLoading, refetch } = usePersonalLoanEarlyRepaymentDetailsUseCase({ loanId });
  const { submitPersonalLoanEarlyRepayment, submission } = usePersonalLoanEarlyRepaymentSubmissionUseCase({
    loanId,
    onResult: (result, sent) => onEnd({ result, quote: sent }),
  });
  const fallback = isLoading ? <FullscreenLoadingWheel /> : <FullscreenError refetch={refetch} />;

  return (
    <SubmissionFrame
      submission={submission}
      onLeave={NavigationService.goBack}
      headline={quote && <Amount fontSize="l" amount={quote.total} currencyLabel={CurrencyCode.HKD} />}
    >
      <View style={styles.page}>
        <TopNavBar
          leftComponent={{ icon: 'chevronBack', onPress: NavigationService.goBack }}
          centerComponent={t('personalLoan.earlyRepayment.title')}
          headerBackgroundColor={Colors.Primary.white}
        />
        {quote ? (
          <PersonalLoanEarlyRepaymentExplanation
            quote={quote}
            isSubmissionInProgress={submission.isSubmitting}
            onConfirm={() => submitPersonalLoanEarlyRepayment(quote)}
          />
        ) : (
          fallback
        )}
      </View>
    </SubmissionFrame>
  );
}

export function PersonalLoanEarlyRepaymentScreen({ route }: ScreenProps<'PersonalLoanEarlyRepaymentScreen'>) {
  const t = useTranslation();
  const [ending, setEnding] = useState<Ending>();
  if (!ending) return <Review loanId={route.params.loanId} onEnd={setEnding} />;

  const { result, quote } = ending;
  if (result === 'FAILURE') {
    return (
      <SorryScreen
        title={t('personalLoan.earlyRepayment.failure.title')}
        description={t('personalLoan.earlyRepayment.failure.description')}
        primaryBtn={{ label: t('personalLoan.earlyRepayment.failure.cta'), onPress: () => setEnding(undefined) }}
        tertiaryBtn={{ label: t('common.cta.close'), onPress: NavigationService.goBack }}
      />
    );
  }
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('personalLoan.earlyRepayment.success.title'),
        headline: <Amount amount={quote.total} fontSize="l" currencyLabel={CurrencyCode.HKD} />,
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
    >
      <ConfirmationFieldGroup.Category
        categories={QUOTE_PARTS.map((part) => ({
          keyTitle: t(`personalLoan.earlyRepayment.${part}`),
          value: inHkd(quote[part]),
        }))}
      />
    </ConfirmationTemplate>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.Primary.white } });
