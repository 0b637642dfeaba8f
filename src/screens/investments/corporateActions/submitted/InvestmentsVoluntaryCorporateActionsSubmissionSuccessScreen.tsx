/*
 * Confirms a subscription to new shares: what was subscribed, what it costs, and a few questions
 * with their answers. The figures come from the route params, so nothing is fetched here. The two
 * text imports run for their effect, as they bring in the texts of this screen and those of the
 * detail screen.
 */
import './texts';
import '../detail/texts';
import { ConfirmationFieldGroup } from '#/components/confirmationFieldGroup/ConfirmationFieldGroup';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { Text } from '#/designKit/text/Text';
import { getRightsIssueConfirmationBreakdownKeyValues, getSubscriptionKeyValues } from '../detail/detailTexts';
import { Item } from './Item';

/**
 * Builds the text keys from a name, so `timing` gives `submission.info.timing.title` and
 * `submission.info.timing.content` under the common prefix. The results are plain strings, so the
 * compiler won't catch a name without texts. The order here is the order on screen.
 */
const ITEMS = ['timing', 'change', 'price'].map((name) => ({
  title: `investments.voluntaryCorporateActions.submission.info.${name}.title`,
  content: `investments.voluntaryCorporateActions.submission.info.${name}.content`,
}));

/** The end of a first subscription to a rights issue. */
export function InvestmentsVoluntaryCorporateActionsSubmissionSuccessScreen({
  route,
}: ScreenProps<'InvestmentsVoluntaryCorporateActionsSubmissionSuccess'>) {
  const { corporateAction, subscribedShares, fee, totalAmount } = route.params;
  const t = useTranslation();
  const locale = useLocale();

  // Both groups of rows get the same `totalAmount`, which already contains the fee. The fee goes
  // along to the breakdown separately and must not be added again. The title key serves as the
  // React key, so the names in `ITEMS` must stay distinct.
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('investments.voluntaryCorporateActions.submission.success.title'),
      }}
      primaryBtn={{ label: t('common.cta.gotIt'), onPress: () => NavigationService.goBack() }}
    >
      <ConfirmationFieldGroup>
        <ConfirmationFieldGroup.Category
          categories={[
            ...getSubscriptionKeyValues(t, locale, corporateAction, subscribedShares, totalAmount),
            ...getRightsIssueConfirmationBreakdownKeyValues(t, corporateAction.ric, totalAmount, fee),
          ]}
          spacingStyle="compact"
        />
        <ConfirmationFieldGroup.Divider />
      </ConfirmationFieldGroup>
      {ITEMS.map((item) => (
        <Item key={item.title} item={item} />
      ))}
      <Text type="Label2LightGrey700" mt="M">
        {t('investments.voluntaryCorporateActions.submission.acknowledgement')}
      </Text>
    </ConfirmationTemplate>
  );
}
