declare global {
  /** The bundler's own. It fetches a file once, and asks again for one that has not arrived. */
  var __loadBundleAsync: (urls: string[]) => Promise<void>;
}

/** Fetches the code that most pages share in one file. The build names it in the page, a running bundler has none. */
export async function fetchPageCode() {
  const file = document.querySelector<HTMLMetaElement>('meta[name="page-code"]')?.content;
  if (file) await __loadBundleAsync([file]);
}
