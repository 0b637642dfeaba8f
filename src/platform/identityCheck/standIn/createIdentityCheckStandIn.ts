import { Platform } from 'react-native';
import { sha256 } from '#/platform/crypto/digests';
import { toBase64Url } from '#/platform/crypto/encoding';
import type { IdentityCheckModule, ScannedDocument, ScanResult, ScanSession } from '../types';
import { capturePrompt } from './capturePrompt';

const TIMEOUT = 30_000;

const digestOf = (picture: string) => toBase64Url(sha256(picture));

async function handIn({ sdkToken, dataCenter }: ScanSession, fields: object): Promise<boolean> {
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), TIMEOUT);
  const body = JSON.stringify({ sdkToken, ...fields });
  return fetch(dataCenter, { method: 'POST', body, signal: request.signal })
    .then(
      ({ ok }) => ok,
      () => false,
    )
    .finally(() => clearTimeout(timer));
}

async function scan(session: ScanSession, document: ScannedDocument): Promise<ScanResult> {
  const capture = await capturePrompt.ask(document);
  if (!capture) return { failure: 'cancelled' };

  const { sample, documentPicture, selfiePicture } = capture;
  const isRead = await handIn(session, {
    sample,
    documentDigest: digestOf(documentPicture),
    selfieDigest: selfiePicture && digestOf(selfiePicture),
  });
  if (!isRead) return { failure: 'unreadable' };
  return { credentials: selfiePicture ? [{ category: 'ID' }, { category: 'FACE' }] : [{ category: 'ID' }] };
}

/** Takes pictures with the camera and hands their digests to the local bank, which decides. */
export const createIdentityCheckStandIn = (): IdentityCheckModule => ({
  jumio: { start: (session) => scan(session, 'HKID') },
  zoloz: { getMetaInfo: async () => JSON.stringify({ platform: Platform.OS }), initZolozSdk: scan },
  readChip: (session) => handIn(session, { chip: true }),
});
