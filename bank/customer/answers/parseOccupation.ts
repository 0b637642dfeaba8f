import { OCCUPATION_SECTORS, OCCUPATION_STATUSES } from '../../base/reference/occupations.ts';
import { invalidInput } from '../../frame/BankError.ts';
import type { OccupationField, OccupationInput } from '../../frame/schema.generated.ts';
import type { Occupation } from '../customer.ts';
import { englishText, knownCountry, required, requiredText } from './answerChecks.ts';

export function knownSector(code: string | null | undefined) {
  return required(
    OCCUPATION_SECTORS.find(({ sectorCode }) => sectorCode === code),
    'sector',
  );
}

export function requirementOf(status: string, idIssuingCountry: string) {
  const { requirements } = required(
    OCCUPATION_STATUSES.find(({ id }) => id === status),
    'occupation status',
  );
  return requirements.find((requirement) => requirement.idIssuingCountry === idIssuingCountry);
}

const PARSERS: Record<OccupationField, (input: OccupationInput) => Partial<Occupation>> = {
  OCCUPATION_SECTOR({ sector, subtype }) {
    const { sectorCode, subtypes } = knownSector(sector);
    const chosen = subtypes.find(({ key }) => key === subtype);
    if (subtypes.length > 0 && !chosen) throw invalidInput('This sector needs one of its subtypes.');
    return { sector: sectorCode, subtype: chosen?.key };
  },
  AVG_MONTHLY_INCOME({ avgMonthlyIncome, avgMonthlyIncomeCurrency }) {
    const income = required(avgMonthlyIncome, 'income');
    if (income.isNegative()) throw invalidInput('An income cannot be negative.');
    return { avgMonthlyIncome: income.toString(), avgMonthlyIncomeCurrency: avgMonthlyIncomeCurrency ?? 'HKD' };
  },
  COMPANY_OR_EMPLOYER: (input) => ({ companyOrEmployer: englishText(input.companyOrEmployer, 'employer') }),
  JOB_TITLE: (input) => ({ jobTitle: englishText(input.jobTitle, 'job title') }),
  // Asked for, but may be left open.
  EMPLOYMENT_LOCATION: ({ employmentLocation }) =>
    employmentLocation ? { employmentLocation: knownCountry(employmentLocation) } : {},
  TOTAL_YEARS_OF_WORK_EXPERIENCE: (input) => ({
    totalYearsOfWorkExperience: required(input.totalYearsOfWorkExperience, 'work experience'),
  }),
  SCHOOL_NAME: (input) => ({ schoolName: requiredText(input.schoolName, 'school') }),
  STUDY_LOCATION: (input) => ({ studyLocation: knownCountry(input.studyLocation) }),
  TARGETED_GRADUATION_YEAR: (input) => ({
    targetedGraduationYear: required(input.targetedGraduationYear, 'graduation year'),
  }),
};

/** Keeps the fields that the status asks of a holder of this country's identity card, and no others. */
export function parseOccupation(input: OccupationInput, idIssuingCountry: string): Occupation {
  const occupation: Occupation = { status: input.status };
  for (const field of requirementOf(input.status, idIssuingCountry)?.fieldsRequired ?? []) {
    Object.assign(occupation, PARSERS[field](input));
  }
  return occupation;
}
