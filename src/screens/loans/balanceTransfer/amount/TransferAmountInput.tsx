import '../texts';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { useGetCreditAccountMetadataQuery } from '#/domain/credit/credit.generated';
import { inWholeHkd } from '../../common/loanAmounts';
import type { TransferProduct } from '../TransferProduct';
import type { ChosenBill } from '../transferChoices';
import { AmountInputErrorInsightBox } from './AmountInputErrorInsightBox';
import { type AmountError, ERROR_MAP, mostOf, type TransferLimits } from './amountChecks';

export type AmountEntry = {
  product: TransferProduct;
  chosen: ChosenBill;
  limits: TransferLimits;
  amount: number | undefined;
  onChange: (amount: number | undefined) => void;
};

type Props = AmountEntry & { error: AmountError | undefined };

export function TransferAmountInput({ chosen, limits, amount, onChange, error }: Props) {
  const t = useTranslation();
  const stories = useGetCreditAccountMetadataQuery().data?.creditAccountMetadata.stories;
  return (
    <>
      <HeadlineAmountInput
        label={t('lending.balanceTransfer.application.amount.label')}
        currency={CurrencyCode.HKD}
        value={amount}
        onChange={onChange}
        helperText={t('lending.balanceTransfer.application.amount.upTo', {
          amount: inWholeHkd(mostOf(chosen.bill, limits)),
        })}
        errorMessage={error && t(ERROR_MAP[error.errorCode], error.interpolate)}
      />
      {error && (
        <AmountInputErrorInsightBox
          {...error}
          canApplyForLimitUpdate={stories?.showCreditLimitIncreaseStory ?? false}
        />
      )}
    </>
  );
}
