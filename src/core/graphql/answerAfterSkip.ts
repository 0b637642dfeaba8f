import type { ObservableQuery, OperationVariables } from '@apollo/client';

/**
 * A query that was skipped and is asked again says that it is loading. The client keeps an answer back that equals the
 * one before the pause, and the screen would load for ever. It doesn't when it has told of the loading too.
 */
export function answerAfterSkip<Data, Variables extends OperationVariables>(
  shown: ObservableQuery<Data, Variables>,
): ObservableQuery<Data, Variables> {
  const reobserve = shown.reobserve.bind(shown);
  shown.reobserve = (options) => {
    if (shown.options.fetchPolicy !== 'standby') return reobserve(options);
    const { notifyOnNetworkStatusChange = false } = shown.options;
    const answer = reobserve({ ...options, notifyOnNetworkStatusChange: true });
    shown.applyOptions({ notifyOnNetworkStatusChange });
    return answer;
  };
  return shown;
}
