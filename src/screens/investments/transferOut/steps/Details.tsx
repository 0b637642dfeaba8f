/*
 * Tells the customer what to know before a transfer, in four lines below an illustration. The info
 * icon on the broker's line opens the drawer with the bank's own details; moving on is left to
 * `onPressNext`.
 */
import '../texts';
import { ImageType } from '#/assets/images/imageTable';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { DestinationBrokerModal } from './DestinationBrokerModal';
import { FeatureLine } from './FeatureLine';

export function Details({ onPressNext }: { onPressNext: () => void }) {
  const t = useTranslation();
  // Both sides share this one object: the broker's line calls `show`, and the drawer reads
  // `isVisible` and calls `hide`. Opening the drawer therefore leaves the step itself as it is.
  const destinationBroker = useIsVisible();

  return (
    <>
      <UserInputTemplate
        imageComponent={<Illustration imageType={ImageType.investmentsTransferOut} imageSize="MODULE" />}
        title={t('investments.stockTransferFlow.details.title')}
        primaryBtn={{ label: t('common.cta.next'), onPress: onPressNext }}
      >
        <FeatureLine icon="timer" text={t('investments.stockTransferFlow.details.time')} />
        <FeatureLine icon="user" text={t('investments.stockTransferFlow.details.sameName')} />
        <FeatureLine icon="Stocks" text={t('investments.stockTransferFlow.details.market')} />
        <FeatureLine
          icon="bank"
          text={t('investments.stockTransferFlow.details.broker')}
          onPressInfoIcon={destinationBroker.show}
        />
      </UserInputTemplate>
      <DestinationBrokerModal drawer={destinationBroker} />
    </>
  );
}
