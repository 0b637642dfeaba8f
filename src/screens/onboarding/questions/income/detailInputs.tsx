/*
 * Lays out the fields of each kind of income except business ownership. Each form gets a partial
 * draft and a change handler, and useFieldProps ties every control to one field of that draft. No
 * form keeps state or validates the answer as a whole; that is left to the step that renders it.
 */
import { type KeyedInputProps, KeyedOptionsInput } from '#/components/drawerOptionsInput/KeyedOptionsInput';
import { OccupationSectorInput } from '#/components/occupation/OccupationSectorInput';
import { YearRangeInput } from '#/components/occupation/YearInputs';
import type {
  FamilyRelationship,
  FamilySupportIncomeInput,
  IncomeInvestmentType,
  InvestmentIncomeInput,
  OtherIncomeInput as OtherIncome,
  PreviousEmploymentIncomeInput,
  PropertyIncomeInput,
} from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { AmountRangeInput } from '../accountUse/RangeInputs';
import { CountryField, type DetailInputProps, MandatoryTextField, useFieldProps } from './detailFields';
import '#/components/occupation/texts';
import './texts';

/**
 * Sets which investment types are offered and in what order. The compiler rejects an unknown type
 * here but does not notice one that is left out, so a type added to the schema must be added by
 * hand, with its text.
 */
const INVESTMENTS: readonly IncomeInvestmentType[] = [
  'STOCKS',
  'FUNDS',
  'BONDS',
  'DEPOSITS',
  'INSURANCE',
  'DIGITAL_ASSETS',
];
/**
 * As with the investments, a relationship that is missing from this list cannot be chosen and
 * causes no compile error.
 */
const RELATIONSHIPS: readonly FamilyRelationship[] = ['SPOUSE', 'PARENT', 'CHILD', 'SIBLING', 'OTHER_RELATIVE'];

/**
 * Titles are looked up by key, so STOCKS shows the text of 'onboarding.investmentType.STOCKS'.
 */
function InvestmentTypeInput(props: KeyedInputProps<IncomeInvestmentType>) {
  const t = useTranslation();
  return <KeyedOptionsInput {...props} keys={INVESTMENTS} titleOf={(key) => t(`onboarding.investmentType.${key}`)} />;
}

/**
 * The field names are checked against the answer type, and each value keeps the type of its field,
 * so a control that is bound to the wrong field fails to compile.
 */
export function InvestmentInput(props: DetailInputProps<InvestmentIncomeInput>) {
  const field = useFieldProps(props);
  return (
    <>
      <InvestmentTypeInput {...field('investmentType', 'onboarding.sourceOfIncomeInvestment.type')} />
      <CountryField {...field('location', 'onboarding.sourceOfIncomeInvestment.location')} />
      <AmountRangeInput {...field('totalAnnualIncome', 'onboarding.sourceOfIncomeInvestment.income')} />
    </>
  );
}

/**
 * The sector's label has a key that this folder's texts do not define; the other labels come from
 * there.
 */
export function PreviousEmploymentInput(props: DetailInputProps<PreviousEmploymentIncomeInput>) {
  const field = useFieldProps(props);
  return (
    <>
      <MandatoryTextField {...field('employer', 'onboarding.sourceOfIncomePreviousEmployment.employer')} />
      <OccupationSectorInput {...field('sector', 'common.occupation.sector')} />
      <MandatoryTextField {...field('jobTitle', 'onboarding.sourceOfIncomePreviousEmployment.jobTitle')} />
      <YearRangeInput {...field('yearsEmployed', 'onboarding.sourceOfIncomePreviousEmployment.years')} />
      <AmountRangeInput {...field('lastAnnualIncome', 'onboarding.sourceOfIncomePreviousEmployment.income')} />
    </>
  );
}

export function PropertyInput(props: DetailInputProps<PropertyIncomeInput>) {
  const field = useFieldProps(props);
  return (
    <>
      <CountryField {...field('location', 'onboarding.sourceOfIncomeProperty.location.placeholder')} />
      <AmountRangeInput
        {...field('totalAnnualRentalIncome', 'onboarding.sourceOfIncomeProperty.totalAnnualRentalIncome.placeholder')}
      />
    </>
  );
}

/**
 * Holds the two fields about the person, apart from the amount. It binds its own fields from the
 * same props as its parent.
 */
function FamilyMemberInput(props: DetailInputProps<FamilySupportIncomeInput>) {
  const t = useTranslation();
  const field = useFieldProps(props);
  return (
    <>
      <MandatoryTextField {...field('memberName', 'onboarding.sourceOfIncomeSupportByFamily.name')} />
      <KeyedOptionsInput<FamilyRelationship>
        {...field('relationship', 'onboarding.sourceOfIncomeSupportByFamily.relationship')}
        keys={RELATIONSHIPS}
        titleOf={(key) => t(`onboarding.familyRelationship.${key}`)}
      />
    </>
  );
}

/**
 * Passes its props on unchanged, so the member's fields and the amount are written to one draft
 * and judged together by supportByFamilySchema.
 */
export function SupportByFamilyInput(props: DetailInputProps<FamilySupportIncomeInput>) {
  const field = useFieldProps(props);
  return (
    <>
      <FamilyMemberInput {...props} />
      <AmountRangeInput {...field('totalAnnualSupport', 'onboarding.sourceOfIncomeSupportByFamily.amount')} />
    </>
  );
}

/**
 * The schema's type is imported as OtherIncome because this component already uses the name
 * OtherIncomeInput.
 */
export function OtherIncomeInput(props: DetailInputProps<OtherIncome>) {
  const field = useFieldProps(props);
  return (
    <>
      <MandatoryTextField {...field('specification', 'onboarding.sourceOfIncomeOther.specification.placeholder')} />
      <CountryField {...field('location', 'onboarding.sourceOfIncomeOther.location.placeholder')} />
      <AmountRangeInput {...field('totalIncome', 'onboarding.sourceOfIncomeOther.totalIncome.placeholder')} />
    </>
  );
}
