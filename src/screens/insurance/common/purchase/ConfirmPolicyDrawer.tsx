/*
 * Asks for confirmation of a policy in a menu that lists its details as rows. It maps its own
 * props onto CustomMenuModal and adds only the cancel label and the layout.
 */
import type { ReactNode } from 'react';
import { KeyValueItems, type KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import type { ButtonRecord } from '#/designKit/button/types';

export type ConfirmPolicyDrawerProps = {
  isVisible: boolean;
  closeModal: () => void;
  title: string;
  primaryBtn: ButtonRecord;
  keyValueItems: readonly KeyValueItemType[];
  /** Between the rows and the buttons. */
  footerComponent?: ReactNode;
  /** Stays in view, right above the buttons. */
  alert?: ReactNode;
};

export function ConfirmPolicyDrawer({
  closeModal,
  keyValueItems,
  footerComponent,
  alert,
  ...menu
}: ConfirmPolicyDrawerProps) {
  // The two footers trade places here: footerComponent scrolls with the rows as content, while
  // alert fills the menu's own footer slot. The button's loading state is applied to the whole
  // menu as well.
  const t = useTranslation();
  return (
    <CustomMenuModal
      cancelLabel={t('common.cta.cancel')}
      {...menu}
      onClose={closeModal}
      isLoading={menu.primaryBtn.isLoading}
      isFooterBlurred={false}
      footerComponent={alert}
    >
      <KeyValueItems keyValues={keyValueItems} verticalSpacing="XS" />
      {footerComponent}
    </CustomMenuModal>
  );
}
