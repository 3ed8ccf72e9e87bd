/*
 * Runs one HTTP server that answers the API, draws pictures, serves files and, if asked to, the
 * built application. Each request goes through answer, which picks a handler by the first folder
 * of the path. Its tests run from the particular to the general, so an address inside a folder
 * must be tested before the folder itself. The handlers of the API, the commissions and the test
 * clients share one ClientApps, made when the server starts. Failures of a handler end up in a
 * single catch around answer.
 */
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { basename } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { ClientApps } from './client/client-app';
import { couriers } from './demo/couriers';
import { demo } from './demo/demo';
import { marketplace } from './demo/marketplace';
import { velto } from './demo/velto/velto';
import { answerApi } from './http/api';
import { answerCommissions } from './http/commission-service';
import { answerTestClients } from './http/test-clients';
import { sendApplication, sendFile } from './http/web-files';
import { drawMapTile } from './pictures/map-tiles';
import { drawPicture } from './pictures/pictures';
import { drawQrCode } from './pictures/qr-code';

/** What the posts of the demo have attached: sounds, films, documents. */
const filesFolder = fileURLToPath(new URL('files', import.meta.url));
/** Scripts in the place of those that the application loads from other services. */
const outsideFolder = fileURLToPath(new URL('outside', import.meta.url));

/**
 * The stand-in back-end: `npx tsx backend/server.ts`, with these settings from the environment.
 *
 * - PORT: 8101 unless told otherwise
 * - WWW: a folder with the built application, to be served at the same address
 * - TEST_CLIENTS=1: tests may make client apps of their own (http/test-clients.ts)
 */
export interface BackendSettings {
  port: number;
  www?: string;
  testClients?: boolean;
}

export function startBackend({ port, www, testClients }: BackendSettings): Promise<Server> {
  // Made once per server, so requests see the same client apps, while a second server in the same
  // process starts with its own.
  const apps = new ClientApps(demo, marketplace, couriers, velto);

  async function answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    // Set before anything else, so that error answers and the reply to OPTIONS carry it too.
    response.setHeader('Access-Control-Allow-Origin', '*');
    if (request.method === 'OPTIONS') return allowAnyOrigin(response);

    // The host is there only because URL needs a base for a relative address; just the path and
    // the query are used.
    const { pathname, searchParams } = new URL(request.url ?? '/', 'http://backend');
    const [, folder] = pathname.split('/');
    // What follows the folder, with its slash: /pictures/shop/album.svg gives "pictures" and
    // "/shop/album.svg", and drawPicture then receives "shop/album".
    const path = pathname.slice(folder.length + 1);
    // Players and downloads bring no token.
    if (pathname === '/v1/get-file') {
      // searchParams has decoded the name, whereas the other paths passed to sendFile come from
      // pathname still encoded, so it is encoded again.
      return sendFile(
        filesFolder,
        `/${encodeURIComponent(searchParams.get('filename') ?? '')}`,
        request,
        response,
      );
    }
    if (folder === 'v1') return answerApi(apps, request, response);
    if (pathname.startsWith('/pictures/codes/'))
      return sendDrawing(drawQrCode(basename(path, '.svg')), response);
    if (folder === 'pictures') return sendDrawing(drawPicture(path.slice(1).replace(/\.svg$/, '')), response);
    if (pathname.startsWith('/outside/ancery/')) return answerCommissions(apps, request, response);
    if (pathname.startsWith('/outside/tiles/')) return sendDrawing(drawMapTile(path), response);
    if (folder === 'outside') return sendFile(outsideFolder, path, request, response);
    if (folder === 'test' && testClients) return answerTestClients(apps, request, response);
    // Takes every path that is left, including /test when test clients are off, so nothing tested
    // after it would be reached.
    if (www) return sendApplication(www, pathname, request, response);
    response.writeHead(404).end();
  }

  const server = createServer((request, response) => {
    answer(request, response).catch((error) => {
      console.error(error);
      // Once the headers are out the status can't change, and writing them again would throw; then
      // the answer is merely ended.
      if (!response.headersSent) response.writeHead(500);
      response.end();
    });
  });
  return new Promise((resolve, reject) => {
    // A port that is already taken is reported as an event, not thrown, so without this the
    // promise would never settle.
    server.once('error', reject);
    server.listen(port, () => resolve(server));
  });
}

function allowAnyOrigin(response: ServerResponse): void {
  // Browsers ask this ahead of requests with a header such as Authorization, and send only the
  // headers listed here. They may keep the answer for 600 seconds.
  response.writeHead(204, {
    'Access-Control-Allow-Headers': 'Accept, Authorization, Content-Type, X-Client-App',
    'Access-Control-Allow-Methods': 'GET, POST',
    'Access-Control-Max-Age': '600',
  });
  response.end();
}

function sendDrawing(picture: string | undefined, response: ServerResponse): void {
  // A drawing that comes back undefined or empty means there is no such picture.
  if (!picture) {
    response.writeHead(404).end();
    return;
  }
  response.writeHead(200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=600' });
  response.end(picture);
}

// True only when this module is the script that was started; a test can import startBackend
// without opening a port.
if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const { PORT = '8101', WWW, TEST_CLIENTS } = process.env;
  await startBackend({ port: Number(PORT), www: WWW, testClients: TEST_CLIENTS === '1' });
  console.info(
    `The back-end answers at http://localhost:${PORT}${WWW ? `, with the application of ${WWW}` : ''}`,
  );
}
