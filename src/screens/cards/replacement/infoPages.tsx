import './texts';
import { formatDecimal } from '#/components/numbers/decimalText';
import { InfoTemplate } from '#/components/picturePage/InfoTemplate';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { LatestCardCreationAction } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { isMetalCard } from '#/domain/cards/data/cardLooks';
import { useCardInfo, useLatestCard } from '#/domain/cards/data/useCardInfo';
import { IconLines } from '../steps/IconLines';
import { isRenewalSelector } from './replacementActions';
import { useOrderedCardType } from './useOrderedCardType';
import { useReplacementData } from './useViewTransition';

type NextProps = { onPressNext: () => void };
type EndProps = { onCancel: () => void };

const useFeeText = () => ({ replacementFee: formatDecimal(useReplacementData().replacementFee, 2) });

export function CardReplacementInfoCost({ onPressNext }: NextProps) {
  const t = useTranslation();
  const fee = useFeeText();
  return (
    <InfoTemplate
      image="cardReplacementFee"
      title={t('cards.replacement.costInfo.title')}
      description={t('cards.replacement.costInfo.description', fee)}
      btnLabel={t('common.cta.next')}
      onBtnPress={onPressNext}
    />
  );
}

const useMetal = () => ({
  hasMetal: isMetalCard(useTypedSelector((state) => state.cards.cardType)),
  getsMetal: isMetalCard(useOrderedCardType()),
});

export function CardReplacementInfoFeeWaived({ onPressNext }: NextProps) {
  const t = useTranslation();
  const fee = useFeeText();
  const { hasMetal, getsMetal } = useMetal();
  const movesToPlastic =
    useIsCustomerFeatureFlagEnabled('metal_card_replacement_to_plastic_card') && hasMetal && !getsMetal;
  const topic = movesToPlastic ? 'metalCard' : 'replaceFeeWaived';
  return (
    <InfoTemplate
      image="cardReplacementFee"
      title={t(`cards.replacement.${topic}.title`)}
      description={t(`cards.replacement.${topic}.description`, fee)}
      btnLabel={t('common.cta.next')}
      onBtnPress={onPressNext}
    />
  );
}

export function CardReplacementInsufficientBalance() {
  const t = useTranslation();
  const fee = useFeeText();
  return (
    <InfoTemplate
      image="cardReplacementFee"
      title={t('cards.replacement.insufficientBalance.title')}
      description={t('cards.replacement.insufficientBalance.description', fee)}
      btnLabel={t('cards.replacement.insufficientBalance.addMoney')}
      onBtnPress={() => NavigationService.replace(Routes.PullFundsFlow)}
    />
  );
}

export function CardReplacementInfoWalletRebind({ onPressNext }: NextProps) {
  const t = useTranslation();
  const isRenewal = useTypedSelector(isRenewalSelector);
  const { reason, reasonV2 } = useTypedSelector((state) => state.cards.cardReplacement.data);
  const { mainCard } = useCardInfo();
  const { latestCard } = useLatestCard();
  const { hasMetal, getsMetal } = useMetal();
  const isInUse = Boolean(mainCard?.activatedAt);
  const isOneOnItsWay = latestCard?.activatedAt === null;
  const why = reasonV2 ?? reason;
  const isSwapped = why === 'OTHER' && hasMetal !== getsMetal;
  const isInHand = isInUse && (why === 'DAMAGED' || isSwapped || (why === 'NOT_RECEIVED' && isOneOnItsWay));
  const whatStops = isOneOnItsWay ? (isInUse ? 'oldCardsStop' : 'sentCardStops') : 'oldCardStops';
  const lasting = isRenewal || isInHand ? 'oldCardStays' : whatStops;
  // A fraud report has ended the card before.
  const oldCard = mainCard?.canUnblock === false && !isOneOnItsWay ? 'oldCardStopped' : lasting;
  const hasHadCard = !isOneOnItsWay || latestCard.createdByAction !== LatestCardCreationAction.Onboarding;
  return (
    <InfoTemplate
      image="cardInThePost"
      title={t('cards.replacement.wallet.title')}
      btnLabel={t('cards.replacement.wallet.review')}
      onBtnPress={onPressNext}
    >
      <IconLines
        items={[
          { icon: 'lockOn', text: t(`cards.replacement.wallet.${oldCard}`) },
          ...(isInHand && isOneOnItsWay
            ? ([{ icon: 'email', text: t('cards.replacement.wallet.sentCardStops') }] as const)
            : []),
          ...(hasHadCard
            ? ([
                { icon: 'wallet', text: t('cards.replacement.wallet.addAgain') },
                { icon: 'recurringPayment', text: t('cards.replacement.wallet.merchants') },
              ] as const)
            : []),
        ]}
      />
    </InfoTemplate>
  );
}

export function CardReplacementInProgress({ onCancel }: EndProps) {
  const t = useTranslation();
  return (
    <InfoTemplate
      image="waiting2"
      title={t('cards.replacement.limitWarning.title')}
      description={t('cards.replacement.limitWarning.description')}
      btnLabel={t('common.cta.done')}
      onBtnPress={onCancel}
    />
  );
}

export function CardReplacementInterruption({ onCancel }: EndProps) {
  const t = useTranslation();
  return (
    <InfoTemplate
      image="waiting2"
      title={t('cards.replacement.interruption.title')}
      description={t('cards.replacement.interruption.description')}
      btnLabel={t('common.cta.gotIt')}
      onBtnPress={onCancel}
    />
  );
}
