/*
 * Gives customers their investment documents: a hub, the application they once filled in, the list
 * of account statements and a viewer for one of them. The hub leads to the summary and the list,
 * and also opens the W-8BEN form through a helper. The list passes a statement's `id` and `date`
 * on to the viewer, which fetches the file by the id. Screens that depend on a query show a
 * loading state or an error with a retry until the data is there.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { CardsPage } from '#/components/cardPage/CardsPage';
import { SettingsCard } from '#/components/settingsList/SettingsCard';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { SettingsRow } from '#/components/settingsList/SettingsRow';
import { PDFViewer } from '#/components/viewers/PDFViewer';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { OnboardingConfirmation } from '../../signUp/pages/OnboardingConfirmation';
import {
  useInvestmentAccountStatementDocumentQuery,
  useInvestmentAccountStatementsQuery,
  useInvestmentApplicationAnswersQuery,
} from '../documents.generated';
import { openW8BenForm } from '../w8Ben/openW8BenForm';
import './texts';

/**
 * Besides linking to the other screens, it runs the query that the summary reads, and ignores the
 * result here. A failure of that early read therefore doesn't show on the hub.
 */
export function InvestmentsDocumentHubScreen() {
  const t = useTranslation();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [isOpening, setIsOpening] = useState(false);
  // Read ahead, so that the application opens with its answers.
  useInvestmentApplicationAnswersQuery();

  async function openForm() {
    // Opening the form takes an asynchronous call, so a second press in the meantime is dropped
    // rather than starting another.
    if (isOpening) return;
    setIsOpening(true);
    // The `catch` turns a failure into an alert, so the line after it still runs. Without it a
    // rejection would leave `isOpening` set, and the row would stay dead until the screen is
    // mounted again.
    await openW8BenForm(Routes.InvestmentsDocumentHubScreen).catch(() => openErrorAlert());
    setIsOpening(false);
  }

  return (
    <SettingsPage title={t('investments.documentHub.title')}>
      <SettingsCard>
        <SettingsRow
          icon="statement"
          title={t('investments.documentHub.statements')}
          description={t('investments.documentHub.statements.description')}
          onPress={() => NavigationService.navigateWithParams(Routes.InvestmentsDocumentListScreen)}
        />
        <SettingsRow
          icon="file"
          title={t('investments.documentHub.w8Ben')}
          description={t('investments.documentHub.w8Ben.description')}
          onPress={openForm}
        />
        <SettingsRow
          icon="user"
          title={t('investments.documentHub.application')}
          description={t('investments.documentHub.application.description')}
          onPress={() => NavigationService.navigateWithParams(Routes.InvestmentsApplicationSummary)}
        />
      </SettingsCard>
      {errorAlert}
    </SettingsPage>
  );
}

/** The answers that the account was opened with. */
export function InvestmentsApplicationSummaryScreen() {
  const t = useTranslation();
  const { data, loading, refetch } = useInvestmentApplicationAnswersQuery();
  const account = data?.customer.investmentAccount;

  // Missing answers count as an error once loading is over, even if the request itself succeeded.
  // Data that is already there wins over a running request, so a refetch doesn't bring the wheel
  // back.
  if (!account?.onboardingData)
    return loading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;
  // `entryScreen` tells the shared confirmation page which route it is shown from. The spacer at
  // the end keeps the content clear of the bottom safe area.
  return (
    <View style={styles.page}>
      <TopNavBar
        centerComponent={t('investments.documentHub.application.summary.title')}
        leftComponent={CloseButtonProps}
      />
      <OnboardingConfirmation
        entryScreen={Routes.InvestmentsApplicationSummary}
        onboardedData={account.onboardingData}
        usTrading={account.usTrading}
      />
      <View style={{ height: SAFE_AREA_BOTTOM_PADDING }} />
    </View>
  );
}

export function InvestmentsDocumentListScreen() {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { data, isLoading, refetch } = useQueryState(
    useInvestmentAccountStatementsQuery(),
    ({ investmentAccountStatements }) => investmentAccountStatements,
  );

  // Tests for absent data and not for an empty list. An empty array is truthy in JavaScript, so a
  // customer without statements passes this line and gets the empty message below.
  if (!data)
    return isLoading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;
  // The box on contract notes stands outside the condition, so it shows with or without
  // statements. A row is titled with the month and year of its `date`, while `id` serves as its
  // key.
  return (
    <CardsPage title={t('investments.documentHub.statements')} onPullToRefresh={[refetch]}>
      <InsightsBox
        type="blue"
        hasPointer={false}
        isVisible
        title={t('investments.documentHub.contractNotes.title')}
        description={t('investments.documentHub.contractNotes.description')}
      />
      {data.length > 0 ? (
        <SettingsCard>
          {data.map(({ id, date }) => (
            <SettingsRow
              key={id}
              icon="statement"
              title={dates.getLocalisedFormat('fullMonthYear', dayjs(date))}
              onPress={() =>
                NavigationService.navigateWithParams(Routes.InvestmentsDocumentDetailsScreen, { id, date })
              }
            />
          ))}
        </SettingsCard>
      ) : (
        <NoItemsView
          imageType="noActivity"
          title={t('investments.documentHub.empty.title')}
          description={t('investments.documentHub.empty.description')}
        />
      )}
    </CardsPage>
  );
}

/**
 * Only `id` picks the document. `date` comes along from the list so that the title can be shown
 * before the file has arrived.
 */
export function InvestmentsDocumentDetailsScreen({ route }: ScreenProps<'InvestmentsDocumentDetailsScreen'>) {
  const dates = useDayjsi18n();
  const { id, date } = route.params;
  // `no-cache` keeps the file, a long base64 string, out of the query cache, so it is fetched
  // again each time the screen is opened.
  const document = useQueryState(
    useInvestmentAccountStatementDocumentQuery({ variables: { id }, fetchPolicy: 'no-cache' }),
    (data) => data.investmentAccountStatementDocument,
  );
  // The spread hands the query state to the viewer and must come first, so that the props written
  // after it win. The file name uses `date` as it came in the params, not the localised form of
  // the title.
  return (
    <PDFViewer
      {...document}
      title={dates.getLocalisedFormat('fullMonthYear', dayjs(date))}
      pdfBase64={document.data?.pdfBase64}
      shareFileName={`investment-statement-${date}`}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
