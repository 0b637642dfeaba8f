import type { OperationVariables } from '@apollo/client';
import type { useLazyQuery, useMutation, useQuery, useSubscription } from '@apollo/client/react';

// What the generated hooks take. Half an answer is never handed to a screen, so their data is whole or absent.
type WholeData = { returnPartialData?: false };

export type Query<Data, Variables extends OperationVariables> = useQuery.Options<Data, Variables> & WholeData;
export type LazyQuery<Data, Variables extends OperationVariables> = useLazyQuery.Options<Data, Variables> & WholeData;
export type Mutation<Data, Variables extends OperationVariables> = Omit<
  useMutation.Options<Data, Variables>,
  'variables'
>;
export type Subscription<Data, Variables extends OperationVariables> = useSubscription.Options<Data, Variables>;
