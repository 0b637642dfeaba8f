import './texts';
import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBoxView } from '#/designKit/insightsBox/InsightsBoxView';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';

/** Points to the plan that the customer already has for the same product. */
export function ExistingRecurringRuleInsight({ isVisible, ruleId }: { isVisible: boolean; ruleId: string }) {
  const t = useTranslation();
  const link = (
    <TextLink
      text={t('investments.recurringRule.insights.existingRule.link')}
      onPress={() => NavigationService.navigateWithParams(Routes.InvestmentRule, { id: ruleId })}
    />
  );

  return (
    <InsightsBoxView isVisible={isVisible}>
      <Text type="Label2LightBlack">
        {translateWithJsx(t('investments.recurringRule.insights.existingRule.description'), { link })}
      </Text>
    </InsightsBoxView>
  );
}
