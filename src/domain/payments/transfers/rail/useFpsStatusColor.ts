import { PaymentRailStatusColorCodeEnum } from '#/core/graphql/schema.generated';
import { useGetPaymentRailStatusQuery } from './rail.generated';

/** Green while there is no answer: the bank checks the rail again when it pays. */
export function useFpsStatusColor(
  known: PaymentRailStatusColorCodeEnum = PaymentRailStatusColorCodeEnum.Green,
): PaymentRailStatusColorCodeEnum {
  const { data } = useGetPaymentRailStatusQuery({ fetchPolicy: 'network-only' });
  return data?.paymentRailStatus.colorCode ?? known;
}
