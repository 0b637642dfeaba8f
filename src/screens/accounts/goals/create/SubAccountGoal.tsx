import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import type { Target } from '../target/TargetFields';
import { isValidTarget, TargetFields } from '../target/TargetFields';

type Props = { target: Target; updateSubAccountParams: (change: Target) => void; onNextPress: () => void };

export function SubAccountGoal({ target, updateSubAccountParams, onNextPress }: Props) {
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
        <TargetFields target={target} onChange={updateSubAccountParams} />
      </FieldGroup>
    </UserInputTemplate>
  );
}
