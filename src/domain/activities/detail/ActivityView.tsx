/*
 * Lays out a detail page from one `ActivityData` object: a header with title, amount, date and
 * status, then action buttons, then cards with info rows and related records. Rows are cleaned up
 * first, and what is left decides both whether the info card appears and whether the page is still
 * waiting for something. That waiting state goes to the share hook along with a ref to the page,
 * so that a page opened for sharing is not captured half filled.
 */
import './texts';
import type { ComponentRef, ReactNode } from 'react';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AmountWithDenomination } from '#/components/amount/AmountWithDenomination';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatActivityDetailDate } from '#/components/dates/screenFormatters';
import { IconCardScrollPage } from '#/components/iconCardPage/IconCardScrollPage';
import { AWAITED } from '#/components/infoRow/AWAITED';
import type { InfoRowProps } from '#/components/infoRow/InfoRow';
import { InfoRowCard } from '#/components/infoRow/InfoRowCard';
import { InfoRowList } from '#/components/infoRow/InfoRowList';
import { ActionButton } from '#/components/pressableCard/ActionButton';
import { isDefined } from '#/components/strings/isDefined';
import { joinFacts } from '#/components/strings/joinFacts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Pill } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { getCategoryLabel } from '../records/activityCategories';
import type { ActivityButton, ActivityData } from './ActivityData';
import { ActivityDetailListItemCard } from './ActivityDetailListItemCard';
import { ActivityStatus } from './ActivityStatus';
import { useActivityShare } from './useActivityShare';

type Props = {
  activityData: ActivityData;
  /**
   * Gaps are allowed so that an optional button can be passed as it is; they are dropped before
   * the row is rendered. Labels serve as React keys, so two buttons on one page need different
   * labels.
   */
  buttons?: readonly (ActivityButton | undefined)[];
  /** Another one may come, which would move the others aside: until then they only have their room. */
  areButtonsAwaited?: boolean;
  /** Further cards, under the rows. */
  children?: ReactNode;
};

/** The layout of every detail. */
export function ActivityView({ activityData, buttons = [], areButtonsAwaited = false, children }: Props) {
  const t = useTranslation();
  // Given both to the scroll page and to the share hook, which ties the shared picture to this
  // page.
  const page = useRef<ComponentRef<typeof View>>(null);
  const { title, icon, failureReason, infoRows = [], infoHeader, infoFooter, listItemTitle, listItems } = activityData;
  // Built even when nothing failed: the filter below drops it if `failureReason` is empty.
  const reason: InfoRowProps = {
    label: t('transactions.activityDetail.customField.unsuccessfulReason.label'),
    value: failureReason,
  };
  // Groups stay separate but lose their gaps and the rows with neither value nor title. A group
  // may end up empty: without a failure or any `infoRows` the result is `[[]]`, whose length is 1.
  // That is why the card below is shown by `rows.flat().length`.
  const rows = [[reason], ...infoRows].map((group) => group.filter(isDefined).filter((row) => row.value || row.title));
  // One row that still holds the `AWAITED` marker is enough to keep the page incomplete. The
  // marker has to be truthy, or the filter above would already have removed its row.
  const isAwaited = areButtonsAwaited || rows.flat().some(({ value }) => value === AWAITED);
  // The second argument holds back only the sharing on arrival. The share button in the top bar
  // calls `handleShare` directly, whatever is still awaited.
  const { handleShare } = useActivityShare(page, !isAwaited);
  const shownButtons = buttons.filter(isDefined);

  return (
    <IconCardScrollPage
      isInset
      viewShotRef={page}
      icon={icon}
      topNavBar={{
        leftComponent: BackButtonProps,
        centerComponent: title,
        rightComponent: { icon: 'share', label: t('common.share'), onPress: handleShare },
      }}
      bottomContent={
        <View style={styles.cards}>
          {rows.flat().length > 0 && (
            <InfoRowCard header={infoHeader} footer={infoFooter}>
              <InfoRowList rows={rows} />
            </InfoRowCard>
          )}
          {listItems && <ActivityDetailListItemCard title={listItemTitle} items={listItems} />}
          {children}
        </View>
      }
    >
      <Header {...activityData} />
      {shownButtons.length > 0 && (
        <View style={[styles.buttons, areButtonsAwaited && styles.awaited]}>
          {shownButtons.map((button) => (
            <ActionButton key={button.label} {...button} />
          ))}
        </View>
      )}
    </IconCardScrollPage>
  );
}

/**
 * A title given as a string becomes the level 1 heading. Any other node is rendered untouched, so
 * it has to bring its own heading role. The status block needs a `statusTitle`: a description
 * alone shows nothing.
 */
function Header({
  headerTitle,
  pill,
  amountComponentProps,
  amountDescription,
  timestamp,
  category,
  statusTitle,
  statusDescription,
}: ActivityData) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // A missing timestamp or category leaves a falsy entry in the array, so `joinFacts` has to cope
  // with gaps.
  const when = [timestamp && formatActivityDetailDate(timestamp, dates), category && getCategoryLabel(t, category)];

  return (
    <View testID="ActivityDetail" style={styles.header}>
      {typeof headerTitle === 'string' ? (
        <Text type="H4MediumBlack" role="heading" aria-level={1} textAlign="center">
          {headerTitle}
        </Text>
      ) : (
        headerTitle
      )}
      {pill && <Pill {...pill} containerStyle={styles.pill} />}
      {amountComponentProps && (
        <AmountWithDenomination
          {...amountComponentProps}
          denomination={amountComponentProps.currencyLabel}
          fontSize="l"
        />
      )}
      {amountDescription}
      <Text type="Label1LightGrey700" textAlign="center">
        {joinFacts(when)}
      </Text>
      {statusTitle ? (
        <ActivityStatus
          statusTitle={statusTitle}
          statusDescription={statusDescription}
          containerStyle={styles.status}
        />
      ) : null}
    </View>
  );
}

/**
 * `awaited` hides the buttons without removing them from the layout, so nothing shifts when they
 * appear. It needs both properties, as a view with opacity 0 can still receive presses.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: Spacings.XS, paddingTop: Spacings.XS, paddingHorizontal: Spacings.SM },
  pill: { alignSelf: 'center' },
  status: {
    marginTop: Spacings.S,
    paddingVertical: Spacings.XS,
    paddingHorizontal: Spacings.SM,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.grey100,
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: Spacings.L },
  awaited: { opacity: 0, pointerEvents: 'none' },
  cards: { gap: Spacings.M, padding: Spacings.M },
});
