/** A page beside the API, in the look of the practice page. Neither text is escaped. */
export function htmlPage(title: string, body: string): Response {
  const html = `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${title}</title>
    <link rel="icon" href="data:," />
    <link rel="stylesheet" href="/practice/page.css" />
  </head>
  <body>
    <header><h1>${title}</h1><a class="button" href="/practice">Practice page</a></header>
    <main>${body}</main>
  </body>
</html>`;
  return new Response(html, { headers: { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' } });
}
