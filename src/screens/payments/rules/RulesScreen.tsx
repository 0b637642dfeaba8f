/*
 * Shows a full list of rules with a footer, or an error page in its place. The caller owns the
 * data and the texts and passes both in.
 */
import '#/domain/payments/rules/texts';
import { CardsPage } from '#/components/cardPage/CardsPage';
import type { PullToRefreshQuery } from '#/core/graphql/usePullToRefresh';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Text } from '#/designKit/text/Text';
import type { Rule } from '#/domain/payments/rules/Rule';
import { RulesList } from '#/domain/payments/rules/RulesList';

type Props = {
  /**
   * Undefined until first loaded. An empty list counts as loaded and brings up the empty text and
   * the footer.
   */
  rules: readonly Rule[] | undefined;
  loading: boolean;
  hasError: boolean;
  onErrorRefetch: () => unknown;
  onPullToRefresh: readonly PullToRefreshQuery[];
  emptyTS: TextKey;
  footerTS: TextKey;
};

/** All rules of one kind. */
export function RulesScreen({ rules, loading, hasError, onErrorRefetch, onPullToRefresh, emptyTS, footerTS }: Props) {
  const t = useTranslation();
  // Comes before the list, so an error hides even rules that are already there.
  if (hasError) return <FullscreenError withNavbar refetch={onErrorRefetch} />;
  // The list counts as loading only while it has no rules, so a refresh leaves the present ones in
  // view.
  return (
    <CardsPage title={t('payment.rules.label')} onPullToRefresh={onPullToRefresh}>
      <Card disableShadow>
        <RulesList isPressable rules={rules} isLoading={loading && !rules} noItemsDescriptionTS={emptyTS} />
      </Card>
      {rules && (
        <Text type="Label2LightGrey700" px="XS">
          {t(footerTS)}
        </Text>
      )}
    </CardsPage>
  );
}
