/*
 * Shows a yellow note about an account closure in progress, with a button that dispatches the
 * action to resume it.
 */
import '../texts';
import { PageNote } from '#/components/groundPage/PageNote';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { resumeOffboarding } from '#/domain/offboarding/stepActions';

/**
 * The caller decides on visibility and supplies the description; the title and button wording are
 * fixed here.
 */
export function OffboardingInsight({ isVisible, description }: { isVisible: boolean; description: string }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  return (
    <PageNote
      isVisible={isVisible}
      type="yellow"
      title={t('offboarding.insight.title')}
      description={description}
      primaryBtn={{ label: t('offboarding.insight.cta'), onPress: () => dispatch(resumeOffboarding()) }}
    />
  );
}
