/*
 * Presents the credit boost product: a picture, a line with the amount or a note that it is
 * unavailable, three feature lines and a main button. Whether borrowing is possible, and the loan
 * entry whose action the button reuses, come from `useBorrowingEntries`. A wheel covers the page
 * during a brief wait for that hook and `useCreditBoost`.
 */
import './texts';
import '../apply/texts';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { FOR_TWO_ANSWERS, useBriefWait } from '#/components/hooks/useBriefWait';
import { formatDecimal } from '#/components/numbers/decimalText';
import { roundDownToThousands } from '#/components/numbers/rounding';
import { useTranslation } from '#/core/texts/useTranslation';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { FeatureLines } from '#/domain/credit/account/FeatureLines';
import { openCredit } from '#/domain/credit/navigation/openCredit';
import { useCreditBoost } from '#/domain/loans/boost/useCreditBoost';
import { StepPicture } from '../account/StepPicture';
import { useBorrowingEntries } from './useBorrowingEntries';

export function CreditBoostScreen() {
  const t = useTranslation();
  const { boostAmount, entries, mayBorrow, isLoading } = useBorrowingEntries();
  const { creditBoostLoading } = useCreditBoost();
  // The amount stands above the lines, and would push them down.
  const isWaiting = useBriefWait(isLoading || creditBoostLoading, FOR_TWO_ANSWERS);
  const loan = entries.find(({ id }) => id === 'instantLoan');
  // A missing amount or 0 passes through `&&` unformatted and stays falsy, so the subtitle falls
  // back to `unavailable`.
  const amount = boostAmount && formatDecimal(roundDownToThousands(boostAmount));
  // Checks `isLoading` itself rather than relying on `isWaiting`, so an answer still on its way is
  // not reported as unavailable.
  const unavailable = isLoading || mayBorrow ? undefined : t('lending.creditBoost.unavailable');
  // Used when there is no instant loan entry. During loading it is undefined, which leaves the
  // page without a main button until the right action is known.
  const openLine = isLoading ? undefined : { label: t('lending.credit.noAccount.open'), onPress: openCredit };
  // Icons are paired with lines by position: `more` gets the chevron, `limit` the credit icon,
  // `monthly` the date. A line added without an icon would get `credit`.
  const lines = (['more', 'limit', 'monthly'] as const).map((line, index) => ({
    icon: (['ChevronDoubleUp', 'credit', 'date'] as const)[index] ?? 'credit',
    title: t(`lending.creditBoost.${line}.title`),
    text: t(`lending.creditBoost.${line}.text`),
  }));

  return (
    <FlowWrapper
      hasHeader
      leftComponent={BackButtonProps}
      centerComponent={t('lending.creditAccount.product.creditBoost')}
    >
      {isWaiting ? (
        <CenteredLoadingWheel />
      ) : (
        <UserInputTemplate
          imageComponent={<StepPicture name="comingSoon" isAboveList />}
          subtitle={amount ? t('lending.hub.creditBoost.title', { amount }) : unavailable}
          primaryBtn={loan ? { label: t('lending.creditBoost.button'), onPress: loan.onPress } : openLine}
        >
          <FeatureLines lines={lines} />
        </UserInputTemplate>
      )}
    </FlowWrapper>
  );
}
