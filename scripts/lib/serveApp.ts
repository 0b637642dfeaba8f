import { existsSync, readFileSync, statSync } from 'node:fs';
import { type IncomingMessage, request, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import { extname, join, sep } from 'node:path';
import type { Duplex } from 'node:stream';
import { ROOT } from './paths.ts';

/** How the local bank hands out the app, so that both share one address. */
export interface AppServer {
  serveApp(incoming: IncomingMessage, response: ServerResponse): void;
  upgradeApp?(incoming: IncomingMessage, socket: Duplex, head: Buffer): void;
}

const CONTENT_TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.mjs': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

/** Another site could lay its own page over the app's buttons. */
const NOT_FRAMED = { 'content-security-policy': "frame-ancestors 'self'" };

const isPage = (incoming: IncomingMessage) => incoming.headers.accept?.includes('text/html') ?? false;

function findFile(folder: string, url = '/'): string | undefined {
  try {
    const path = join(folder, decodeURIComponent(new URL(url, 'http://localhost').pathname));
    return path.startsWith(folder + sep) && existsSync(path) && statSync(path).isFile() ? path : undefined;
  } catch {
    return undefined;
  }
}

/** Where a build stands after the next one has taken its place. */
export const formerBuild = (folder: string) => `${folder}.former`;

/** Serves a finished build. Any page that is not a file is the app, which reads links from its address. */
export function serveBuild(folder: string): AppServer {
  return {
    serveApp(incoming, response) {
      const file =
        findFile(folder, incoming.url) ??
        findFile(formerBuild(folder), incoming.url) ??
        (isPage(incoming) || incoming.url === '/' ? join(folder, 'index.html') : undefined);
      if (!file) return void response.writeHead(404).end();
      const isNamedByContent = /[0-9a-f]{32}/.test(file.slice(folder.length));
      const isCompressed = existsSync(`${file}.gz`) && /\bgzip\b/.test(String(incoming.headers['accept-encoding']));
      response.writeHead(200, {
        ...NOT_FRAMED,
        'content-type': CONTENT_TYPES[extname(file)] ?? 'application/octet-stream',
        'cache-control': isNamedByContent ? 'max-age=31536000, immutable' : 'no-cache',
        ...(isCompressed && { 'content-encoding': 'gzip', vary: 'accept-encoding' }),
      });
      response.end(readFileSync(isCompressed ? `${file}.gz` : file));
    },
  };
}

/** Serves an entry through a running bundler. */
export function serveBundler(bundlerUrl: string, entry = 'index.ts'): AppServer {
  const { hostname, port, host } = new URL(bundlerUrl);
  const query = 'platform=web&dev=true&hot=false&lazy=true&transform.reactCompiler=true';
  const forwardedHeaders = ({ headers }: IncomingMessage) => ({ ...headers, host, origin: bundlerUrl });

  return {
    serveApp(incoming, response) {
      if (isPage(incoming)) {
        const page = readFileSync(join(ROOT, 'public/index.html'), 'utf8');
        response.writeHead(200, { ...NOT_FRAMED, 'content-type': 'text/html; charset=utf-8' });
        response.end(page.replace('</body>', `<script src="/${entry}.bundle?${query}" defer></script></body>`));
        return;
      }
      const options = {
        hostname,
        port,
        path: incoming.url,
        method: incoming.method,
        headers: forwardedHeaders(incoming),
      };
      const forwarded = request(options, (answer) => {
        response.writeHead(answer.statusCode ?? 502, answer.headers);
        answer.pipe(response);
      });
      forwarded.on('error', () => response.destroy());
      incoming.pipe(forwarded);
    },

    upgradeApp(incoming, socket, head) {
      const upstream = connect(Number(port), hostname, () => {
        const headers = Object.entries(forwardedHeaders(incoming)).map(([name, value]) => `${name}: ${value}\r\n`);
        upstream.write(`GET ${incoming.url} HTTP/1.1\r\n${headers.join('')}\r\n`);
        upstream.write(head);
        socket.pipe(upstream).pipe(socket);
      });
      upstream.on('error', () => socket.destroy());
      socket.on('error', () => upstream.destroy());
    },
  };
}
