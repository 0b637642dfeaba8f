import { showSnackbar } from '#/core/state/appActions';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { copyText } from '#/platform/clipboard/copyText';
import './texts';

/** A press handler that copies the text and says whether it did. Without a text it does nothing. */
export function useCopyToClipboard(
  text: string | null | undefined,
  { copy = copyText, onCopied }: { copy?: typeof copyText; onCopied?: (text: string) => void } = {},
) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  return async () => {
    if (!text) return;
    const isCopied = await copy(text);
    if (isCopied) onCopied?.(text);
    dispatch(showSnackbar({ message: t(isCopied ? 'common.copiedToClipboard' : 'components.clipboard.failed') }));
  };
}
