import { useCopyToClipboard } from '#/components/hooks/useCopyToClipboard';
import { trackShareMGMCode } from './mgmTagging';

/** A press handler that does nothing without a code. */
export const useOnCopyMGMCode = (code: string | undefined) => useCopyToClipboard(code, { onCopied: trackShareMGMCode });
