import { useState } from 'react';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import type { ChatMedia } from '../state/ChatMessage';
import type { LinkPolicy } from './fileTransfer';
import { useGetFileDownloadPresignedUrl } from './useGetFileDownloadPresignedUrl';

type Source = { uri?: string; policy?: LinkPolicy; hasFailed?: boolean };

/** Where an attachment is read from: the customer's own copy until the bank has it, then a link of the bank. */
export function useAttachmentUri(media: ChatMedia) {
  const { getDonwloadPresignedUrl } = useGetFileDownloadPresignedUrl();
  const [source, setSource] = useState<Source>({ uri: media.uploadId ? undefined : media.file?.uri });

  async function askForLink(policy: LinkPolicy) {
    setSource({});
    const uri = await getDonwloadPresignedUrl(media, policy);
    setSource({ uri, policy, hasFailed: !uri });
  }

  useEffectOnce(() => source.uri ?? askForLink('cache-first'));

  const retry = () => askForLink('network-only');

  /** A link from the cache may have run out, so a fresh one gets a try before the file counts as lost. */
  function onError() {
    if (media.uploadId && source.policy !== 'network-only') void retry();
    else setSource({ hasFailed: true });
  }

  return { uri: source.uri, hasFailed: Boolean(source.hasFailed), onError, retry };
}
