import './texts';
import '../errorTexts';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TermsAndConditionsContenfulSectionIds } from '#/components/legalDocument/sectionIds';
import { amountWithCurrency } from '#/components/numbers/money';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { Tagger } from '#/core/analytics/Tagger';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { CvpProgramType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { Spacings } from '#/designKit/theme/Spacings';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import type { CvpProgramDataQuery } from '#/domain/rewards/programme/programme.generated';
import { facadeRewardRate } from '#/domain/rewards/programme/rewardRates';
import { useCvpProgram } from '#/domain/rewards/programme/useCvpProgram';
import { useCvpProgramData } from '#/domain/rewards/programme/useCvpProgramData';
import { usePersonalZephyrInfo } from '../../zephyr/membership/usePersonalZephyrInfo';
import { BenefitSection } from './BenefitSection';
import { programmeTaggings } from './programmeTaggings';
import { SelectionConfirmationModal } from './SelectionConfirmationModal';
import { SelectionSection } from './SelectionSection';
import { SelectionSuccessModal } from './SelectionSuccessModal';
import { setCvpPreference } from './setCvpPreference';
import { useMoreMenu } from './useMoreMenu';

export function CVP3SelectionScreen({ route }: ScreenProps<'CVP3Selection'>) {
  const { data, loading, refetch } = useCvpProgramData();
  if (!data) return loading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;
  return <Selection data={data} {...route.params} />;
}

type Props = { data: CvpProgramDataQuery['cvpProgramData'] } & ScreenProps<'CVP3Selection'>['route']['params'];

function Selection({ data, onDismiss, fromZephyrRegistration }: Props) {
  const t = useTranslation();
  const { programs, customerCvpProgramType: current, originalFee, chargingFee } = data;
  const [picked, setPicked] = useState<CvpProgramType>();
  const [settled, setSettled] = useState<CvpProgramType>();
  const { isNTB, updatePreference } = useCvpProgram();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const confirmation = useIsVisible();
  const success = useIsVisible();
  // A reload in the browser loses functions.
  const leave = typeof onDismiss === 'function' ? onDismiss : NavigationService.goBack;
  // Right after an account was opened, nothing lies below.
  useBackHandler({ backHandler: leave, isDisabled: leave !== onDismiss });
  const menu = useMoreMenu({ onQuit: leave, hasProgramme: Boolean(current) });

  const submission = useSubmission(setCvpPreference(updatePreference), {
    onDone(programme) {
      confirmation.hide();
      setSettled(programme);
      success.show();
    },
    onRefused({ errorCode }) {
      confirmation.hide();
      openErrorAlert({ errorCodeToTranslate: errorCode });
    },
  });

  const isReadingTerms = useRef(false);
  function openTerms() {
    if (submission.isSubmitting) return;
    isReadingTerms.current = true;
    confirmation.hide();
    NavigationService.navigateWithParams(Routes.TermsAndConditionsStack, {
      screen: Routes.TermsAndConditionsSection,
      params: { sectionId: TermsAndConditionsContenfulSectionIds.cardRewardsTnC, backIcon: 'close' },
      navAnimation: NavigationAnimation.FromBottom,
    });
  }
  useRefetchOnReturn(() => {
    if (isReadingTerms.current) confirmation.show();
    isReadingTerms.current = false;
  });

  function confirm(programme: CvpProgramType) {
    Tagger.track(programmeTaggings.confirmed, { programme: programme.toLowerCase() });
    submission.submit({ programme, reviewedFee: chargingFee });
  }

  const membership = usePersonalZephyrInfo({ skip: picked !== CvpProgramType.Zephyr });
  const canLink =
    picked === CvpProgramType.Zephyr &&
    !membership.isLoading &&
    !membership.hasMembershipError &&
    !membership.accountExists &&
    NavigationService.canOpen(Routes.ZephyrAccountInputScreen);

  const returned = fromZephyrRegistration ? CvpProgramType.Zephyr : undefined;
  const chosen = picked ?? returned ?? current ?? undefined;
  const shown = programs.find(({ type }) => type === chosen);
  const isNew = chosen !== undefined && chosen !== current;
  const hasFee = isNew && current !== null && chargingFee > 0;

  return (
    <SubmissionFrame submission={submission} onLeave={leave}>
      <View style={styles.page}>
        <TopNavBar
          leftComponent={{ icon: 'chevronBack', onPress: leave }}
          rightComponent={{ icon: 'moreHz', onPress: menu.onMoreMenuPress }}
        />
        <UserInputTemplate
          title={t('cards.cvp3.selection.title')}
          primaryBtn={{ label: t('common.cta.continue'), isDisabled: !isNew, onPress: confirmation.show }}
          footerChildren={
            hasFee ? (
              <Text type="Label2LightGrey700" textAlign="center" mb="S">
                {t('cards.cvp3.selection.fee', { amount: amountWithCurrency(chargingFee, 'HKD') })}
              </Text>
            ) : undefined
          }
        >
          <View style={styles.main}>
            <SelectionSection programs={programs} current={current} chosen={chosen} onChoose={setPicked} />
            {shown && (
              <BenefitSection
                programme={shown.type}
                rate={facadeRewardRate(shown.rewardRate, shown.type)}
                freeUntil={isNTB ? data.freeProgramSelectionUntilDate : undefined}
              />
            )}
            {canLink && (
              <TextLink
                type="Label1MediumBrand"
                text={t('cards.cvp3.selection.linkZephyr')}
                onPress={() =>
                  NavigationService.navigateWithParams(Routes.ZephyrAccountInputScreen, { fromCVPSelection: true })
                }
              />
            )}
          </View>
        </UserInputTemplate>
      </View>
      {chosen && (
        <SelectionConfirmationModal
          isVisible={confirmation.isVisible && !submission.page}
          isLoading={submission.isSubmitting}
          programme={chosen}
          fee={current ? { originalFee, chargingFee } : undefined}
          onConfirm={() => confirm(chosen)}
          onOpenTerms={openTerms}
          onClose={confirmation.hide}
        />
      )}
      {settled && (
        <SelectionSuccessModal
          cvpType={settled}
          isVisible={success.isVisible}
          onClose={success.hide}
          onDismiss={leave}
        />
      )}
      {menu.moreMenuComponent}
      {errorAlert}
    </SubmissionFrame>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  main: { alignItems: 'center', gap: Spacings.M, paddingHorizontal: Spacings.L },
});
