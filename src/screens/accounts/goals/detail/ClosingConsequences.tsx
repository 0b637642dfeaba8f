import './texts';
import { StyleSheet, View } from 'react-native';
import { HorizontalAutoHeightCarousel } from '#/components/carousel/HorizontalAutoHeightCarousel';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { DependentsNote } from '#/domain/offboarding/DependentsNote';
import { useGoalDependentsQuery } from '../goals.generated';

const CONSEQUENCES = [
  ['generalGoodbye', 'accounts.close.money'],
  ['noRule', 'accounts.close.rules'],
  ['noActivity', 'accounts.close.history'],
] as const;

export function ClosingConsequences({ goalId }: { goalId: string }) {
  const t = useTranslation();
  const variables = { accountId: goalId, locale: useLocale() };
  const { data: goal, ...status } = useQueryState(
    useGoalDependentsQuery({ variables, fetchPolicy: 'network-only' }),
    (data) => data.goal,
  );
  const { width } = useDimensions();
  const pages = CONSEQUENCES.map(([picture, key]) => ({
    key,
    content: (
      <View style={styles.page}>
        <Illustration imageType={picture} imageSize="FULL_PAGE" />
        <Text type="BodyLightBlack" textAlign="center" mx="XXL">
          {t(key)}
        </Text>
      </View>
    ),
  }));
  return (
    <>
      <HorizontalAutoHeightCarousel pages={pages} width={width} />
      <DependentsNote dependents={goal?.__typename === 'SubAccount' ? goal.dependents : undefined} {...status} />
    </>
  );
}

const styles = StyleSheet.create({ page: { alignItems: 'center', gap: Spacings.S, paddingTop: Spacings.L } });
