import type { EventDefinition, ParameterDeclaration } from '#/core/analytics/EventDefinition';
import { required } from '#/core/analytics/parameters';

export const LendingEventNames = {
  BALCON_KFS_ACCEPTANCE: 'balcon_kfs_acceptance',
  BALCON_TNC_ACCEPTANCE: 'balcon_tnc_acceptance',
  BALCON_POST_CONFIRMATION: 'balcon_post_confirmation',
  BALCON_VIEW_OFFER_APPLICATION_HUB: 'balcon_view_offer_application_hub',
  PLOAN_INSTALMENT_INTRODUCTION: 'ploan_instalment_introduction',
  PLOAN_INSTALMENT_ACCEPT_KFS: 'ploan_instalment_accept_kfs',
  PLOAN_INSTALMENT_ACCEPT_TNC: 'ploan_instalment_accept_tnc',
  PLOAN_INSTALMENT_LOAN_PURPOSE: 'ploan_instalment_loan_purpose',
  PLOAN_EARLY_REPAYMENT_CONFIRM: 'ploan_early_repayment_confirm',
  INLO_START_APPLICATION: 'inlo_start_application',
  INLO_STEP_START: 'inlo_step_start',
  INLO_STEP_CTA: 'inlo_step_cta',
  INLO_REVIEW_AND_CANCEL_APPLICATION: 'inlo_review_and_cancel_application',
  cash_loan_ineligible: 'cash_loan_ineligible',
} as const;
export type LendingEventNames = (typeof LendingEventNames)[keyof typeof LendingEventNames];

const ENTRY = [required('EntryPage', 'The page that the customer came from'), required('EntryBtnLink', 'Its button')];
const STEP = [required('loan_type', 'The kind of loan'), required('step', 'The step of the application')];

function define<const Parameters extends readonly ParameterDeclaration[]>(
  eventName: LendingEventNames,
  trigger: 'press' | 'view',
  description: string,
  parameters: Parameters,
) {
  const block = { eventName, parameters };
  return { eventName, trigger, description, amplitude: block, firebase: block } satisfies EventDefinition;
}

const Names = LendingEventNames;

export const lendingTaggings = {
  [Names.BALCON_KFS_ACCEPTANCE]: define(
    Names.BALCON_KFS_ACCEPTANCE,
    'press',
    'Agrees to the key facts of a debt consolidation',
    [],
  ),
  [Names.BALCON_TNC_ACCEPTANCE]: define(
    Names.BALCON_TNC_ACCEPTANCE,
    'press',
    'Agrees to the terms of a debt consolidation',
    [],
  ),
  [Names.BALCON_POST_CONFIRMATION]: define(Names.BALCON_POST_CONFIRMATION, 'press', 'Submits a debt consolidation', []),
  [Names.BALCON_VIEW_OFFER_APPLICATION_HUB]: define(
    Names.BALCON_VIEW_OFFER_APPLICATION_HUB,
    'press',
    'Opens the offer of a debt consolidation',
    [],
  ),
  [Names.PLOAN_INSTALMENT_INTRODUCTION]: define(
    Names.PLOAN_INSTALMENT_INTRODUCTION,
    'view',
    'Opens the instalment loan',
    [],
  ),
  [Names.PLOAN_INSTALMENT_ACCEPT_KFS]: define(
    Names.PLOAN_INSTALMENT_ACCEPT_KFS,
    'press',
    'Agrees to the key facts of the instalment loan',
    [],
  ),
  [Names.PLOAN_INSTALMENT_ACCEPT_TNC]: define(
    Names.PLOAN_INSTALMENT_ACCEPT_TNC,
    'press',
    'Agrees to the terms of the instalment loan',
    [],
  ),
  [Names.PLOAN_INSTALMENT_LOAN_PURPOSE]: define(
    Names.PLOAN_INSTALMENT_LOAN_PURPOSE,
    'press',
    'Says what the instalment loan is for',
    [required('purpose', 'The purpose')],
  ),
  [Names.PLOAN_EARLY_REPAYMENT_CONFIRM]: define(
    Names.PLOAN_EARLY_REPAYMENT_CONFIRM,
    'press',
    'Confirms the early repayment of a personal loan',
    [],
  ),
  [Names.INLO_START_APPLICATION]: define(Names.INLO_START_APPLICATION, 'press', 'Starts a cash loan', ENTRY),
  [Names.INLO_STEP_START]: define(Names.INLO_STEP_START, 'view', 'Reaches a step of a loan application', STEP),
  [Names.INLO_STEP_CTA]: define(Names.INLO_STEP_CTA, 'press', 'Completes a step of a loan application', STEP),
  [Names.INLO_REVIEW_AND_CANCEL_APPLICATION]: define(
    Names.INLO_REVIEW_AND_CANCEL_APPLICATION,
    'press',
    'Goes back from the confirmation of a loan',
    [],
  ),
  [Names.cash_loan_ineligible]: define(Names.cash_loan_ineligible, 'view', 'Is told that they cannot borrow', []),
} satisfies Record<LendingEventNames, EventDefinition>;
