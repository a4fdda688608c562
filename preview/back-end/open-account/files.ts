/*
 * Keeps uploaded files in memory for each session and hands them back by address. The upload
 * operations write through store, and retrieval and picture recognition read through stored, over
 * the same map.
 */
import type { Operation } from '../routes.ts';
import { type Session, stateOf } from '../session.ts';
import { success } from './envelope.ts';
import { heldPictures } from './held-pictures.ts';

/** What one person has sent, by its address. */
const create = () => new Map<string, File>(heldPictures);

export function store(session: Session, body: unknown) {
  const files = stateOf(session, create);
  const { file } = body as { file: File };
  // Counting starts after the four held pictures, so a first upload becomes /5, or /5.pdf for a
  // PDF.
  const url = `/${files.size + 1}${file.type === 'application/pdf' ? '.pdf' : ''}`;
  files.set(url, file);
  return url;
}

export const stored = (session: Session, url: string) => stateOf(session, create).get(url);

const upload: Operation = ({ body }, session) => success({ url: store(session, body) });

export const files: Record<string, Operation> = {
  'POST /file/api/v1/file/upload/user-certificate': upload,
  'POST /file/api/v1/file/upload/customer-certificate': upload,
  'GET /file/api/v1/file/retrieve/*': ({ path }, session) => {
    // Keeps the slash, because the map's keys begin with one.
    const file = stored(session, path.slice(path.lastIndexOf('/')));
    return file
      ? new Response(file, { headers: { 'Content-Type': file.type } })
      : new Response(null, { status: 404 });
  },
};
