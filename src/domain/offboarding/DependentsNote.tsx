import './texts';
import { StyleSheet, View } from 'react-native';
import { DependentOutcome } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

type Dependent = { title: string; outcome: DependentOutcome };

const OUTCOMES = [DependentOutcome.HoldsUp, DependentOutcome.GoesOn, DependentOutcome.Ends];

type Props = {
  dependents?: readonly Dependent[];
  /** The reading failed, so nobody knows what there is. */
  hasError?: boolean;
  refetch?: () => unknown;
};

/** Names what rests on an account that the customer is about to close, and what becomes of it. */
export function DependentsNote({ dependents = [], hasError, refetch }: Props) {
  const t = useTranslation();
  if (hasError)
    return (
      <ErrorBlock imageSize="MODULE" titleWhenOnline={t('offboarding.dependents.unknown')} onRetryPress={refetch} />
    );
  return (
    <View style={styles.notes}>
      {OUTCOMES.map((wanted) => {
        const titles = dependents.filter(({ outcome }) => outcome === wanted).map(({ title }) => title);
        return (
          <InsightsBox
            key={wanted}
            isVisible={titles.length > 0}
            hasPointer={false}
            borderRadius={Theme.borderRadius.l}
            type="blue"
            title={t(`offboarding.dependents.${wanted}`)}
            description={titles.join('\n')}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ notes: { gap: Spacings.S, padding: Spacings.L } });
