/*
 * Loads two sets of requirements with the current quote, one for the recipient and one for the
 * transfer, and checks each against what is known. Saved recipient details are held against the
 * first, the customer's answers with defaults against the second. Both checks have to pass for
 * `isReady`.
 */
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import type { RemitQuote, RemitRecipient } from '#/domain/remit/remitSlice';
import {
  askedDetails,
  convertSavedRecipientToRecipientDetail,
  isFormComplete,
  toValueInputs,
  withDefaults,
} from '#/domain/remit/requirements/requirementFields';
import {
  useGenerateRecipientRequirement,
  useGenerateTransferRequirement,
} from '#/domain/remit/requirements/useRequirements';
import { useCurrentRequirement } from '../requirements/useCurrentRequirement';

/** What the bank asks about this transfer, and whether it lacks something about the recipient. */
export function useTransferDetails(
  recipient: RemitRecipient | undefined,
  currency: CurrencyCode,
  quote: RemitQuote | undefined,
) {
  const saved = recipient ? convertSavedRecipientToRecipientDetail(recipient) : {};
  const recipientRequirement = useGenerateRecipientRequirement({ currency });
  // Without a quote there is no refresh function to pass, as both requests need its id.
  const recipientForm = useCurrentRequirement(
    recipientRequirement,
    recipient?.id,
    {},
    quote && (() => recipientRequirement.refreshRequirement(quote.quoteId, saved)),
  );
  const requirement = useGenerateTransferRequirement();
  const { transferOptions: answers, setTransferOptions: setAnswers } = requirement;
  // The request carries the answers given so far, and they are also handed over as a value beside
  // the recipient's id.
  const form = useCurrentRequirement(
    requirement,
    recipient?.id,
    answers,
    quote &&
      (() =>
        requirement.refreshRequirement(
          recipient?.id,
          quote.quoteId,
          currency,
          saved.legalType === 'BUSINESS',
          answers,
        )),
  );
  const options = withDefaults(form.groups, answers);
  // Groups still undefined do not count as a lack, so nobody is asked for new details before the
  // requirement has arrived.
  const needsNewDetails = recipientForm.groups !== undefined && !isFormComplete(recipientForm.groups, saved);
  // Complete answers are not enough: the groups must also be current, since others may ask for
  // more.
  const isAnswered = form.groups !== undefined && form.isCurrent && isFormComplete(form.groups, options);

  return {
    form,
    /** As the form shows them, and as they are sent. */
    options,
    transferOptions: toValueInputs(askedDetails(form.groups, options)),
    needsNewDetails,
    isReady: isAnswered && !needsNewDetails,
    /** Whether the fields for this recipient are still to come, and would push down what stands below them. */
    isAwaited: recipient !== undefined && form.groups === undefined && !form.hasFailed,
    // The setter takes the whole set of answers, hence the spread; without it one choice would
    // wipe the rest.
    setOption: (key: string, value: string) => setAnswers({ ...answers, [key]: value }),
    clear: () => setAnswers({}),
  };
}
