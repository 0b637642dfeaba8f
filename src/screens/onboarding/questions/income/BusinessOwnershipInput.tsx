/*
 * Collects the details of a business that the applicant's income comes from. The draft belongs to
 * the parent: useFieldProps ties an input to a draft field by name, and edits go up through
 * onChange as partial changes. Two inputs need more than that: the structure, which governs a
 * dependent text field, and the founding year, which is spread over two draft fields.
 */
import { type KeyedInputProps, KeyedOptionsInput } from '#/components/drawerOptionsInput/KeyedOptionsInput';
import { OccupationSectorInput } from '#/components/occupation/OccupationSectorInput';
import {
  type BusinessOwnershipIncomeInput,
  CustomerBusinessStructureType,
  type OwnershipShare,
} from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { AmountRangeInput } from '../accountUse/RangeInputs';
import { BusinessEstablishmentYearInput } from './BusinessEstablishmentYearInput';
import { CountryField, type DetailInputProps, MandatoryTextField, useFieldProps } from './detailFields';
import './texts';

const { SoleProprietorship, Partnership, PrivateCompany, ListedCompany, Other } = CustomerBusinessStructureType;
/**
 * The list shows the structures in this order.
 */
const STRUCTURES = [SoleProprietorship, Partnership, PrivateCompany, ListedCompany, Other];
/**
 * The values are also the ends of text keys, such as onboarding.ownershipShare.UP_TO_25, so a new
 * share needs a text too.
 */
const SHARES: readonly OwnershipShare[] = ['UP_TO_25', 'UP_TO_50', 'UP_TO_75', 'UP_TO_100'];
/**
 * With as const the names stay literal types, so they can serve both as draft fields and as parts
 * of text keys.
 */
const COUNTRIES = ['countryOfIncorporation', 'countryOfRegistration', 'countryOfMajorBusinessOperations'] as const;

function BusinessStructureTypeInput(props: KeyedInputProps<CustomerBusinessStructureType>) {
  const t = useTranslation();
  return <KeyedOptionsInput {...props} keys={STRUCTURES} titleOf={(key) => t(`onboarding.businessStructure.${key}`)} />;
}

/**
 * Choosing a structure other than Other clears otherBusinessStructure in the same change, or text
 * from a field no longer shown would stay in the draft. Choosing Other leaves that key out of the
 * change: spreading false adds nothing. This onChange has to follow the spread of field(...) to
 * take the place of the one in there.
 */
export function BusinessOwnershipInput(props: DetailInputProps<BusinessOwnershipIncomeInput>) {
  const { draft, onChange, isDisabled } = props;
  const t = useTranslation();
  // Takes the draft field's name and the key of its text, and returns the props for the input.
  const field = useFieldProps(props);

  return (
    <>
      <MandatoryTextField {...field('companyName', 'onboarding.sourceOfIncomeBusinessOwnership.companyName')} />
      <OccupationSectorInput
        {...field('natureOfBusiness', 'onboarding.sourceOfIncomeBusinessOwnership.natureOfBusiness')}
      />
      <BusinessStructureTypeInput
        {...field('businessStructureType', 'onboarding.sourceOfIncomeBusinessOwnership.structure')}
        onChange={(businessStructureType) =>
          onChange({
            businessStructureType,
            ...(businessStructureType !== Other && { otherBusinessStructure: undefined }),
          })
        }
      />
      {draft.businessStructureType === Other && (
        <MandatoryTextField
          {...field('otherBusinessStructure', 'onboarding.sourceOfIncomeBusinessOwnership.otherStructure')}
        />
      )}
      <BusinessEstablishmentYearInput
        placeholder={t('onboarding.sourceOfIncomeBusinessOwnership.year')}
        year={draft.businessEstablishmentDateYear}
        isBefore1981={draft.businessEstablishmentDateIsBefore1981 === true}
        onYearChange={(year) => onChange({ businessEstablishmentDateYear: year })}
        onIsBefore1981Change={(isBefore) => onChange({ businessEstablishmentDateIsBefore1981: isBefore })}
        isDisabled={isDisabled}
      />
      {COUNTRIES.map((name) => (
        <CountryField key={name} {...field(name, `onboarding.sourceOfIncomeBusinessOwnership.${name}`)} />
      ))}
      <KeyedOptionsInput<OwnershipShare>
        {...field('ownershipPercentage', 'onboarding.sourceOfIncomeBusinessOwnership.ownership')}
        keys={SHARES}
        titleOf={(share) => t(`onboarding.ownershipShare.${share}`)}
      />
      <AmountRangeInput
        {...field('capitalPaidToAcquireOrEstablish', 'onboarding.sourceOfIncomeBusinessOwnership.capital')}
      />
      <AmountRangeInput {...field('totalAnnualBusinessIncome', 'onboarding.sourceOfIncomeBusinessOwnership.income')} />
    </>
  );
}
