/*
 * Tells the user that a rule has been set up, with the rule's details and its category. The texts
 * and icon of the rule come from `useRuleData`, while the title and the actions come from the
 * caller.
 */
import '#/domain/payments/rules/texts';
import { ConfirmationFieldGroup } from '#/components/confirmationFieldGroup/ConfirmationFieldGroup';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ConfirmationTemplateProps } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { ConfirmationTemplateModal } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { getCategoryLabel } from '#/domain/activities/records/activityCategories';
import type { Rule } from '#/domain/payments/rules/Rule';
import { useRuleData } from '#/domain/payments/rules/useRuleData';

type Props = Pick<ConfirmationTemplateProps, 'viewDetails'> & {
  isVisible: boolean;
  titleTS: TextKey;
  /**
   * When absent, the success message still shows, with the category but without the rule's
   * details.
   */
  rule?: Rule;
  onDonePress: () => void;
};

export function AddRuleSuccess({ isVisible, titleTS, rule, viewDetails, onDonePress }: Props) {
  const t = useTranslation();
  // The category is fixed: each rule shown here is labelled as a transfer between own accounts,
  // whatever its type.
  const category = {
    keyTitle: t('payment.payment.transferFields.category'),
    value: getCategoryLabel(t, 'OwnAccountTransfer'),
  };

  return (
    <ConfirmationTemplateModal
      visible={isVisible}
      headerDisplay={{ title: t(titleTS), iconName: 'tick' }}
      primaryBtn={{ label: t('common.cta.done'), onPress: onDonePress }}
      isFooterBlurred={false}
      viewDetails={viewDetails}
    >
      <ConfirmationFieldGroup>
        {rule && <RuleDetails rule={rule} />}
        <ConfirmationFieldGroup.Divider />
        <ConfirmationFieldGroup.Category categories={[category]} />
      </ConfirmationFieldGroup>
    </ConfirmationTemplateModal>
  );
}

/**
 * A component of its own, so that `useRuleData` runs only when there is a rule. Called in the
 * parent, the hook would have to run without one as well.
 */
function RuleDetails({ rule }: { rule: Rule }) {
  const { title, description, primaryIcon } = useRuleData(rule);
  return <ConfirmationFieldGroup.RuleDetails rule={{ title, description, icon: { iconName: primaryIcon } }} />;
}
