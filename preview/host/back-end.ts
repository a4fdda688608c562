/** Each back end has a name of its own on this machine, so that the page reaches it as a stranger. */
export function backEndAddress(key: string, session: string) {
  const name = [...key.toLowerCase().split('.'), session && `s-${session}`].filter(Boolean);
  return `http://${name.join('.')}.localhost:${location.port}`;
}

/** Tells the back end what it doesn't learn from the module. The panel says when it can't be reached. */
export const tellBackEnd = ({ session }: { session: string }, what: string, body: unknown) =>
  fetch(`${backEndAddress('preview', session)}/${what}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  }).catch(() => {});
