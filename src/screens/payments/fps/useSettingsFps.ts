/*
 * Gives the FPS settings their list of proxies and three changes: register, make default and
 * deregister. Each change goes through `ask`, which builds the confirmation from the kind of
 * change and passes on the request to send. Errors go to `handleFpsProxyError`, and the dialogs
 * come back as `changeModals`.
 */
import '#/domain/payments/fps/texts';
import './texts';
import type { CheckboxItemProps } from '#/components/keyValueMenu/CheckboxItem';
import { useConfirmedChange } from '#/components/keyValueMenu/useConfirmedChange';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTranslation } from '#/core/texts/useTranslation';
import { getOwnProxies, getSettingsFpsKeyValues, type OwnProxy } from '#/domain/payments/fps/proxies';
import { useGetCustomerFpsProxies } from '#/domain/payments/fps/useGetCustomerFpsProxies';
import { deregisterFpsProxy, registerFpsProxy } from './changeFpsProxy';
import { handleFpsProxyError } from './showFullscreenError';

/** The customer's proxies and the changes to them, each confirmed first. The screen renders `changeModals`. */
export function useSettingsFps({ onRegistered }: { onRegistered?: () => void } = {}) {
  const t = useTranslation();
  const { data, ...status } = useGetCustomerFpsProxies();
  const { askToConfirm, changeModals } = useConfirmedChange();
  const runInFront = useRunInFront();

  // `kind` is part of the text keys, so each kind needs a title, a description and a success text.
  // `send` is handed over uncalled, to be run once the customer has confirmed.
  function ask(
    kind: 'register' | 'makeDefault' | 'deregister',
    { values }: OwnProxy,
    send: () => Promise<boolean>,
    checkbox?: CheckboxItemProps,
  ) {
    askToConfirm({
      title: t(`settings.fps.${kind}.title`),
      cancelLabel: t(kind === 'deregister' ? 'common.cta.keep' : 'common.cta.cancel'),
      description: t(`settings.fps.${kind}.description`),
      keyValues: getSettingsFpsKeyValues(t, values, t('settings.fps.receivingAccount.main'), kind === 'deregister'),
      checkbox,
      send,
      // `runInFront` is passed along because the error alert replaces the current screen while a
      // confirmation may still be open.
      handleError: (error) => handleFpsProxyError(error, runInFront),
      success: { title: t(`settings.fps.${kind}.success`), onClose: kind === 'register' ? onRegistered : undefined },
    });
  }

  function register(proxy: OwnProxy) {
    // A plain object is enough, as nothing is drawn from it: `send` reads it when it runs, so
    // unticking the box sends `isDefault` as false. Each call makes a new one, which starts as
    // true to match `defaultChecked`.
    const choice = { isDefault: true };
    ask('register', proxy, () => registerFpsProxy(proxy.type, choice.isDefault), {
      label: t('payment.onboard.fpsRegistration.checkbox.label'),
      defaultChecked: true,
      onChange: (isDefault) => Object.assign(choice, { isDefault }),
    });
  }

  return {
    ...status,
    proxies: data && getOwnProxies(data.customer),
    register,
    // Making a proxy the default is the same request as registering it, with the default flag set.
    makeDefault: (proxy: OwnProxy) => ask('makeDefault', proxy, () => registerFpsProxy(proxy.type, true)),
    deregister: (proxy: OwnProxy) => ask('deregister', proxy, () => deregisterFpsProxy(proxy.type)),
    changeModals,
  };
}
