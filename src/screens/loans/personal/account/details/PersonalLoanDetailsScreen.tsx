import '../texts';
import '../../common/texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Amount } from '#/components/amount/Amount';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { PersonalLoanStatus } from '#/core/graphql/schema.generated';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { ActionBox } from '../../../common/intro/ActionBox';
import { usePersonalLoanAutopayProfileByAccountUseCase } from '../../autopay/autopayUseCases';
import { PersonalLoanRepaymentSection } from '../../autopay/PersonalLoanRepaymentSection';
import {
  type PersonalLoanAccountDetails,
  usePersonalLoanAccountDetailsUseCase,
} from '../../common/accounts/usePersonalLoanAccountDetailsUseCase';
import { showPersonalLoanEarlyRepayment } from '../../common/personalLoanNavigation';
import { usePersonalLoanMenuItems } from '../../common/usePersonalLoanMenuItems';
import { AboutLoan } from './AboutLoan';
import { BalanceBreakdown } from './BalanceBreakdown';
import { PersonalLoanClosedDate, PersonalLoanOverdueReminder } from './notices';

/** While the loan is being closed. */
const POLL_INTERVAL = 2000;

function Repaid({ account }: { account: PersonalLoanAccountDetails }) {
  const t = useTranslation();
  return (
    <View style={styles.repaid}>
      <Text type="Label1MediumBrand">{t('personalLoan.loanDetails.closedLoan.title')}</Text>
      <Amount amount={account.principalAmount} fontSize="l" currencyLabel={account.currency} />
      {account.closedAt ? (
        <PersonalLoanClosedDate closedAt={account.closedAt} />
      ) : (
        <Text type="BodyLightGrey700">{t('personalLoan.loanDetails.closing')}</Text>
      )}
    </View>
  );
}

type DetailsProps = {
  account: PersonalLoanAccountDetails;
  profile: ReturnType<typeof usePersonalLoanAutopayProfileByAccountUseCase>;
};

function Details({ account, profile }: DetailsProps) {
  const t = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { loanId, status } = account;
  const isActive = status === PersonalLoanStatus.Active;
  const isRepaid = status === PersonalLoanStatus.Closed || status === PersonalLoanStatus.PendingClosure;
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
      <PersonalLoanOverdueReminder overdueAmount={account.overdueAmount} currency={account.currency} />
      <View style={styles.content}>
        {isActive && <BalanceBreakdown account={account} />}
        {isRepaid && <Repaid account={account} />}
        <PersonalLoanRepaymentSection loanId={loanId} accountDetails={account} isClosed={!isActive} profile={profile} />
        <AboutLoan account={account} />
        {isActive && (
          <ActionBox
            icon="tickCircle"
            gradientColor={Gradients.Main.BrandDebit}
            title={t('personalLoan.loanDetails.earlyRepayment.title')}
            buttonText={t('personalLoan.earlyRepayment.title')}
            onPress={() => showPersonalLoanEarlyRepayment({ loanId })}
          />
        )}
      </View>
    </ScrollView>
  );
}

export function PersonalLoanDetailsScreen({ route }: ScreenProps<'PersonalLoanDetailsScreen'>) {
  const t = useTranslation();
  const menu = useIsVisible();
  const menuItems = usePersonalLoanMenuItems();
  const {
    personalLoanAccountDetails: account,
    isLoading,
    refetch,
  } = usePersonalLoanAccountDetailsUseCase(route.params);
  const mayBeActive = !account || account.status === PersonalLoanStatus.Active;
  // It is asked for together with the loan, since its rows push down all below them.
  const profile = usePersonalLoanAutopayProfileByAccountUseCase({
    beneficiaryAccountId: route.params.loanId,
    isEnabled: mayBeActive,
  });
  const isWaiting = useBriefWait(mayBeActive && profile.isLoading);
  usePollWhileShown(refetch, POLL_INTERVAL, { skip: account?.status !== PersonalLoanStatus.PendingClosure });
  const fallback = isLoading || isWaiting ? <FullscreenLoadingWheel /> : <FullscreenError refetch={refetch} />;
  return (
    <View style={styles.page}>
      <TopNavBar
        leftComponent={{ icon: 'chevronBack', onPress: NavigationService.goBack }}
        centerComponent={account && t(`personalLoan.${account.loanType}.name`)}
        rightComponent={{ icon: 'moreHz', onPress: menu.show }}
        headerBackgroundColor={Colors.Primary.white}
      />
      {account && !isWaiting ? <Details account={account} profile={profile} /> : fallback}
      <MoreMenuModal isVisible={menu.isVisible} onClose={menu.hide} menuItems={menuItems} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  content: { gap: Spacings.ML, padding: Spacings.L },
  repaid: { alignItems: 'center', gap: Spacings.XS },
});
