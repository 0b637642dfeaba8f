export type HttpHeaders = Readonly<Record<string, string>>;

/** A multipart form whose parts are all text. */
export type MultipartForm = { readonly parts: Readonly<Record<string, string>> };

export type HttpResponse = {
  readonly status: number;
  /** The target of a redirect, which is never followed; else the address that was asked. */
  readonly url: string;
  readonly text: string;
};

export type WireRequest = {
  readonly method: 'GET' | 'POST';
  readonly url: string;
  readonly headers: HttpHeaders;
  readonly body?: string;
};

export type WireResponse = {
  readonly status: number;
  readonly location: string | null;
  readonly setCookies: readonly string[];
  readonly text: string;
};
