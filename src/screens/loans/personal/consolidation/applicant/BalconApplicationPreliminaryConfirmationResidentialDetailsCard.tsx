/*
 * Shows the home address and the type of residence on the page before the preliminary check, with
 * a link to the screen that edits them. It only displays what its parent passes in, and has no
 * state or loading of its own.
 */
import '../texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { TextLink } from '#/designKit/textLink/TextLink';
import type { PersonalLoanResidentialType } from '../../common/personalLoanEnums';
import { PersonalLoanApplicationConfirmationReviewSectionCard } from '../../common/review/PersonalLoanApplicationConfirmationReviewSectionCard';

/**
 * The type of residence may be absent. Its row then stays, with an empty value, because a text key
 * built from undefined would match no option. A given type picks its wording by completing the
 * `residentialDetails.options.` key, so the enum's values and those keys must agree.
 */
type Props = { residentialAddress: string; residentialType?: PersonalLoanResidentialType };

export function BalconApplicationPreliminaryConfirmationResidentialDetailsCard({
  residentialAddress,
  residentialType,
}: Props) {
  const t = useTranslation();
  return (
    <PersonalLoanApplicationConfirmationReviewSectionCard
      heading={t('personalLoan.balcon.application.preliminaryConfirmation.residentialDetails.title')}
      action={
        <TextLink
          type="Label1MediumBrand"
          text={t('personalLoan.balcon.application.edit')}
          onPress={() => NavigationService.navigateWithParams(Routes.BalconApplicationEditResidentialDetailsScreen)}
        />
      }
      items={[
        {
          label: t('personalLoan.balcon.application.preliminaryConfirmation.residentialDetails.label.address'),
          value: residentialAddress,
        },
        {
          label: t('personalLoan.balcon.application.preliminaryConfirmation.residentialDetails.label.status'),
          value: residentialType
            ? t(`personalLoan.balcon.application.residentialDetails.options.${residentialType}`)
            : '',
        },
      ]}
    />
  );
}
