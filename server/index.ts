/*
 * Builds the backend as a Hono app around one in-memory world, and can start it on a local port. A
 * request first meets the static pages, if there is a folder for them, then the optional slowLine
 * and inForm, then the date, locale and traffic middleware, and last the routes. What these throw
 * ends in one error handler, which writes the JSON reply and notes the unexpected in `faults`.
 */
import { getRequestListener, type HttpBindings } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { once } from 'node:events';
import { createServer, type IncomingMessage } from 'node:http';
import { connect, type AddressInfo } from 'node:net';

import type { AppConfigReply } from '../app/types/config';
import { type GameType, gameTypes } from './catalogue/game';
import { families } from './routes';
import { dateHeader } from './support/clock';
import { inForm } from './support/forms';
import { Malformed, Refusal } from './support/http';
import { rememberLocale } from './support/page';
import { slowLine } from './support/slowLine';
import { createTraffic } from './support/traffic';
import { createWorld, withPopUps } from './world';

type Options = {
  config?: AppConfigReply;
  game?: GameType;
  popUps?: boolean;
  slow?: boolean;
  forms?: string;
  pageFolder?: string;
  port?: number;
};

/** The app's server and its partners as the app sees them, in memory. For development and tests only. */
export function createBackend({ config, game, popUps, slow, forms, pageFolder }: Options = {}) {
  // Kept as a function because reset() needs a second world made with the same choices.
  const newWorld = () => (popUps ? withPopUps(createWorld(config, game)) : createWorld(config, game));
  const world = newWorld();
  const traffic = createTraffic();
  /** Requests that should never happen: unknown, malformed, or fatal to the server. */
  const faults: string[] = [];

  const routes = new Hono();
  for (const family of families) routes.route('/', family(world));
  // Everything under /api/ or /partners/ counts as a route, even an unknown path, so that it ends
  // as a fault instead of being answered with index.html.
  const isRoute = (method: string, path: string) =>
    /^\/(api|partners)\//.test(path) || routes.router.match(method, path)[0].length > 0;

  const app = new Hono<{ Bindings: HttpBindings }>();
  if (pageFolder) {
    const file = serveStatic({ root: pageFolder });
    const page = serveStatic({ root: pageFolder, path: 'index.html' });
    // The file is tried first; a path without one falls through to index.html. As these handlers
    // are registered first, pages don't pass through the middleware below.
    for (const serve of [file, page]) app.get('*', (c, next) => (isRoute('GET', c.req.path) ? next() : serve(c, next)));
  }
  if (slow) app.use(slowLine);
  if (forms) app.use(inForm(forms));
  app.use(dateHeader(world), rememberLocale, traffic.middleware).route('/', routes);
  app.notFound((c) => {
    // Thrown rather than returned, so that onError records it like any other malformed request.
    throw new Malformed(`No route for ${c.req.method} ${c.req.path}`);
  });
  app.onError((error, c) => {
    const expected = error instanceof Refusal;
    // A plain Refusal is an ordinary answer and leaves no trace here. A Malformed leaves its
    // message, and any other error its stack.
    if (!expected || error instanceof Malformed)
      faults.push(`${c.req.method} ${c.req.path}: ${expected ? error.message : error.stack}`);
    return expected
      ? c.json({ error: error.message, ...error.details }, error.status)
      : c.json({ error: error.message }, 500);
  });

  return {
    world,
    faults,
    requests: traffic.requests,
    script: traffic.script,
    listener: getRequestListener(app.fetch, { overrideGlobalObjects: false }),
    // The query is cut off before matching: "/api/x?y=1" is judged as "/api/x".
    knows: ({ method = 'GET', url = '/' }: IncomingMessage) => isRoute(method, url.split('?')[0] ?? '/'),
    // The world is refilled in place because the routes hold on to this very object; a new one
    // would never reach them. `faults` is emptied by its length for the same reason: callers hold
    // the array.
    reset() {
      Object.assign(world, newWorld());
      traffic.clear();
      faults.length = 0;
    },
  };
}

export async function startBackend(options: Options = {}) {
  const backend = createBackend(options);
  // Port 0 lets the system pick a free port, which can be read only once the server is listening.
  const server = createServer(backend.listener).listen(options.port ?? 0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  return {
    ...backend,
    url: `http://127.0.0.1:${port}`,
    /** Waits until all that was sent so far has arrived: connections are taken in their order. */
    drain: () => once(connect(port, '127.0.0.1').end().resume(), 'close'),
    // close() alone would wait for open connections to end, so they are cut off as well.
    close() {
      server.close();
      server.closeAllConnections();
    },
  };
}

export type Backend = Awaited<ReturnType<typeof startBackend>>;

/** The choices of `npm start` and `npm run dev`; the README lists them. */
export function optionsFromEnvironment(
  { HOME_SCREEN, APP_THEME, SERVICE_FEES, FORCE_UPDATE, GAME, POP_UPS, GATEWAY, SLOW, FORMS } = process.env,
): Options {
  // Classic and main differ only in type: the number 1 and the text '1'. An unset or unknown name
  // gives main.
  const homes: Record<string, number | string> = { classic: 1, main: '1', vertical: 2, horizontal: 3 };
  // Any text that isn't empty turns a switch on, even "0" or "false". An unknown game is ignored.
  return {
    game: gameTypes.find((type) => type === GAME),
    popUps: !!POP_UPS,
    slow: !!SLOW,
    forms: FORMS,
    config: {
      home_screen: homes[HOME_SCREEN ?? 'main'] ?? '1',
      app_theme: APP_THEME ?? null,
      payment_gateway: GATEWAY ?? 'checkout',
      force_update: !!FORCE_UPDATE,
      service_fees: { apply: !!SERVICE_FEES, amount: 2.5, percentage: 5 },
    },
  };
}
