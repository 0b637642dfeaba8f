import './texts';
import type { ImageType } from '#/assets/images/imageTable';
import { MdesTokensStatusEnum } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { OSTypes } from '#/platform/device/operatingSystem';
import { WalletStatus } from './walletStatus';

export const WALLET_NAMES = { [OSTypes.Ios]: 'Apple Pay', [OSTypes.Android]: 'Google Pay' };

const INVITATIONS = {
  [MdesTokensStatusEnum.None]: 'cards.wallet.add.description',
  [MdesTokensStatusEnum.InProgress]: 'cards.wallet.inProgress.description',
  [MdesTokensStatusEnum.Succeed]: 'cards.wallet.another.description',
} as const;

export type PromptContent = { title?: string; description: string; image?: ImageType };

type Facts = { mdesTokensStatus?: MdesTokensStatusEnum; platformOS: OSTypes; digitalWalletStatus: WalletStatus };

export function usePromptContent({
  mdesTokensStatus = MdesTokensStatusEnum.None,
  platformOS,
  digitalWalletStatus,
}: Facts) {
  const t = useTranslation();
  const wallet = WALLET_NAMES[platformOS];
  const isAdded = digitalWalletStatus === WalletStatus.Added;
  const content: PromptContent = isAdded
    ? { description: t('cards.wallet.added.description', { wallet }) }
    : { title: t('cards.wallet.add.title', { wallet }), description: t(INVITATIONS[mdesTokensStatus]) };

  return {
    isVisible: isAdded || digitalWalletStatus === WalletStatus.Idle,
    content,
    isAddToDigitalWalletDisabled: isAdded,
  };
}
