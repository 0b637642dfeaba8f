import '#/domain/payments/rules/repayment/texts';
import '../texts';
import { CardsInTurn, Turn } from '#/components/cardPage/CardsInTurn';
import { ErrorCard } from '#/components/listingCard/ErrorCard';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { Text } from '#/designKit/text/Text';
import { RulesList } from '#/domain/payments/rules/RulesList';
import type { CreditRules } from '#/domain/payments/rules/repayment/useCreditRules';
import { CreditApplicationClosed } from '../../home/applicationStates';

export function CreditRulesList({ rules }: { rules: CreditRules }) {
  const t = useTranslation();
  const { savingRules, pastRules, activeCount, maxCount, isRepaymentLoading } = rules;

  if (rules.rulesError || rules.accountsError) {
    return (
      <ErrorCard
        title={t('lending.credit.rules.label')}
        refetch={rules.rulesError ? rules.rulesRefetch : rules.accountRefetch}
      />
    );
  }
  return (
    <>
      <CardsInTurn>
        <Turn isSettled={!isRepaymentLoading}>
          {rules.isClosed ? (
            <CreditApplicationClosed />
          ) : (
            <>
              <Card disableShadow>
                <RulesList
                  isPressable
                  rules={savingRules}
                  isLoading={isRepaymentLoading}
                  noItemsDescriptionTS="lending.credit.noRepaymentRule.title"
                />
              </Card>
              {!isRepaymentLoading && (
                <Button label={t('lending.credit.addRepaymentRule')} onPress={rules.onAddPress} />
              )}
            </>
          )}
        </Turn>
        <Turn isSettled={maxCount !== undefined}>
          {maxCount !== undefined && !isRepaymentLoading && (
            <Text type="Label2LightGrey700" px="XS">
              {t('lending.credit.rules.footer', { count: activeCount, max: maxCount })}
            </Text>
          )}
        </Turn>
        <Turn isSettled={!isRepaymentLoading}>
          {pastRules.length > 0 && (
            <>
              <Text type="H4MediumBlack" role="heading" mt="S">
                {t('lending.credit.rules.past')}
              </Text>
              <Card disableShadow>
                <RulesList isPressable rules={pastRules} noItemsDescriptionTS="lending.credit.noRepaymentRule.title" />
              </Card>
            </>
          )}
        </Turn>
      </CardsInTurn>
      {rules.errorAlert}
    </>
  );
}
