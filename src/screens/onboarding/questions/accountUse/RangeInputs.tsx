/*
 * Offers the monthly amount and the number of transactions as ranges to pick from, with translated
 * titles.
 */
import { type KeyedInputProps, KeyedOptionsInput } from '#/components/drawerOptionsInput/KeyedOptionsInput';
import type { MoneyRange, TransactionVolumeRange } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import './texts';

/**
 * Ranges go upwards, each beginning where the one before ends. The array type doesn't demand
 * completeness: a range new in the schema stays out until it is listed.
 */
const AMOUNTS: readonly MoneyRange[] = ['UNDER_50K', 'UNDER_200K', 'UNDER_500K', 'UNDER_1M', 'FROM_1M'];
const VOLUMES: readonly TransactionVolumeRange[] = ['UP_TO_10', 'UP_TO_30', 'UP_TO_100', 'OVER_100'];

export function AmountRangeInput(props: KeyedInputProps<MoneyRange>) {
  const t = useTranslation();
  return <KeyedOptionsInput {...props} keys={AMOUNTS} titleOf={(range) => t(`onboarding.amountRange.${range}`)} />;
}

export function VolumeRangeInput(props: KeyedInputProps<TransactionVolumeRange>) {
  const t = useTranslation();
  return <KeyedOptionsInput {...props} keys={VOLUMES} titleOf={(range) => t(`onboarding.volumeRange.${range}`)} />;
}
