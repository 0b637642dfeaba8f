import './texts';
import { InformationDrawer, type InformationDrawerProps } from '#/components/informationDrawer/InformationDrawer';
import { InformationDrawerSection } from '#/components/informationDrawer/InformationDrawerSection';
import { useTranslation } from '#/core/texts/useTranslation';

export function ReceiveMobileUpdateInfoDrawer({ modal }: Pick<InformationDrawerProps, 'modal'>) {
  const t = useTranslation();

  return (
    <InformationDrawer modal={modal} title={t('receiveMobileUpdate.info.title')}>
      <InformationDrawerSection
        title={t('receiveMobileUpdate.info.what.title')}
        description={t('receiveMobileUpdate.info.what.description')}
      />
      <InformationDrawerSection
        title={t('receiveMobileUpdate.info.safety.title')}
        description={t('receiveMobileUpdate.info.safety.description')}
      />
      <InformationDrawerSection
        title={t('receiveMobileUpdate.info.withdraw.title')}
        description={t('receiveMobileUpdate.info.withdraw.description')}
      />
    </InformationDrawer>
  );
}
