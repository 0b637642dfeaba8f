/*
 * Works out the path through the upload flow from the list of requested documents. Each document
 * has a details step followed by a confirm step, and steps of documents that were not requested
 * are left out. Numbered positions, progress, the next step and the slide direction all derive
 * from that filtered list, while the way back is decided separately because it also depends on the
 * files held.
 */
import { Directions } from '#/components/flowController/Directions';
import { InvestmentDocumentType } from '#/core/graphql/schema.generated';

/**
 * The order of these keys is the order of the flow, as `getUploadSteps` reads them with
 * `Object.values`. Moving a line moves the step.
 */
export const Steps = {
  UPLOAD_DETAILS_ADDRESS_PROOF: 'UPLOAD_DETAILS_ADDRESS_PROOF',
  CONFIRM_ADDRESS_PROOF: 'CONFIRM_ADDRESS_PROOF',
  UPLOAD_DETAILS_EMPLOYER_CONSENT: 'UPLOAD_DETAILS_EMPLOYER_CONSENT',
  CONFIRM_EMPLOYER_CONSENT: 'CONFIRM_EMPLOYER_CONSENT',
} as const;
export type Steps = (typeof Steps)[keyof typeof Steps];

type Documents = readonly InvestmentDocumentType[];

/**
 * Whatever is not an address step counts as employer consent, so a step for a third document needs
 * its own branch here.
 */
export const documentTypeOf = (step: Steps): InvestmentDocumentType =>
  step === Steps.UPLOAD_DETAILS_ADDRESS_PROOF || step === Steps.CONFIRM_ADDRESS_PROOF
    ? InvestmentDocumentType.AddressProof
    : InvestmentDocumentType.EmployerConsent;

/** The steps for what was asked for, in their order. */
export const getUploadSteps = (documents: Documents): Steps[] =>
  Object.values(Steps).filter((step) => documents.includes(documentTypeOf(step)));

/** Positions begin with 1. */
export const mapDocumentsToStepPositionMap = (documents: Documents): Partial<Record<Steps, number>> =>
  Object.fromEntries(getUploadSteps(documents).map((step, index) => [step, index + 1]));

/**
 * The inverse of the map above, used to find a neighbour by number.
 */
export const mapDocumentsToPositionStepMap = (documents: Documents): Partial<Record<number, Steps>> =>
  Object.fromEntries(getUploadSteps(documents).map((step, index) => [index + 1, step]));

/**
 * With both documents, CONFIRM_ADDRESS_PROOF is position 2 of 4: progress is 0.5 and the next step
 * is position 3, UPLOAD_DETAILS_EMPLOYER_CONSENT. On the last step position 5 does not exist, so
 * `nextStep` is undefined. `documents` must not be empty, or progress becomes 0 / 0.
 */
export function useSteps({ currentStep, documents }: { currentStep: Steps; documents: Documents }) {
  const positions = mapDocumentsToStepPositionMap(documents);
  // A step outside the requested documents gets 0, which sorts before every real position.
  const positionOf = (step: Steps) => positions[step] ?? 0;
  return {
    progress: positionOf(currentStep) / getUploadSteps(documents).length,
    nextStep: mapDocumentsToPositionStepMap(documents)[positionOf(currentStep) + 1],
    // Going to a higher position gives LEFT; going back, or staying on the same step, gives RIGHT.
    getDirection: (from: Steps, to: Steps): Directions =>
      positionOf(from) < positionOf(to) ? Directions.LEFT : Directions.RIGHT,
  };
}

/** Where back leads, and whose file it takes away on its way. Without a step it leaves the flow. */
export function getStepBefore(
  step: Steps,
  documents: Documents,
  hasFile: (type: InvestmentDocumentType) => boolean,
): { step?: Steps; removes?: InvestmentDocumentType } {
  const { AddressProof, EmployerConsent } = InvestmentDocumentType;
  switch (step) {
    case Steps.CONFIRM_ADDRESS_PROOF:
      return { step: Steps.UPLOAD_DETAILS_ADDRESS_PROOF, removes: AddressProof };
    case Steps.CONFIRM_EMPLOYER_CONSENT:
      return { step: Steps.UPLOAD_DETAILS_EMPLOYER_CONSENT, removes: EmployerConsent };
    case Steps.UPLOAD_DETAILS_EMPLOYER_CONSENT:
      if (!documents.includes(AddressProof)) return {};
      // A confirm step without a file has nothing to confirm, so back then skips it and lands on
      // the details step.
      return { step: hasFile(AddressProof) ? Steps.CONFIRM_ADDRESS_PROOF : Steps.UPLOAD_DETAILS_ADDRESS_PROOF };
    default:
      return {};
  }
}
