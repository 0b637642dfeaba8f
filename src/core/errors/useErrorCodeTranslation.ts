import { useTranslation } from '#/core/texts/useTranslation';
import { ErrorService } from './ErrorService';

/** The text that stands under a field for an error code: null for an unknown code, or one outside `codes`. */
export function useErrorCodeTranslation() {
  const t = useTranslation();

  return (errorCode: string | null, codes?: readonly string[]): string | null => {
    if (errorCode === null || (codes && !codes.includes(errorCode))) return null;
    const definition = ErrorService.getErrorDefinitionByCode(errorCode);
    return definition ? t(definition.descriptionTransKey) : null;
  };
}
