/*
 * Looks up payroll hub texts whose ids are only known at run time, with a fallback for those
 * without a text.
 */
import type { TextParams } from '#/core/texts/formatMessage';
import { useOptionalText } from '#/core/texts/optionalText';
import './texts';

/**
 * Lowers the rest too: "creditCard" becomes "Creditcard".
 */
export const capitalise = (key: string) => key.charAt(0).toUpperCase() + key.slice(1).toLowerCase();

export function usePayrollHubScreenDynamicTranslation() {
  const optionalText = useOptionalText();
  return (key: string, fallback: string, values?: TextParams) =>
    optionalText(`accounts.payroll.hub.${key}`, values) || fallback;
}
