/** What the bank hands out for one scan. */
export type ScanSession = { readonly sdkToken: string; readonly dataCenter: string };

export type ScannedDocument = 'HKID' | 'CNID' | 'EEP';

export type Credential = { readonly category: 'ID' | 'FACE' };

/** A scan ends with its credentials, or says why there are none. */
export type ScanResult =
  { readonly credentials: readonly Credential[] } | { readonly failure: 'cancelled' | 'unreadable' };

export interface IdentityCheckModule {
  /** Hong Kong identity cards, with a selfie. */
  readonly jumio: { start(session: ScanSession): Promise<ScanResult> };
  /** Mainland documents. */
  readonly zoloz: {
    getMetaInfo(): Promise<string>;
    initZolozSdk(session: ScanSession, document: Exclude<ScannedDocument, 'HKID'>): Promise<ScanResult>;
  };
  /** Whether the chip of the document that was just scanned could be read. */
  readChip(session: ScanSession): Promise<boolean>;
}
