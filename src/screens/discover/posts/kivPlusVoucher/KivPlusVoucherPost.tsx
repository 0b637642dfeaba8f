/*
 * Shows the post with a button that opens the voucher in a drawer, where it can be redeemed. The
 * page and the drawer hold separate vouchers: the page's is picked anew from each reading, while
 * the drawer keeps the one that was there when the button was pressed, until a redemption hands
 * back its used form. Closing the drawer reads the post and the vouchers again. The drawer is
 * hidden while the submission has a page to show.
 */
import './texts';
import { type ReactElement, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { GqlErrorCodes, VoucherStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Markdown } from '#/designKit/markdown/Markdown';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import type { KivPlusVoucherFragment } from '#/domain/rewards/kivPlus/voucher.generated';
import { useKivPlusVoucherPost } from './useKivPlusVoucherPost';
import { useRedeemKivPlusVoucher } from './useRedeemKivPlusVoucher';
import { VoucherDrawer } from './VoucherDrawer';

/** The post about the members' coffee, with the customer's voucher. Another post may stand in for it without one. */
export function KivPlusVoucherPost({ postWithoutVoucher }: { postWithoutVoucher: ReactElement | undefined }) {
  const t = useTranslation();
  const { isLoading, hasError, justUsed, featuredItem, refetch, ...post } = useKivPlusVoucherPost();
  const drawer = useIsVisible();
  // The code at the till stays the same until the drawer closes, also when the next voucher has moved up.
  const [opened, setOpened] = useState<KivPlusVoucherFragment>();
  // Lives only as long as the screen: on a new visit a voucher that was used a moment ago comes
  // first again.
  const [closedId, setClosedId] = useState<string>();
  // Say A was used three minutes ago and B is unused. A is shown first, as a used voucher. Once
  // the drawer has been closed on A, closedId equals its id and the page moves on to B.
  const voucher = justUsed && justUsed.id !== closedId ? justUsed : post.voucher;
  const { errorAlert, openErrorAlert } = useErrorAlert();

  // Works on the opened voucher, not the page's, so that the one redeemed is the one whose code is
  // on view.
  const { submission, redeemVoucher } = useRedeemKivPlusVoucher(opened, {
    onDone: setOpened,
    // A refusal leaves the opened voucher as it was, so it can still be shown or tried again.
    onRefused: ({ errorCode }) =>
      openErrorAlert({
        title: t('discover.kivPlus.voucher.failed.title'),
        description: t(
          // It has expired while it was open.
          errorCode === GqlErrorCodes.Forbidden
            ? 'discover.kivPlus.voucher.failed.expired'
            : 'discover.kivPlus.voucher.failed.description',
        ),
      }),
  });

  // The button that calls this is there only with a voucher, and the drawer is mounted only once
  // one is set.
  function open() {
    setOpened(voucher);
    drawer.show();
  }

  // The opened voucher is not cleared. That keeps the drawer mounted while hidden, and keeps the
  // loading check below from replacing the page with the wheel during the new reading.
  function close() {
    drawer.hide();
    setClosedId(opened?.id);
    void refetch();
  }

  const { featuredPost } = featuredItem;
  // These returns must stay below all hooks, which have to run in the same order at each render.
  if (hasError) return <FullscreenError withNavbar refetch={refetch} />;
  if (isLoading && !opened) return <FullscreenLoadingWheel withNavbar />;
  // Comes after the loading check, or the other post would flash up before the vouchers are read.
  // A used voucher is enough to keep this post.
  if (!voucher && postWithoutVoucher) return postWithoutVoucher;

  const cover = featuredPost?.coverImage?.url;
  return (
    <SubmissionFrame submission={submission} onLeave={NavigationService.goBack}>
      <View style={styles.page}>
        <TopNavBar leftComponent={BackButtonProps} centerComponent={t('discover.kivPlus.voucher.title')} />
        <ScrollView contentContainerStyle={styles.content}>
          {cover ? (
            <Image aria-hidden source={{ uri: cover }} resizeMode="cover" style={styles.cover} />
          ) : (
            <Illustration imageType="kivPlusCoffee" imageSize="FULL_PAGE" />
          )}
          {featuredPost?.title ? (
            <Text type="H2BoldBlack" role="heading">
              {featuredPost.title}
            </Text>
          ) : null}
          <Markdown>{featuredPost?.body}</Markdown>
          {!voucher && (
            <View style={styles.none}>
              <Text type="H4MediumBlack">{t('discover.kivPlus.voucher.none.title')}</Text>
              <Text type="Label1LightGrey700">{t('discover.kivPlus.voucher.none.description')}</Text>
            </View>
          )}
        </ScrollView>
        {voucher && (
          <CtaFooter
            isBlurred={false}
            footerStyle={styles.footer}
            primaryBtn={{
              label: t(
                voucher.status === VoucherStatus.Assigned
                  ? 'discover.kivPlus.voucher.open'
                  : 'discover.kivPlus.voucher.used',
              ),
              onPress: open,
            }}
          />
        )}
      </View>
      {opened && (
        <VoucherDrawer
          voucher={opened}
          isVisible={drawer.isVisible && !submission.page}
          isRedeeming={submission.isSubmitting}
          onRedeem={redeemVoucher}
          onDismiss={close}
        />
      )}
      {errorAlert}
    </SubmissionFrame>
  );
}

/**
 * The cover's height follows from its width: 320 wide gives 200 high.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  content: { gap: Spacings.M, padding: Spacings.L },
  cover: { width: '100%', aspectRatio: 1.6, borderRadius: Theme.borderRadius.xl },
  none: {
    gap: Spacings.XS,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.grey100,
  },
  footer: { position: 'relative' },
});
