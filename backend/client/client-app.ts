import { randomUUID } from 'node:crypto';
import type { ApiFunction } from '../../src/app/core/backend/api-urls';
import type { ClientRecord } from './client-record';

/** A living client app: its record, which changes as users do things, and what goes on around it. */
export interface ClientApp extends ClientRecord {
  tokens: Set<string>;
  /** Phone numbers that a code was sent to, and whether it has been typed. */
  codes: Map<string, 'sent' | 'accepted'>;
  /** The phones that take its notices. */
  devices: Record<string, unknown>[];
  /** Answers that a test has put in the place of the real ones. */
  answers: Partial<Record<ApiFunction, PreparedAnswer>>;
  requests: SeenRequest[];
  /** Requests on hold, to be woken when the client app changes. */
  waiting: (() => void)[];
  lastId: number;
}

export interface PreparedAnswer {
  status?: number;
  /** A record is sent as JSON, a text as it is: a web page, or broken JSON. Left out, the real answer. */
  body?: unknown;
  /** What it says besides, such as how long it may be kept */
  headers?: Record<string, string>;
  /** Milliseconds until the answer leaves. */
  delay?: number;
  /** No answer leaves until this one is changed or taken away. */
  hold?: boolean;
}

export interface SeenRequest {
  /** The function's name, when the address is a known one. */
  function?: ApiFunction;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  status?: number;
}

export function createClientApp(record: ClientRecord): ClientApp {
  const own = structuredClone(record);
  const living = {
    tokens: new Set<string>(),
    codes: new Map<string, 'sent' | 'accepted'>(),
    devices: [],
    answers: {},
    requests: [],
    waiting: [],
  };
  return { ...own, ...living, lastId: firstNewId };
}

/** Whatever has a higher id has come about since the start. */
export const firstNewId = 50_000;

export function newId(client: ClientApp): number {
  return ++client.lastId;
}

export function newToken(client: ClientApp): string {
  const token = randomUUID();
  client.tokens.add(token);
  return token;
}

/** The client apps that this server knows. */
export class ClientApps {
  private readonly all = new Map<string, ClientApp>();

  constructor(
    readonly main: ClientRecord,
    ...others: ClientRecord[]
  ) {
    for (const record of [main, ...others]) {
      const client = createClientApp(record);
      const twin = this.byCompany(client.app.company_id);
      // Requests name the company alone: one of the two would show the other one's content.
      if (twin) throw new Error(`"${client.uuid}" has the company_id of "${twin.uuid}"`);
      this.add(client);
    }
  }

  add(client: ClientApp): void {
    this.all.set(client.uuid, client);
  }

  byUuid(uuid: unknown): ClientApp | undefined {
    return this.all.get(String(uuid)) ?? this.withHomePage(String(uuid));
  }

  /** "demo-home-5" is the demo with the page "home-5" as its home: a way to look at every layout. */
  private withHomePage(uuid: string): ClientApp | undefined {
    const [main, home_template] = uuid.split(/-(?=home-)/);
    if (main !== this.main.uuid || !home_template) return undefined;
    const client = createClientApp(this.main);
    const { company_id, home_id, home_terms } = this.main.app;
    Object.assign(client, {
      uuid,
      app: {
        ...client.app,
        home_template,
        home_id: home_terms?.[home_template] ?? home_id,
        company_id: company_id + this.all.size,
      },
    });
    this.add(client);
    return client;
  }

  byCompany(id: unknown): ClientApp | undefined {
    return [...this.all.values()].find((client) => String(client.app.company_id) === String(id));
  }

  byToken(token: unknown): ClientApp | undefined {
    return [...this.all.values()].find((client) => client.tokens.has(String(token)));
  }

  /** For requests that do not tell whose they are. */
  get first(): ClientApp {
    return this.all.get(this.main.uuid)!;
  }
}
