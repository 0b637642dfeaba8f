/*
 * Shows the customer's plans in sections and lets them start a new one. The query result decides
 * the content: skeletons or an error while there is no list, the first-time view for an empty
 * list, and otherwise RuleSections, which looks up the basket names itself. The list is fetched
 * again on a pull and on return to the screen. The same list also determines which product types
 * the creation modal is given, and whether the footer that opens it is drawn.
 */
import './texts';
import { Fragment, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { InvestmentRuleProductType } from '#/core/graphql/schema.generated';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Divider } from '#/designKit/divider/Divider';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { LoadingActivityItemSkeleton } from '#/designKit/skeleton/LoadingActivityItemSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { useInvestmentRuleListQuery } from '../../common/rules/investmentRules.generated';
import { setStartsPlans } from '../../state/investmentsSlice';
import { CreationNewInvestmentRulesModal } from './CreationNewInvestmentRulesModal';
import { FirstTimeState } from './FirstTimeState';
import { InvestmentRuleListItem } from './InvestmentRuleListItem';
import { type InvestmentRule, isActivePlan, type RuleSection, useInvestmentRuleSections } from './investmentRules';
import { useAvailablePlanTypes } from './useAvailablePlanTypes';
import { useInvestmentBasketNameProductCodeMap } from './useInvestmentBasketNameProductCodeMap';

/**
 * Only baskets have names that come from a query of their own; the other kinds are named from the
 * product code.
 */
const isOfBasket = ({ productType }: InvestmentRule) => productType === InvestmentRuleProductType.Basket;

const AwaitedRules = () => (
  <>
    <LoadingActivityItemSkeleton />
    <LoadingActivityItemSkeleton />
    <LoadingActivityItemSkeleton />
  </>
);

function RuleSections({ sections }: { sections: readonly RuleSection[] }) {
  // The codes on show are handed to the name lookup, which fetches again if one of them has no
  // name in its answer.
  const baskets = sections.flatMap(({ data }) => data.filter(isOfBasket));
  const { basketNameByProductCode, isLoading } = useInvestmentBasketNameProductCodeMap(
    baskets.map(({ productCode }) => productCode),
  );
  // A long name takes two lines, and is not to push the plans below it away from a finger.
  const isWaiting = useBriefWait(isLoading && baskets.length > 0);
  // This return has to stay below the hooks, which must run in the same order on each render. Once
  // the brief wait is over the sections are drawn even if names are still loading, and then
  // isNameLoading puts a skeleton in the basket rows alone.
  if (isWaiting) return <AwaitedRules />;

  // Titles serve as keys here, and rule ids within a card. The divider goes before each row but
  // the first, so three rows get two dividers.
  return sections.map(({ title, data }) => (
    <View key={title}>
      <Text type="H4MediumBlack" role="heading" mb="S">
        {title}
      </Text>
      <Card disableShadow px="M">
        {data.map((rule, index) => (
          <Fragment key={rule.id}>
            {index > 0 && <Divider />}
            <InvestmentRuleListItem
              rule={rule}
              getProductName={(_, productCode) => basketNameByProductCode[productCode]}
              isNameLoading={(named) => isLoading && isOfBasket(named)}
            />
          </Fragment>
        ))}
      </Card>
    </View>
  ));
}

export function InvestmentRulesV2Screen() {
  const t = useTranslation();
  // The measured height of the footer goes into the bottom padding of the scroll content, so that
  // the last plan can be scrolled clear of the button.
  const footer = useComponentLayout();
  const creation = useIsVisible();
  const availableTypes = useAvailablePlanTypes();
  // With 'cache-and-network' a list from the cache can be drawn at once, while the request still
  // goes out to bring it up to date.
  const {
    data: rules,
    isLoading,
    refetch,
  } = useQueryState(
    useInvestmentRuleListQuery({ fetchPolicy: 'cache-and-network' }),
    ({ investmentRuleList }) => investmentRuleList,
  );
  const refresh = usePullToRefresh([refetch]);
  useRefetchOnReturn(refetch);
  const dispatch = useTypedDispatch();
  // Whoever comes back, or leaves, is no longer on the way to a new plan.
  useRefetchOnReturn(() => dispatch(setStartsPlans(false)));
  // The effect does nothing on mount; it only returns the cleanup, which resets the flag when the
  // screen is unmounted. The return hook above covers the case in which the screen stayed mounted
  // beneath another.
  useEffect(() => () => void dispatch(setStartsPlans(false)), [dispatch]);

  const sections = useInvestmentRuleSections(rules ?? []);
  // Only a running monthly plan takes its type off the list. With stocks and baskets available and
  // one active basket plan, stocks remain; if that basket rule is cancelled or buys only once,
  // both remain. Before the rules have arrived nothing is filtered out.
  const typesWithoutPlan = availableTypes.filter(
    (type) => !rules?.some((rule) => isActivePlan(rule) && rule.productType === type),
  );
  const hasRules = Boolean(rules?.length);

  function drawContent() {
    // Undefined means no answer yet or a failed one, while an empty array is a real answer. As
    // isLoading is looked at only here, a refetch doesn't replace a list already on show with
    // skeletons.
    if (!rules) {
      return isLoading ? <AwaitedRules /> : <ErrorBlock onRetryPress={refetch} />;
    }
    if (!hasRules) return <FirstTimeState availableProductTypes={availableTypes} />;
    return <RuleSections sections={sections} />;
  }

  // The footer is tied to hasRules because the first-time view has its own way to start a plan.
  // The modal is mounted in either case and is opened through the shared creation state.
  return (
    <GroundPage title={t('investments.recurringRule.rulesList.title')}>
      <PullToRefresh {...refresh}>
        <ScrollView contentContainerStyle={[styles.content, { paddingBottom: footer.height + Spacings.L }]}>
          {drawContent()}
        </ScrollView>
      </PullToRefresh>
      {hasRules && availableTypes.length > 0 && (
        <CtaFooter
          primaryBtn={{ label: t('investments.recurringRule.createNewPlan.button'), onPress: creation.show }}
          onLayout={footer.onLayout}
        />
      )}
      <CreationNewInvestmentRulesModal drawer={creation} productTypesWithoutExistingActiveRules={typesWithoutPlan} />
    </GroundPage>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: Spacings.L, padding: Spacings.L } });
