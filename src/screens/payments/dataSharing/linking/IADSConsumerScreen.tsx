/*
 * Lets the customer choose a bank, permissions and a period, then starts a share with that choice.
 * The banks come from useConsumerBanks and the links already held from the iads slice, where a
 * link to the same bank supplies the permissions ticked at first. useShareStep owns the flow: the
 * confirm button calls its share, and its status tells ConsentDialog what to show. The dialog's
 * buttons either clear that status, leave the screen or try again. With a bank in the route, the
 * list of banks is left out.
 */
import '../texts';
import { useState } from 'react';
import { AccountPage } from '#/components/cardPage/AccountPage';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { PermissionCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useIsShown } from '#/core/navigation/useIsShown';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useIsOnline } from '#/platform/network/useIsOnline';
import { ChoiceRow, toggled } from '../blocks/ChoiceRow';
import { ConsentDialog } from '../blocks/ConsentDialog';
import { ConsentHeading } from '../blocks/ConsentHeading';
import { ConsentSection } from '../blocks/ConsentSection';
import { IADSBankLogo } from '../blocks/IADSBankLogo';
import { IADSDatesList } from '../blocks/IADSDatesList';
import { IADSFlowStatus } from '../blocks/IADSFlowStatus';
import { LoadingComponent } from '../blocks/LoadingComponent';
import { DAY_IN_MS } from '../constants';
import type { NamedBank } from './consumerBanks';
import { IADSPermissionInformationDetail } from './IADSPermissionInformationDetail';
import { useConsumerBanks } from './useConsumerBanks';
import { useShareStep } from './useShareStep';

const PERIODS_IN_DAYS = [30, 90, 180];
/**
 * Has to be one of the periods above, or no row would be marked as chosen at the start.
 */
const USUAL_PERIOD = 90;
/**
 * Serves both as the rows to show and as the choice for a bank that has no link yet.
 */
const ALL_PERMISSIONS = Object.values(PermissionCode);

