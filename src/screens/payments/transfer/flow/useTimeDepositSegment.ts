/*
 * Reads the customer's time deposit segment, hands out its id as segmentId and passes the query's
 * status on unchanged.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { useCustomerTimeDepositSegmentV5Query } from './flow.generated';

export function useTimeDepositSegment() {
  const { data, ...status } = useQueryState(
    useCustomerTimeDepositSegmentV5Query(),
    ({ customerTimeDepositSegmentV5 }) => customerTimeDepositSegmentV5.segmentId,
  );
  return { segmentId: data, ...status };
}
