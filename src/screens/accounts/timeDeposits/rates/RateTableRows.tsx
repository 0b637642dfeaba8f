/*
 * Turns the products of one currency into table rows: getRateProducts filters them and fills in
 * missing tiers, and the rates are formatted here as percentages.
 */
import { Fragment } from 'react';
import { floatToPercentage } from '#/components/numbers/percentages';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { Gradients } from '#/designKit/colors/Gradients';
import { Divider } from '#/designKit/divider/Divider';
import { GradientText } from '#/designKit/text/GradientText';
import { Text } from '#/designKit/text/Text';
import type { TimeDepositProductV5 } from '#/domain/deposits/products/types';
import { useGetTimeDepositProductLabel } from '#/domain/deposits/useTimeDepositProductLabel';
import { getRateProducts } from './getRateProducts';
import { RateRow } from './RateRow';

/**
 * A zero bonus rate leaves its cell blank, while the existing-funds column shows 0.00%; a rate of
 * 0.02 gives 2.00% in either.
 */
const bonusText = (rate: number) => (rate ? floatToPercentage(rate) : '');

type Props = { products: readonly TimeDepositProductV5[] | undefined; currency: CurrencyCode };

export function RateTableRows({ products, currency }: Props) {
  const getLabel = useGetTimeDepositProductLabel();

  // Undefined products give no rows. Dividers go between rows only, hence none before position 0.
  // The key is the term, so two products of one currency with the same term would clash.
  return getRateProducts(products, currency)?.map((row, position) => (
    <Fragment key={`${row.tenor}-${row.tenorUnit}`}>
      {position > 0 && <Divider />}
      <RateTableRow
        tenorTotal={getLabel(row) ?? ''}
        existFundValue={floatToPercentage(row.existingFundRate)}
        newFundValue={bonusText(row.newFundRate)}
        fourHundredKFundValue={bonusText(row.fourHundredKFundRate)}
      />
    </Fragment>
  ));
}

/**
 * fourHundredKFundValue is the large-ticket rate, whatever amount that tier starts from; the
 * products set the boundary.
 */
type RowProps = { tenorTotal: string; existFundValue: string; newFundValue: string; fourHundredKFundValue: string };

function RateTableRow({ tenorTotal, existFundValue, newFundValue, fourHundredKFundValue }: RowProps) {
  return (
    <RateRow
      left={<Text type="Label2LightGrey700">{tenorTotal}</Text>}
      centerLeft={
        <Text type="Label1BoldBlack" hasTabularFigures>
          {existFundValue}
        </Text>
      }
      centerRight={<BonusRate text={newFundValue} colors={Gradients.Deposit.TdNewFund} />}
      right={<BonusRate text={fourHundredKFundValue} colors={Gradients.Deposit.Td400Fund} />}
    />
  );
}

function BonusRate({ text, colors }: { text: string; colors: readonly string[] }) {
  return (
    <GradientText type="Label1BoldBlack" colors={colors} useAngle angle={180} hasTabularFigures>
      {text}
    </GradientText>
  );
}
