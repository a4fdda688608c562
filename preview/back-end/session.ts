import type { Fault } from './faults.ts';
import type { BackEndRequest } from './server.ts';

/** What one person's back end remembers. */
export interface Session {
  /** Every request, for tests to look at. */
  calls: BackEndRequest[];
  faults: Fault[];
  /** Operations whose answer was sent, but which are still to be carried out. */
  late: (() => unknown)[];
  /** The state of each area, made when first asked for. */
  state: Map<unknown, unknown>;
}

const sessions = new Map<string, Session>();

export function sessionOf(label: string): Session {
  let session = sessions.get(label);
  if (!session) {
    session = { calls: [], faults: [], late: [], state: new Map() };
    sessions.set(label, session);
  }
  return session;
}

/** The part of a session's state that `create` makes. */
export function stateOf<T>(session: Session, create: () => T): T {
  if (!session.state.has(create)) session.state.set(create, create());
  return session.state.get(create) as T;
}
