import { encodeCall } from './codec.ts';
import { deliverMessage, fromBase64, handleMessages, sendMessage } from './host-port.ts';
import { record, text } from './record.ts';

/**
 * The entry of debug.html, in developer builds alone: connects the host's message channels to a
 * development tool through the relay of scripts/debug-relay.mjs.
 */
const Start = record({ relay: text(), key: text() });

interface Job {
  id: number;
  path: '/InvokeChannel' | '/PublishEvent' | '/SetHandler';
  channel: string;
  ip: string;
  port: string;
  isAdd: string;
  body: string;
}

const bytesOf = async (response: Response) => {
  if (!response.ok) throw new Error(`relay answered ${response.status}`);
  return new Uint8Array(await response.arrayBuffer());
};

async function startDebugBridge() {
  console.log('flutter:mainForDebugServer');
  const { relay, key } = Start(JSON.parse(window.corvanInitialRoute ?? ''));
  window.corvanInitialRoute = undefined;
  const call = (path: string, headers: Record<string, string> = {}, body?: Uint8Array | null) =>
    fetch(`http://${relay}${path}`, {
      method: 'POST',
      headers: { ...headers, key },
      body: body as BodyInit | null | undefined,
    });

  sendMessage('debugServer.channel', encodeCall('startServerCompleted', relay));
  for (;;) {
    const work = await (await call('/next')).text();
    if (work) serve(JSON.parse(work)).catch(console.error);
  }

  async function serve({ id, path, channel, ip, port, isAdd, body }: Job) {
    const message = fromBase64(body);
    let answer: Uint8Array | null = null;
    if (path === '/InvokeChannel') answer = await sendMessage(channel, message);
    else if (path === '/PublishEvent') answer = await deliverMessage(channel, message);
    else if (Number(isAdd) === 0) handleMessages(channel, null);
    else
      handleMessages(channel, async given =>
        bytesOf(await call('/forward', { channel, ip, port }, given)),
      );
    await call(`/answer/${id}`, {}, answer);
  }
}

startDebugBridge();
