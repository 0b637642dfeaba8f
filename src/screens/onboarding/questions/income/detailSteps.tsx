/*
 * Builds one onboarding step for each source of income that needs details. Every step joins a
 * name, a schema and a set of inputs, and runs them through the same form: saved details fill a
 * draft, the inputs change it, and the schema decides when it may be submitted. Submitting sends
 * the draft together with the sources chosen earlier, and the step's name tells the action where
 * an edit goes on.
 */
import { type ComponentType, useState } from 'react';
import { OnboardingScreens } from '#/core/analytics/AnalyticsScreen';
import { Tagger } from '#/core/analytics/Tagger';
import type { SourceOfIncomeDetailsInput } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { useIsStepBusy } from '../../flow/useIsStepBusy';
import { useJourneyEvent } from '../../flow/useJourneyEvent';
import { QuestionStep } from '../frame/QuestionStep';
import { useOnboardingScreenStartView } from '../frame/useOnboardingScreenStartView';
import type { StepProps } from '../frame/withAnswers';
import { withAnswers } from '../frame/withAnswers';
import { BusinessOwnershipInput } from './BusinessOwnershipInput';
import type { DetailInputProps } from './detailFields';
import {
  InvestmentInput,
  OtherIncomeInput,
  PreviousEmploymentInput,
  PropertyInput,
  SupportByFamilyInput,
} from './detailInputs';
import { submitSourceOfIncome } from './incomeActions';
import {
  businessOwnershipSchema,
  investmentSchema,
  isComplete,
  otherIncomeSchema,
  previousEmploymentSchema,
  propertySchema,
  type Schema,
  supportByFamilySchema,
} from './incomeSchemas';
import { DETAIL_STEPS, type DetailName } from './incomeSources';
import './texts';

/**
 * Strips null and undefined from each detail of the input, so that schemas and drafts deal with
 * the answer alone.
 */
type Answers = { [Name in DetailName]: NonNullable<SourceOfIncomeDetailsInput[Name]> };

/**
 * Name ties the three parts together: a schema or an Input that belongs to another source does not
 * compile.
 */
type Detail<Name extends DetailName> = {
  name: Name;
  schema: Schema<Answers[Name]>;
  Input: ComponentType<DetailInputProps<Answers[Name]>>;
};

function DetailForm<Name extends DetailName>({ name, schema, Input, applicant }: Detail<Name> & StepProps) {
  // The details may be missing altogether, or null for a single source; either way the draft
  // starts out empty.
  const saved: { [Key in DetailName]?: Answers[Key] | null } = applicant.onboardingAnswers.incomeDetails ?? {};
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const journeyEvent = useJourneyEvent();
  const isDisabled = useIsStepBusy();
  // Saved details are read on the first render only, so a later update of the applicant does not
  // overwrite what is being typed. Changes are merged into the latest draft, not the one of the
  // last render.
  const [draft, setDraft] = useState<Partial<Answers[Name]>>(saved[name] ?? {});
  useOnboardingScreenStartView(OnboardingScreens.OnboardingSourceOfIncome);

  function submit() {
    if (name === 'businessOwnership') Tagger.track(journeyEvent('SUBMIT_BUSINESS_OWNERSHIP'), {});
    // The sources go along again because the action works out the skipped steps and the next step
    // from them.
    const sources = applicant.onboardingAnswers.sourcesOfIncome ?? [];
    // The cache's type name is no field of the input.
    const details = { [name]: { ...draft, __typename: undefined } };
    // The name marks the step being left, so an edit moves on to the one after it.
    return dispatch(submitSourceOfIncome({ sources, details }, name));
  }

  return (
    <QuestionStep
      picture="questionFunds"
      title={t(`onboarding.sourceOfIncome.${DETAIL_STEPS[name].source}`)}
      description={t('onboarding.sourceOfIncome.details.description')}
      isValid={isComplete(schema, draft)}
      onSubmit={submit}
    >
      <FieldGroup>
        <Input
          draft={draft}
          onChange={(changes) => setDraft((current) => ({ ...current, ...changes }))}
          isDisabled={isDisabled}
        />
      </FieldGroup>
    </QuestionStep>
  );
}

/**
 * Creates a new component on each call, so it must be called at module level. Called during a
 * render, it would remount the form every time and lose the draft.
 */
const detailStep = <Name extends DetailName>(detail: Detail<Name>) =>
  withAnswers(({ applicant }) => <DetailForm {...detail} applicant={applicant} />);

export const SourceOfIncomeBusinessOwnership = detailStep({
  name: 'businessOwnership',
  schema: businessOwnershipSchema,
  Input: BusinessOwnershipInput,
});
export const SourceOfIncomeInvestment = detailStep({
  name: 'investment',
  schema: investmentSchema,
  Input: InvestmentInput,
});
export const SourceOfIncomePreviousEmployment = detailStep({
  name: 'previousEmployment',
  schema: previousEmploymentSchema,
  Input: PreviousEmploymentInput,
});
export const SourceOfIncomeProperty = detailStep({ name: 'property', schema: propertySchema, Input: PropertyInput });
export const SourceOfIncomeSupportByFamily = detailStep({
  name: 'supportByFamily',
  schema: supportByFamilySchema,
  Input: SupportByFamilyInput,
});
export const SourceOfIncomeOther = detailStep({ name: 'other', schema: otherIncomeSchema, Input: OtherIncomeInput });
