import type { BackEndRequest } from './server.ts';
import type { Session } from './session.ts';

/** Answers one operation with what becomes the JSON body. */
export type Operation = (request: BackEndRequest, session: Session) => unknown;

/** By method and path, each area in a file of its own. */
export const routes: Record<string, Operation> = {};
