import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { MiddlewareHandler } from 'hono';
import { setTimeout as sleep } from 'node:timers/promises';

export type LoggedRequest = {
  method: string;
  path: string;
  /** As it was sent, with its doubled keys. */
  search: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  /** Parsed when it is JSON, else the text. */
  body: unknown;
};

export type Script = {
  /** Milliseconds, or a promise that the test resolves. The server does its work first and answers late. */
  delay?: number | Promise<unknown>;
  /** With `status` or `body` the server does nothing but answer so. A text body is sent as it is. */
  status?: number;
  body?: unknown;
  /** Changes the real reply's JSON. */
  edit?: (body: never) => unknown;
  /** Cuts the connection, before the server has done its work or after it. */
  drop?: 'before' | 'after';
  /** For how many requests the script holds; one by default. */
  times?: number;
};

/** The end of a path, with or without a method before it: "POST /reservations". */
export type Route = string | RegExp;

function matches(route: Route, { method, path }: LoggedRequest): boolean {
  if (typeof route !== 'string') return route.test(`${method} ${path}`);
  const [end = '', wanted = method] = route.split(' ').reverse();
  return wanted === method && path.endsWith(end);
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** What tests see of the server's traffic, and their means to disturb it. */
export function createTraffic() {
  let log: LoggedRequest[] = [];
  let scripts: (Script & { route: Route; times: number })[] = [];

  const middleware: MiddlewareHandler<{ Bindings: HttpBindings }> = async (c, next) => {
    const { pathname: path, search } = new URL(c.req.url);
    const body = parsed(await c.req.raw.clone().text());
    const request = { method: c.req.method, path, search, query: c.req.query(), headers: c.req.header(), body };
    log.push(request);

    const script = scripts.find(({ route, times }) => times > 0 && matches(route, request));
    if (!script) return next();
    script.times -= 1;

    if (script.status !== undefined || script.body !== undefined) {
      const { status = 200, body: reply = { error: 'Something went wrong' } } = script;
      c.res = typeof reply === 'string' ? new Response(reply, { status }) : Response.json(reply, { status });
    } else if (script.drop !== 'before') {
      await next();
      if (script.edit) c.res = Response.json(script.edit((await c.res.json()) as never), { status: c.res.status });
    }
    await (typeof script.delay === 'number' ? sleep(script.delay, undefined, { ref: false }) : script.delay);
    if (script.drop) {
      // Browsers silently repeat a request that got no byte back, so the line breaks after some noise.
      c.env.incoming.socket.end('HTTP/1.1 200 OK\r\nContent-Length: 1\r\nContent-Length: 2\r\n\r\n');
      c.res = undefined;
      c.res = RESPONSE_ALREADY_SENT;
    }
  };

  return {
    middleware,
    requests: (route?: Route) => log.filter((request) => route === undefined || matches(route, request)),
    /** Answers the function that ends the script early. */
    script(route: Route, script: Script): () => void {
      const entry = { times: 1, ...script, route };
      scripts.push(entry);
      return () => void (entry.times = 0);
    },
    clear() {
      log = [];
      scripts = [];
    },
  };
}
