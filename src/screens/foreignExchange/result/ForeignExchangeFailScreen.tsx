import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { SorryScreen } from '#/designKit/sorryScreen/SorryScreen';
import { useCloseResult } from '../exchange/useCloseResult';

export function ForeignExchangeFailScreen() {
  const t = useTranslation();
  const close = useCloseResult(undefined);
  return (
    <SorryScreen
      title={t('accounts.fx.result.failed.title')}
      description={t('accounts.fx.result.failed.description')}
      primaryBtn={{ label: t('common.cta.done'), onPress: close }}
    />
  );
}
