import './texts';
import { useState } from 'react';
import { config } from '#/core/config/config';
import { setInitialDeeplink } from '#/core/state/appSlice';
import { useTypedDispatch } from '#/core/state/hooks';
import { isAdjustSchemaLink } from './isAdjustSchemaLink';
import { openUrl, openUrlIfPossible } from './urls';

export type LinkParameters = Readonly<Record<string, string>>;

const LINK_STRINGS = {
  title: 'common.externalLink.title',
  description: 'common.externalLink.description',
  primaryButtonCta: 'common.externalLink.open',
  secondaryButtonCta: 'common.cta.cancel',
} as const;

const CALL_STRINGS = {
  title: 'common.externalCall.title',
  description: 'common.externalCall.description',
  primaryButtonCta: 'common.externalCall.call',
  secondaryButtonCta: 'common.cta.cancel',
} as const;

/** The only kinds of address outside the app that content may lead to. */
const EXTERNAL_SCHEMES = /^(https|mailto|tel):/i;

/** Content may name a destination in the app by its bare slug. */
const withScheme = (address: string) => (/^[a-z][a-z\d+.-]*:/i.test(address) ? address : config.appScheme + address);

function withParameters(url: string, parameters: LinkParameters = {}): string {
  const query = new URLSearchParams(parameters).toString();
  return query ? url.replace(/#|$/, (end) => `${url.includes('?') ? '&' : '?'}${query}${end}`) : url;
}

type Options = {
  /** Lets an address have another app's own scheme, and runs when nothing on the phone takes it. */
  onAppMissing?: () => void;
};

/** Opens links of the app at once, and others after a question, which the caller draws from `strings`. */
export function useLaunchUrl({ onAppMissing }: Options = {}) {
  const dispatch = useTypedDispatch();
  // The address outlives the question, whose words would change while it closes.
  const [externalUrl, setExternalUrl] = useState('');
  const [isAsking, setIsAsking] = useState(false);

  /** `parameters` go with a link of the app, and never to another site. */
  function checkIfExternalUrl(address: string, parameters?: LinkParameters): void {
    if (!address.trim()) return;
    const given = withScheme(address.trim());
    // Editors may still write the old scheme; the sites have the new one. A way back to a shop stays as the shop gave it.
    const url = onAppMissing ? given : given.replace(/^http:/i, 'https:');
    const isInApp = url.startsWith(config.appScheme) || isAdjustSchemaLink(url);
    if (isInApp) dispatch(setInitialDeeplink(withParameters(url, parameters)));
    else if (onAppMissing || EXTERNAL_SCHEMES.test(url)) {
      setExternalUrl(url);
      setIsAsking(true);
    }
  }

  const onPressCta = (address: string, parameters?: LinkParameters) => () => checkIfExternalUrl(address, parameters);

  const onDismissPopup = () => setIsAsking(false);

  function onPressExternalUrl(): void {
    // A phone denies having any app whose scheme this one has not declared, so there it is no use asking first.
    if (isAsking) void (onAppMissing ? openUrl(externalUrl).catch(onAppMissing) : openUrlIfPossible(externalUrl));
    onDismissPopup();
  }

  return {
    strings: /^tel:/i.test(externalUrl) ? CALL_STRINGS : LINK_STRINGS,
    shouldShowExternalPopup: isAsking,
    checkIfExternalUrl,
    onPressCta,
    onPressCtaWithParam: onPressCta,
    onPressExternalUrl,
    onDismissPopup,
  };
}
