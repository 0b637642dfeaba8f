import '../texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { inHkd } from '#/components/numbers/inHkd';
import { Tagger } from '#/core/analytics/Tagger';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { LendingEventNames, lendingTaggings } from '#/domain/credit/navigation/lendingTaggings';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import { useChatNavigation } from '#/domain/service/useChatNavigation';
import { FigureRow } from '../../common/FigureRow';
import { PersonalLoanCard } from '../../common/PersonalLoanCard';
import { PersonalLoanCoolingOffPeriodDisclaimerSection } from '../../common/PersonalLoanCoolingOffPeriodDisclaimerSection';
import { EarlyRepaymentMessage, messageTypeOf } from './EarlyRepaymentMessage';
import type { RepaymentQuote } from './earlyRepaymentUseCases';

export const QUOTE_PARTS = ['principal', 'interest', 'fee'] as const;

type Props = { quote: RepaymentQuote; isSubmissionInProgress: boolean; onConfirm: () => void };

export function PersonalLoanEarlyRepaymentExplanation({ quote, isSubmissionInProgress, onConfirm }: Props) {
  const t = useTranslation();
  const question = useIsVisible();
  const messageType = messageTypeOf(quote);
  const openChat = useChatNavigation();
  const canCancel = quote.isEligible && quote.isInCoolingOff;

  function confirm() {
    question.hide();
    Tagger.track(lendingTaggings[LendingEventNames.PLOAN_EARLY_REPAYMENT_CONFIRM]);
    onConfirm();
  }

  return (
    <>
      <LoanStepPage
        primaryBtn={{
          label: t('personalLoan.earlyRepayment.cta'),
          isDisabled: messageType !== 'HAS_ENOUGH_BALANCE',
          isLoading: isSubmissionInProgress,
          onPress: question.show,
        }}
        tertiaryBtn={
          canCancel || !quote.isEligible
            ? { label: t('personalLoan.earlyRepayment.contactUs'), onPress: openChat }
            : undefined
        }
      >
        <View style={styles.content}>
          <View style={styles.total}>
            <Text type="Label1LightGrey700">{t('personalLoan.earlyRepayment.total')}</Text>
            <Amount amount={quote.total} fontSize="l" currencyLabel={CurrencyCode.HKD} />
          </View>
          <PersonalLoanCard containerStyle={styles.figures}>
            {QUOTE_PARTS.map((part) => (
              <FigureRow key={part} label={t(`personalLoan.earlyRepayment.${part}`)} value={inHkd(quote[part])} />
            ))}
            <FigureRow label={t('personalLoan.earlyRepayment.interestSaved')} value={inHkd(quote.interestSaved)} />
            {quote.isCheaperToKeep && (
              <Text type="Label2LightGrey700">{t('personalLoan.earlyRepayment.cheaperToKeep')}</Text>
            )}
            <Divider my="XS" />
            <FigureRow label={t('personalLoan.earlyRepayment.balance')} value={inHkd(quote.availableBalance)} />
          </PersonalLoanCard>
          <EarlyRepaymentMessage type={messageType} />
          {canCancel && <PersonalLoanCoolingOffPeriodDisclaimerSection />}
          {quote.isEligible && (
            <View style={styles.note}>
              <Illustration imageType={ImageType.noticeLoan} style={styles.picture} />
              <View style={styles.noteText}>
                <Text type="Label2LightGrey700">{t('personalLoan.earlyRepayment.note')}</Text>
              </View>
            </View>
          )}
        </View>
      </LoanStepPage>
      <CustomMenuModal
        cancelLabel={t('common.cta.cancel')}
        isVisible={question.isVisible}
        onClose={question.hide}
        title={t('personalLoan.earlyRepayment.confirm.title', { amount: inHkd(quote.total) })}
        primaryBtn={{ label: t('personalLoan.earlyRepayment.confirm.cta'), onPress: confirm }}
      >
        <Text type="Label1LightGrey700" textAlign="center" mx="L">
          {t('personalLoan.earlyRepayment.confirm.description')}
        </Text>
      </CustomMenuModal>
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacings.ML, padding: Spacings.L },
  total: { alignItems: 'center', gap: Spacings.XXS },
  figures: { gap: Spacings.S },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.background,
  },
  picture: { width: 44, height: 44 },
  noteText: { flex: 1 },
});
