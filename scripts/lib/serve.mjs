/*
 * Answers HTTP requests from a folder whose file names are listed once, at the start. An address
 * leads to a listed file, and that to a body, which is read, and compressed for some types, on
 * first use and then kept. The page gets its environment before it is compressed. The caller gets
 * the server's address and a way to end it.
 */
import { readdir, readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import path from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { insertEnvironment } from './demoEnvironment.mjs';

const types = {
  css: 'text/css; charset=utf-8',
  gif: 'image/gif',
  html: 'text/html; charset=utf-8',
  ico: 'image/x-icon',
  jpg: 'image/jpeg',
  js: 'text/javascript; charset=utf-8',
  json: 'application/json; charset=utf-8',
  map: 'application/json; charset=utf-8',
  pdf: 'application/pdf',
  png: 'image/png',
  svg: 'image/svg+xml',
  ttf: 'font/ttf',
  wasm: 'application/wasm',
  woff2: 'font/woff2',
};
const compressible = new Set(['css', 'html', 'js', 'json', 'map', 'svg', 'ttf', 'wasm']);

/**
 * The order is the preference: a browser that accepts both gets br.
 */
const compressors = {
  // Left to itself, Node takes brotli's highest quality, 11, which is far slower.
  br: (body) =>
    promisify(brotliCompress)(body, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: promisify(gzip),
};

const extensionOf = (file) => path.extname(file).slice(1).toLowerCase();

/** The names of these files change with their content. */
const isImmutable = (file) => file.startsWith('/_expo/static/') || file.startsWith('/assets/');

const listen = (server, port, lastPort) =>
  new Promise((resolve, reject) => {
    // A failed try uses up its error handler, so each try sets its own. From port 8000, taken ones
    // lead to 8001 and on, up to 8050.
    const tryPort = (next) => {
      server.once('error', (error) =>
        error.code === 'EADDRINUSE' && next < lastPort ? tryPort(next + 1) : reject(error),
      );
      server.listen(next, '127.0.0.1', () => resolve(server.address().port));
    };
    tryPort(port);
  });

/**
 * Serves a browser build to this machine alone. An address without a file is a page of the app.
 * Port 0 takes any free port; another one that is taken, the next free one.
 */
export const serve = async (folder, { environment, port = 0 }) => {
  const entries = await readdir(folder, { recursive: true, withFileTypes: true });
  const files = new Set(
    entries
      .filter((entry) => entry.isFile())
      .map((entry) => path.relative(folder, path.join(entry.parentPath, entry.name)))
      .map((file) => `/${file.split(path.sep).join('/')}`),
  );
  // Holds promises rather than contents, so requests at the same time share one read.
  const bodies = new Map();

  const createBody = async (file, encoding) => {
    // Starts from the kept plain body, so br and gzip need one read between them.
    if (encoding) {
      return compressors[encoding](await readBody(file));
    }
    const content = await readFile(path.join(folder, file));
    return file === '/index.html' ? insertEnvironment(content.toString(), environment) : content;
  };

  const readBody = (file, encoding) => {
    const key = `${encoding} ${file}`;
    if (!bodies.has(key)) {
      bodies.set(key, createBody(file, encoding));
    }
    return bodies.get(key);
  };

  // A missing /assets/a.png gives undefined, and so a 404; /accounts gives the page.
  const findFile = (url) => {
    const { pathname } = new URL(url, 'http://localhost');
    const file = decodeURIComponent(pathname);
    if (files.has(file)) {
      return file;
    }
    return isImmutable(file) ? undefined : '/index.html';
  };

  const answer = async (request, response) => {
    const file = findFile(request.url);
    if (!file) {
      response.writeHead(404).end();
      return;
    }
    const extension = extensionOf(file);
    const accepted = request.headers['accept-encoding'] ?? '';
    const encoding = compressible.has(extension)
      ? Object.keys(compressors).find((name) => accepted.includes(name))
      : undefined;
    const body = await readBody(file, encoding);
    // Content-Length counts bytes: the page is a string when it isn't compressed, and an ø in it
    // takes two.
    response.writeHead(200, {
      'Content-Type': types[extension] ?? 'application/octet-stream',
      'Content-Length': Buffer.byteLength(body),
      'Cache-Control': isImmutable(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
      Vary: 'Accept-Encoding',
      ...(encoding && { 'Content-Encoding': encoding }),
    });
    response.end(request.method === 'HEAD' ? undefined : body);
  };

  const server = createServer((request, response) => {
    // An address such as /%zz can't be decoded and ends here. Once the headers are out, the status
    // can't change any more.
    answer(request, response).catch(() => {
      if (!response.headersSent) {
        response.writeHead(400);
      }
      response.end();
    });
  });
  const actualPort = await listen(server, port, port + 50);
  return {
    url: `http://localhost:${actualPort}`,
    // close() alone waits for connections that are still in use.
    close: () => {
      server.close();
      server.closeAllConnections();
    },
  };
};
