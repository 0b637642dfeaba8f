import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import './applicationTexts';

/** Stands where a price should be. */
export function QuoteFailure({ onRetry }: { onRetry: () => void }) {
  const t = useTranslation();
  return (
    <Text type="Label1LightGrey700" role="alert">
      {t('insurance.quote.failed')} <TextLink text={t('common.tryAgain')} onPress={() => onRetry()} />
    </Text>
  );
}
