/*
 * Rules about an occupation as plain functions without state. `getRequirement` looks up what a
 * status asks for in one country, and callers turn its answer into flags.
 * `checkIfOccupationIsValid` then takes those flags together with the values and tells whether
 * everything required is there.
 */
import type { ReferenceDataState } from '#/core/referenceData/referenceDataSlice';
import type { OccupationFieldsFragment } from './occupation.generated';

/**
 * Fields may be missing or null, so a record with only some details fits too.
 */
export type StoredOccupation = { [Field in keyof OccupationFieldsFragment]?: OccupationFieldsFragment[Field] | null };

type RequirementQuery = {
  occupationStatusKey: string | null | undefined;
  idIssuingCountry: string;
  occupationStatuses: Readonly<Record<string, ReferenceDataState['occupationStatuses'][number]>>;
};

/**
 * Gives undefined when no status is chosen, when the status is not in the map, or when it has no
 * entry for the country. Callers treat these cases alike, as nothing being required.
 */
export function getRequirement({ occupationStatusKey, idIssuingCountry, occupationStatuses }: RequirementQuery) {
  const status = occupationStatusKey ? occupationStatuses[occupationStatusKey] : undefined;
  return status?.requirements.find((requirement) => requirement.idIssuingCountry === idIssuingCountry);
}

type TextField = `occupation${'Status' | 'Sector' | 'Subtype'}` | 'companyOrEmployer' | 'jobTitle' | 'schoolName';
type Requirable =
  | 'Sector'
  | 'Subtype'
  | 'Income'
  | 'Company'
  | 'JobTitle'
  | 'TotalYearsOfWorkExperience'
  | 'StudyLocation'
  | 'SchoolName'
  | 'TargetedGraduationYear';

type OccupationCheck = Partial<
  Record<TextField | 'totalYearsOfWorkExperience' | 'studyLocation', string> &
    Record<'income' | 'targetedGraduationYear', number> &
    Record<`is${Requirable}Required` | `contains${'JobTitle' | 'CompanyOrEmployer'}Error`, boolean>
>;

export function checkIfOccupationIsValid(form: OccupationCheck): boolean {
  // Each pair holds whether a field is needed and something truthy if it is given. Income is
  // compared instead of tested for truth, so 0 passes. A school name of blanks counts as missing.
  const rules = [
    [true, form.occupationStatus],
    [form.isSectorRequired, form.occupationSector],
    [form.isSubtypeRequired, form.occupationSubtype],
    [form.isIncomeRequired, form.income !== undefined && form.income >= 0],
    [form.isCompanyRequired, form.companyOrEmployer && !form.containsCompanyOrEmployerError],
    [form.isJobTitleRequired, form.jobTitle && !form.containsJobTitleError],
    [form.isTotalYearsOfWorkExperienceRequired, form.totalYearsOfWorkExperience],
    [form.isStudyLocationRequired, form.studyLocation],
    [form.isSchoolNameRequired, form.schoolName?.trim()],
    [form.isTargetedGraduationYearRequired, form.targetedGraduationYear],
  ];
  // A missing flag works like false: such a field passes whatever its value.
  return rules.every(([isRequired, isGiven]) => !isRequired || isGiven);
}
