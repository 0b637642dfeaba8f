/*
 * Holds an occupation while the customer edits it and turns it into the input to send. The chosen
 * status is passed to one `useInputField` per detail, so changing it decides which details keep a
 * value. Sector and subtype are tied together here, because the subtype depends on the sector and
 * not on the status. On each render the values and their flags go through
 * `checkIfOccupationIsValid`, and `toOccupationInput` builds a result only when that has passed.
 */
import { useState } from 'react';
import { CountryIsoAlpha2Codes } from '#/components/address/CountryIsoAlpha2Codes';
import { CurrencyCode, OccupationField, type OccupationInput } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import { checkIfOccupationIsValid, type StoredOccupation } from './occupationRules';
import { useInputField } from './useInputField';
import { useOccupationCheckHelpers } from './useOccupationCheckHelpers';
import { useValidators } from './useValidators';

type Options = { occupation?: StoredOccupation | null; idIssuingCountry: string };

export type OccupationInputState = ReturnType<typeof useOccupationInputState>;

/** An occupation under edit. It is seeded once, so mount it when the bank's record is there. */
export function useOccupationInputState({ occupation: saved, idIssuingCountry }: Options) {
  const { mandatoryEnglish, nonNegative } = useValidators();
  const { checkIsSubtypeIsRequired } = useOccupationCheckHelpers(idIssuingCountry);
  // The chosen status must be in this list to count. While the list is empty, even a saved status
  // leaves the form invalid.
  const statuses = useTypedSelector((state) => state.referenceData.occupationStatuses);
  const [status, setStatus] = useState(saved?.status ?? undefined);
  // Kept apart from the subtype that is handed out. Before the sectors arrive no subtype is
  // required, and the saved one has to last until then.
  const [chosenSubtype, setSubtype] = useState(saved?.subtype ?? undefined);

  // The options that the fields share. They get the same status, so a change reaches them in one
  // render.
  const field = <Value>(fieldName: OccupationField, initialValue: Value | null | undefined) => ({
    idIssuingCountry,
    occupationStatusKey: status,
    fieldName,
    initialValue,
  });
  const sector = useInputField(field(OccupationField.OccupationSector, saved?.sector));
  // The validator only supplies the message here. Validity is judged on the number itself, so an
  // untouched field without an income still blocks the form.
  const income = useInputField({
    ...field(OccupationField.AvgMonthlyIncome, saved?.avgMonthlyIncome),
    validate: nonNegative,
  });
  // Here the message does count towards validity. It exists only after a change, so a saved
  // company is accepted as it stands until the customer edits it. The job title works the same
  // way.
  const companyOrEmployer = useInputField<string>({
    ...field(OccupationField.CompanyOrEmployer, saved?.companyOrEmployer),
    validate: mandatoryEnglish,
  });
  const jobTitle = useInputField<string>({
    ...field(OccupationField.JobTitle, saved?.jobTitle),
    validate: mandatoryEnglish,
  });
  // Kept only while the status asks for it, but it is not part of the validity check, so leaving
  // it blank does not hold up the form.
  const employmentLocation = useInputField(field(OccupationField.EmploymentLocation, saved?.employmentLocation));
  const totalYearsOfWorkExperience = useInputField(
    field(OccupationField.TotalYearsOfWorkExperience, saved?.totalYearsOfWorkExperience),
  );
  const schoolName = useInputField(field(OccupationField.SchoolName, saved?.schoolName));
  const studyLocation = useInputField(field(OccupationField.StudyLocation, saved?.studyLocation));
  const targetedGraduationYear = useInputField(
    field(OccupationField.TargetedGraduationYear, saved?.targetedGraduationYear),
  );

  // A status that asks for no sector empties `sector.value`, and the subtype goes with it: from
  // EMPLOYED with FINANCE and BANKING, choosing RETIRED leaves neither.
  const isSubtypeRequired = checkIsSubtypeIsRequired(sector.value);
  const subtype = isSubtypeRequired ? chosenSubtype : undefined;
  const changeSector = (code: string) => {
    // Picking the same sector again keeps the subtype. Moving to another clears it, or BANKING
    // would return when the customer came back to FINANCE.
    if (code !== sector.value) setSubtype(undefined);
    sector.onChange(code);
  };

  // Used only when the saved occupation has no currency of its own.
  const homeCurrency = idIssuingCountry === CountryIsoAlpha2Codes.CHINA ? CurrencyCode.CNY : CurrencyCode.HKD;

  // In `sector` the spread comes first so that `changeSector` replaces the field's own `onChange`.
  // With the order reversed, a new sector would leave the old subtype in place.
  return {
    status: { value: status, onChange: setStatus },
    sector: { ...sector, onChange: changeSector },
    subtype: { value: subtype, isRequired: isSubtypeRequired, onChange: setSubtype },
    income,
    incomeCurrency: saved?.avgMonthlyIncomeCurrency ?? homeCurrency,
    companyOrEmployer,
    jobTitle,
    employmentLocation,
    totalYearsOfWorkExperience,
    schoolName,
    studyLocation,
    targetedGraduationYear,
    isOccupationInputValid: checkIfOccupationIsValid({
      occupationStatus: statuses.find(({ id }) => id === status)?.id,
      occupationSector: sector.value,
      occupationSubtype: subtype,
      income: income.value,
      companyOrEmployer: companyOrEmployer.value,
      jobTitle: jobTitle.value,
      totalYearsOfWorkExperience: totalYearsOfWorkExperience.value,
      studyLocation: studyLocation.value,
      schoolName: schoolName.value,
      targetedGraduationYear: targetedGraduationYear.value,
      isSectorRequired: sector.isRequired,
      isSubtypeRequired,
      isIncomeRequired: income.isRequired,
      isCompanyRequired: companyOrEmployer.isRequired,
      isJobTitleRequired: jobTitle.isRequired,
      isTotalYearsOfWorkExperienceRequired: totalYearsOfWorkExperience.isRequired,
      isStudyLocationRequired: studyLocation.isRequired,
      isSchoolNameRequired: schoolName.isRequired,
      isTargetedGraduationYearRequired: targetedGraduationYear.isRequired,
      containsJobTitleError: jobTitle.errorMessage !== '',
      containsCompanyOrEmployerError: companyOrEmployer.errorMessage !== '',
    }),
  };
}

/** Nothing while the form is incomplete. */
export function toOccupationInput(state: OccupationInputState): OccupationInput | undefined {
  const status = state.status.value;
  // A valid form already has a status; the second test narrows the type for the compiler.
  if (!state.isOccupationInputValid || !status) return undefined;
  // A missing sector or subtype is sent as null, other missing details as undefined. The currency
  // goes along only with an amount: an income of 0 keeps it, no income drops it.
  return {
    status,
    sector: state.sector.value ?? null,
    subtype: state.subtype.value ?? null,
    avgMonthlyIncome: state.income.value,
    avgMonthlyIncomeCurrency: state.income.value === undefined ? undefined : state.incomeCurrency,
    companyOrEmployer: state.companyOrEmployer.value,
    jobTitle: state.jobTitle.value,
    employmentLocation: state.employmentLocation.value,
    totalYearsOfWorkExperience: state.totalYearsOfWorkExperience.value,
    schoolName: state.schoolName.value,
    studyLocation: state.studyLocation.value,
    targetedGraduationYear: state.targetedGraduationYear.value,
  };
}
