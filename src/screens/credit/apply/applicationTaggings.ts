/*
 * Defines the analytics events for handing in documents and for seeing a credit decision.
 */
import { definePressEvent } from '#/core/analytics/definePressEvent';

/**
 * The result event is built as a press event and then given the view trigger. That line has to
 * follow the spread, or a trigger from the spread would win.
 */
export const applicationTaggings = {
  documentsSubmitted: definePressEvent('lending_documents_submit', 'Hands in supporting documents', [
    { key: 'journey', description: 'The kind of application', isRequired: true },
    { key: 'result', description: 'Whether they arrived', isRequired: true },
  ]),
  KICR_CREDIT_APPLICATION_RESULT: {
    ...definePressEvent('kicr_credit_application_result', 'Sees the decision on a credit application', [
      { key: 'approvalStatus', description: 'approved or declined', isRequired: true },
    ]),
    trigger: 'view',
  },
} as const;