/** Links a bank, or renews the link to the one that the route names. */
export function IADSConsumerScreen({ route }: ScreenProps<'IADSConsumerScreen'>) {
  const t = useTranslation();
  const givenBank = route.params?.bank;
  const { banks, ...bankList } = useConsumerBanks();
  // This screen does not load the consents itself. A link that is not yet in the slice is treated
  // as a new one.
  const linked = useTypedSelector((state) => state.iads.consumerAccountConsents);
  const [chosenBank, setChosenBank] = useState<NamedBank>();
  // Undefined means that the customer has not touched the permissions, which is different from an
  // empty choice. Until then the defaults can still follow the chosen bank.
  const [chosenPermissions, setChosenPermissions] = useState<PermissionCode[]>();
  const [days, setDays] = useState(USUAL_PERIOD);
  const [isExpanded, setIsExpanded] = useState(false);
  // Date.now is passed as the initialiser and so is called once, on mount. Read on each render,
  // the time would make the expiry date shift while the customer is looking at it.
  const [openedAt] = useState(Date.now);
  const isChatAvailable = useIsOnline();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { status, setStatus, remaining, share } = useShareStep({
    isShown: useIsShown(),
    // Gets only the failures that the dialog does not already show. Running out of time, for one,
    // appears as a status instead.
    onError: (error) => openErrorAlert({ errorCodeToTranslate: errorCodeOf(error) }),
  });

  const bank = chosenBank ?? givenBank;
  const findLink = (bankId?: string) => linked.find((held) => held.bankId === bankId);
  const renewed = findLink(bank?.bankId);
  // Picking a linked bank ticks that link's permissions, and an unlinked one ticks them all. After
  // the first toggle the customer's own choice stays, even if another bank is picked.
  const permissions = chosenPermissions ?? renewed?.permissions ?? ALL_PERMISSIONS;
  // Counted from the opening of the screen and not from the confirmation: 90 days add 90 ×
  // 86,400,000 = 7,776,000,000 ms. The result is an ISO string in UTC.
  const expirationDate = new Date(openedAt + days * DAY_IN_MS).toISOString();

  // Also serves the dialog's retry buttons, so a retry creates a new consent from the current
  // choices and does not reuse the earlier address.
  const confirm = () => share({ bankId: bank?.bankId ?? '', permissions, expirationDate });
  const dismiss = () => setStatus(IADSFlowStatus.None);
  // Wraps a navigation step in a handler that clears the dialog first, so the dialog is not left
  // open over the next page or found again on return.
  const closing = (next: () => void) => () => {
    dismiss();
    next();
  };

  // Banks already in the slice are shown at once, even while the query is loading. A renewal never
  // waits, because its bank comes from the route.
  const areBanksAwaited = !givenBank && bankList.isLoading && banks.length === 0;
  // A renewal does not show the list, so a failure to load it must not block the page. Hooks have
  // to stay above this early return.
  if (bankList.hasError && !givenBank) return <FullscreenError withNavbar refetch={bankList.refetch} />;
  return (
    <AccountPage
      title={t(givenBank ? 'common.iads.consumerScreen.renew.title' : 'common.iads.consumerScreen.title')}
      primaryBtn={{ label: t('common.iads.consumerScreen.cta.confirm'), isDisabled: !bank, onPress: confirm }}
      secondaryBtn={{
        label: t('common.iads.authorizeScreen.cta.cancel'),
        // Only opens the dialog. The screen is left when the customer confirms there.
        onPress: () => setStatus(IADSFlowStatus.DoNotShare),
      }}
    >
      {givenBank ? (
        <ConsentHeading
          logoId={givenBank.bankCode}
          title={givenBank.bankName}
          description={t('common.iads.authorizeScreen.renew.description')}
        />
      ) : (
        <ConsentSection title={t('common.iads.consumerScreen.bank')}>
          {areBanksAwaited && <LoadingComponent />}
          {banks.map((other) => (
            <ChoiceRow
              key={other.bankId}
              isOneOf
              text={other.bankName}
              description={findLink(other.bankId) && t('common.iads.consumerScreen.alreadyLinked')}
              icon={<IADSBankLogo clientId={other.bankCode} type="small" />}
              isChosen={other.bankId === bank?.bankId}
              onPress={() => setChosenBank(other)}
            />
          ))}
        </ConsentSection>
      )}
      {!areBanksAwaited && (
        <>
          <ConsentSection title={t('common.iads.consumerScreen.permissions')}>
            {ALL_PERMISSIONS.map((code) => (
              <ChoiceRow
                key={code}
                text={t(`common.iads.permission.${code}.title`)}
                description={t(`common.iads.permission.${code}.description`)}
                isChosen={permissions.includes(code)}
                isFixed={code === PermissionCode.ReadAccountAvailability}
                onPress={() => setChosenPermissions(toggled(permissions, code))}
              />
            ))}
          </ConsentSection>
          <IADSPermissionInformationDetail isExpanded={isExpanded} onExpand={() => setIsExpanded(!isExpanded)} />
          <ConsentSection title={t('common.iads.consumerScreen.period')}>
            {PERIODS_IN_DAYS.map((period) => (
              <ChoiceRow
                key={period}
                isOneOf
                text={t('common.iads.consumerScreen.days', { days: String(period) })}
                isChosen={period === days}
                onPress={() => setDays(period)}
              />
            ))}
            <Divider my="S" />
            <IADSDatesList isConsumerMode expiryDate={expirationDate} isRenewal={Boolean(renewed)} />
          </ConsentSection>
        </>
      )}
      <ConsentDialog
        status={status}
        name={bank?.bankName}
        remaining={remaining}
        actions={{
          DoNotShare: closing(() => NavigationService.popTo(Routes.AccountInformationSharingScreen)),
          TimeOut: dismiss,
          RedirectionFailed: confirm,
          RedirectionFailedMax: confirm,
        }}
        onDismiss={dismiss}
        onChat={isChatAvailable ? closing(() => NavigationService.navigateWithParams(Routes.ChatV2)) : undefined}
      />
      {errorAlert}
    </AccountPage>
  );
}
