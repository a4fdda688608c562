import { membership } from './membership.ts';
import { application } from './open-account/application.ts';
import { files } from './open-account/files.ts';
import { identity } from './open-account/identity.ts';
import { recognition } from './open-account/recognition.ts';
import { referenceData } from './open-account/reference-data.ts';
import { scoreMall } from './score-mall/operations.ts';
import type { BackEndRequest } from './server.ts';
import type { Session } from './session.ts';

/** Answers one operation with what becomes the JSON body, or with a whole response. */
export type Operation = (request: BackEndRequest, session: Session) => unknown;

/** By method and path, whose last part may be "*"; each area has files of its own. */
export const routes: Record<string, Operation> = {
  ...referenceData,
  ...identity,
  ...files,
  ...recognition,
  ...application,
  ...scoreMall,
  ...membership,
};
