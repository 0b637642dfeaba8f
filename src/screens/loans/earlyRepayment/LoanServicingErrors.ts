import '#/domain/credit/lendingErrorTexts';
import './texts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

const CODES = ['ERR_LOC_301_001', 'ERR_LOC_301_002', 'ERR_LOC_301_003', 'ERR_LOC_301_004', 'ERR_LOC_302_001'] as const;
type Code = (typeof CODES)[number];

const textsOf = (code: Code) =>
  ({
    titleTransKey: `lending.errors.${code}.title`,
    descriptionTransKey: `lending.errors.${code}.description`,
  }) as const;

export const LoanServicingErrors: TErrorsMap<Code> = {
  ERR_LOC_301_001: textsOf('ERR_LOC_301_001'),
  ERR_LOC_301_002: textsOf('ERR_LOC_301_002'),
  ERR_LOC_301_003: textsOf('ERR_LOC_301_003'),
  ERR_LOC_301_004: textsOf('ERR_LOC_301_004'),
  ERR_LOC_302_001: textsOf('ERR_LOC_302_001'),
};

/** A refusal that says what to do, and so leaves the customer where they are. */
export const canCustomerMend = (errorCode: string) => CODES.some((code) => code === errorCode);
