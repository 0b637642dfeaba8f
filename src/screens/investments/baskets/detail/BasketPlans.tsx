/*
 * Loads the customer's active plans for one basket template and lists them, each row leading to
 * the plan's own page. The query sits in a hook apart from the component, so that the screen can
 * call it, hand the plans down and add the refetch to its own pull to refresh. A plan with run
 * days is described as monthly with those days, one without as a single order.
 */
import '#/domain/investments/baskets/texts';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { InvestmentRuleStatus } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTranslation } from '#/core/texts/useTranslation';
import { ListItem } from '#/designKit/listItem/ListItem';
import { SectionHeader } from '#/designKit/sectionHeader/SectionHeader';
import type { BasketTemplateIdentifier } from '#/domain/investments/baskets/BasketTemplateIdentifier';
import { useRunDaysText } from '../../plans/controls/useRunDaysText';
import { useInvestmentBasketOrdersQuery } from '../common/baskets.generated';

/**
 * Call this in the screen rather than in BasketPlans: the list returns null at times, yet the
 * query and its refetch are needed throughout.
 */
export function useBasketPlans({ source, name }: BasketTemplateIdentifier) {
  // The filter for active rules is part of the query's input, so the rows below need no check of a
  // plan's status.
  const { data, refetch } = useQueryState(
    useInvestmentBasketOrdersQuery({
      variables: {
        input: { templateSource: source, templateName: name, investmentRuleStatus: InvestmentRuleStatus.Active },
      },
      fetchPolicy: 'cache-and-network',
    }),
    ({ investmentBasketOrders }) => investmentBasketOrders,
  );
  // A plan may have been changed or ended on its own page.
  useRefetchOnReturn(refetch);
  // Loading, failure and having no plans all come out as an empty list here, unless earlier data
  // is still held.
  return { plans: data ?? [], refetch };
}

type Props = {
  /**
   * Taken from the hook's return type, so a change to the query's fields reaches the rows without
   * a second declaration.
   */
  plans: ReturnType<typeof useBasketPlans>['plans'];
  /** What stands above is still to come, and would push the plans away from a finger. */
  isHeldBack: boolean;
};

/** The customer's running plans for a template. Nothing without one, or while they are unknown. */
export function BasketPlans({ plans, isHeldBack }: Props) {
  const t = useTranslation();
  // Returns a function that takes the days and a callback, which puts the written days into the
  // monthly sentence. It is called just for a plan whose daysOfMonth is not empty.
  const writeRunDays = useRunDaysText();
  // Must stay below the hooks, since isHeldBack changes between renders.
  if (isHeldBack || plans.length === 0) return null;

  return (
    <View style={styles.section}>
      <SectionHeader
        title={t('investments.assetBasket.basketDetails.plans')}
        rightButton={{
          label: t('investments.assetBasket.basketDetails.plans.all'),
          onPress: () => NavigationService.navigateWithParams(Routes.InvestmentRulesV2),
        }}
      />
      {plans.map(({ id, amount, daysOfMonth }) => (
        <ListItem
          key={id}
          title={amountWithCurrency(amount.amount, amount.currency)}
          titleDefaultFontType="BodyMediumBlack"
          description={
            daysOfMonth.length > 0
              ? writeRunDays(daysOfMonth, (days) => t('investments.assetBasket.order.frequency.monthly', { days }))
              : t('investments.assetBasket.order.frequency.oneTime')
          }
          rightIcon="chevronForward"
          onPress={() => NavigationService.navigateWithParams(Routes.InvestmentRule, { id })}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ section: { alignSelf: 'stretch' } });
