/*
 * Loads the linkable banks in the current language, stores them in the iads slice and returns the
 * slice's list with the query's status. Until an answer arrives, the banks stored earlier stay in
 * place.
 */
import { useLayoutEffect } from 'react';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useLocale } from '#/core/texts/useLocale';
import { toBankLocale } from '../bankLocale';
import { useGetConsumerBanksQuery } from '../consentReturn.generated';
import { setConsumerBanks } from '../iadsSlice';
import { toConsumerBanks } from './consumerBanks';

export function useConsumerBanks() {
  const dispatch = useTypedDispatch();
  const query = useGetConsumerBanksQuery({ variables: { locale: toBankLocale(useLocale()) } });
  const { data: listed, ...status } = useQueryState(query, (data) => data.getConsumerBanks);
  // Stores the answer before paint, so the screen does not flash an empty list once loading has
  // ended.
  useLayoutEffect(() => {
    if (listed) dispatch(setConsumerBanks(toConsumerBanks(listed)));
  }, [listed, dispatch]);
  return { banks: useTypedSelector((state) => state.iads.banks), ...status };
}
