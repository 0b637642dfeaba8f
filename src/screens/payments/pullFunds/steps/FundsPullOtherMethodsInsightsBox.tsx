import { PageNote } from '#/components/groundPage/PageNote';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { AccountInformationDrawer } from '#/domain/payments/receiving/AccountInformationDrawer';
import '../texts';

type Props = { isVisible: boolean; step: 'CHOOSE_BANK' | 'ADD_NEW_BANK' };

/** Money can also be sent from the other side, to the account's number. */
export function FundsPullOtherMethodsInsightsBox({ isVisible, step }: Props) {
  const t = useTranslation();
  const details = useIsVisible();

  return (
    <>
      <PageNote
        isVisible={isVisible}
        type="blue"
        description={t(`payment.pullFunds.otherMethods.${step}`)}
        primaryBtn={{ label: t('payment.pullFunds.otherMethods.link'), onPress: details.show }}
      />
      <AccountInformationDrawer isVisible={details.isVisible} hide={details.hide} />
    </>
  );
}
