import { useState } from 'react';
import { type CurrencyCode, RecipientRequirementLanguages } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { REMIT_LOG_TAG } from '../remitTaggings';
import { type Details, type RequirementGroups, toValueInputs } from './requirementFields';
import {
  useGenerateInternationalRecipientRequirementMutation,
  useGenerateInternationalTransferRequirementMutation,
} from './requirements.generated';

export function useRequirementLanguage(): RecipientRequirementLanguages {
  const locale = useLocale();
  return locale === SupportedLanguages.ZhHant ? RecipientRequirementLanguages.ZhHk : RecipientRequirementLanguages.En;
}

const logFailure = (error: unknown) => Logger.warn(error, {}, REMIT_LOG_TAG);

/** A form stays on the screen while its next version loads. */
function useLastAnswer(groups: RequirementGroups | undefined) {
  const [last, setLast] = useState(groups);
  if (groups && groups !== last) setLast(groups);
  return groups ?? last;
}

export function useGenerateRecipientRequirement({ currency }: { currency: CurrencyCode }) {
  const language = useRequirementLanguage();
  const [generate, { data, loading, error }] = useGenerateInternationalRecipientRequirementMutation({
    fetchPolicy: 'no-cache',
    context: { affectsNoQuery: true },
  });

  function refreshRequirement(quoteId: string | undefined, details?: Details) {
    if (!quoteId || loading) return;
    generate({ variables: { input: { language, quoteId, currency, details: toValueInputs(details) } } }).catch(
      logFailure,
    );
  }
  return { data: useLastAnswer(data?.generateRecipientRequirement), loading, error, refreshRequirement };
}

export function useGenerateTransferRequirement() {
  const language = useRequirementLanguage();
  const [transferOptions, setTransferOptions] = useState<Details>({});
  const [generate, { data, loading, error }] = useGenerateInternationalTransferRequirementMutation({
    fetchPolicy: 'no-cache',
    context: { affectsNoQuery: true },
  });

  function refreshRequirement(
    recipientAccountId: string | undefined,
    quoteId: string | undefined,
    currency: CurrencyCode,
    isBusinessAccount: boolean,
    options?: Details,
  ) {
    if (!recipientAccountId || !quoteId || loading) return;
    const input = {
      language,
      quoteId,
      recipientAccountId,
      currency,
      isBusinessAccount,
      transferOptions: options && toValueInputs(options),
    };
    generate({ variables: { input } }).catch(logFailure);
  }
  return {
    data: useLastAnswer(data?.generateTransferRequirements),
    loading,
    error,
    refreshRequirement,
    transferOptions,
    setTransferOptions,
  };
}
