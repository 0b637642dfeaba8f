import { StyleSheet, View } from 'react-native';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import '../texts';
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Text } from '#/designKit/text/Text';
import { LendingStep } from '#/domain/credit/LendingPage';
import { useChatNavigation } from '#/domain/service/useChatNavigation';
import { StepPicture } from '../../account/StepPicture';
import { isInLimitRange, LimitFigures, LimitPicker } from '../LimitPicker';
import type { LimitAccount, PortfolioReview } from '../limitHooks';

export type Offer = { account: LimitAccount; review: PortfolioReview };

export function Intro({ review, onNext }: Offer & { onNext: () => void }) {
  const t = useTranslation();
  const openChat = useChatNavigation();
  const date = useDayjsi18n().getLocalisedFormat('dayMonthYear', review.expiresAt);
  return (
    <LendingStep
      imageComponent={<StepPicture name="creditLimitIncrease" />}
      subtitle={t('lending.portfolioReview.intro.title')}
      description={t('lending.portfolioReview.intro.description', { limit: inHkd(review.recommendedLimit) })}
      primaryBtn={{ label: t('common.cta.next'), onPress: onNext }}
      tertiaryBtn={{ label: t('lending.portfolioReview.intro.chat'), onPress: openChat }}
    >
      <View style={styles.insight}>
        <InsightsBox
          isVisible
          type="blue"
          hasPointer={false}
          borderRadius={Theme.borderRadius.l}
          description={t('lending.portfolioReview.intro.insight', { date })}
        />
      </View>
    </LendingStep>
  );
}

export function Decision({ account, review, onAccept, onDecline }: Offer & { onAccept(): void; onDecline(): void }) {
  const t = useTranslation();
  return (
    <LendingStep
      subtitle={t('lending.portfolioReview.decision.title')}
      description={t('lending.portfolioReview.decision.description')}
      primaryBtn={{ label: t('lending.portfolioReview.decision.accept'), onPress: onAccept }}
      tertiaryBtn={{ label: t('lending.portfolioReview.decision.decline'), onPress: onDecline }}
    >
      <LimitFigures
        rows={[
          [t('lending.creditLimit.current'), account.creditLimit],
          [t('lending.portfolioReview.decision.offered'), review.recommendedLimit],
        ]}
      />
    </LendingStep>
  );
}

export function Amount({
  account,
  review,
  isLoading,
  onConfirm,
}: Offer & { isLoading: boolean; onConfirm(limit: number): void }) {
  const t = useTranslation();
  const { step } = account.limitRange;
  const range = { min: Decimal.add(account.creditLimit, step).toNumber(), max: review.recommendedLimit, step };
  const [entered, setEntered] = useState<number | undefined>(range.max);
  const limit = isInLimitRange(entered, range) ? entered : undefined;

  return (
    <LendingStep
      subtitle={t('lending.portfolioReview.amount.title')}
      primaryBtn={{
        label: t('lending.creditLimit.manage.confirm'),
        isDisabled: !limit,
        isLoading,
        onPress: () => limit && onConfirm(limit),
      }}
    >
      <LimitPicker range={range} value={entered} onChange={setEntered} />
      <LimitFigures
        rows={[
          [t('lending.creditLimit.current'), account.creditLimit],
          [t('lending.portfolioReview.amount.increase'), limit && Decimal.sub(limit, account.creditLimit).toNumber()],
        ]}
      />
    </LendingStep>
  );
}

type DeclineProps = { isVisible: boolean; limit: number; onClose: () => void; onConfirm: () => void };

export function DeclineCreditLimitModal({ limit, onConfirm, ...modal }: DeclineProps) {
  const t = useTranslation();
  return (
    <CustomMenuModal
      cancelLabel={t('common.back')}
      {...modal}
      title={t('lending.portfolioReview.decline.title')}
      primaryBtn={{ label: t('common.cta.confirm'), onPress: onConfirm }}
    >
      <Text type="Label1LightGrey700" textAlign="center" mx="L" mb="M">
        {t('lending.portfolioReview.decline.description', { limit: inHkd(limit) })}
      </Text>
    </CustomMenuModal>
  );
}

const styles = StyleSheet.create({ insight: { padding: Spacings.L } });
