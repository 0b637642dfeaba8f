import './texts';
import '../../common/steps/texts';
import { PersonalLoanApplicationPurpose as Purpose } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { ChoiceList } from './ChoiceList';
import { PersonalLoanType } from './personalLoanEnums';

const ICONS: Record<Purpose, KivIconName> = {
  DEBT_CONSOLIDATION: 'balanceTransfer',
  PERSONAL_USE: 'user',
  HOME_RENOVATION: 'home',
  STUDIES: 'education',
  TRAVEL_OR_LEISURE: 'travel',
  OTHER_NEEDS: 'others',
};

const GENERAL = [
  Purpose.PersonalUse,
  Purpose.HomeRenovation,
  Purpose.Studies,
  Purpose.TravelOrLeisure,
  Purpose.OtherNeeds,
];

export const getLoanPurposeTranslation = (purpose: Purpose) =>
  purpose === Purpose.DebtConsolidation
    ? (`personalLoan.application.loanPurpose.${purpose}` as const)
    : (`loanOnCard.purpose.${purpose}` as const);

type Props = {
  loanPurpose: string | undefined;
  handleLoanPurposeChange: (purpose: Purpose) => void;
  loanType?: PersonalLoanType;
};

/** Without side margins. */
export function LoanPurposeList({ loanPurpose, handleLoanPurposeChange, loanType }: Props) {
  const t = useTranslation();
  const purposes =
    loanType === PersonalLoanType.BALANCE_CONSOLIDATION ? [Purpose.DebtConsolidation, ...GENERAL] : GENERAL;
  return (
    <ChoiceList
      label={t('personalLoan.application.loanPurpose.title')}
      options={purposes.map((value) => ({ value, text: t(getLoanPurposeTranslation(value)), icon: ICONS[value] }))}
      selected={loanPurpose}
      onChange={handleLoanPurposeChange}
    />
  );
}
