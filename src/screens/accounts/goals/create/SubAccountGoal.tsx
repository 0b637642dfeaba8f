import './texts';
import type { Day } from '#/components/dates/hongKongTime';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import type { Target } from '../target/TargetFields';
import { isValidTarget, TargetFields } from '../target/TargetFields';

type Props = {
  target: Target;
  /** The first day of the saving rule. */
  earliestDate?: Day;
  onChange: (change: Target) => void;
  onNextPress: () => void;
};

export function SubAccountGoal({ target, earliestDate, onChange, onNextPress }: Props) {
  const t = useTranslation();
  return (
    <UserInputTemplate
      imageComponent={<Illustration imageType="noGoal" imageSize="MODULE" />}
      title={t('accounts.create.goal.title')}
      description={t('accounts.create.goal.description')}
      keyboardShouldPersistTaps="handled"
      primaryBtn={{ label: t('common.cta.next'), isDisabled: !isValidTarget(target), onPress: onNextPress }}
    >
      <FieldGroup isInset>
        <TargetFields target={target} earliestDate={earliestDate} onChange={onChange} />
      </FieldGroup>
    </UserInputTemplate>
  );
}
