/**
 * Lets a development tool on this machine talk on a device's message channels: a web page cannot
 * listen, so this relay does, on the loopback address alone, and the page debug.html of a developer
 * build asks it for work. A device reaches it through its cable's port forwarding.
 */
import { randomBytes, timingSafeEqual } from 'node:crypto';
import { createServer, request as httpRequest } from 'node:http';

const key = randomBytes(24).toString('hex');
const isKey = text =>
  typeof text === 'string' &&
  text.length === key.length &&
  timingSafeEqual(Buffer.from(text), Buffer.from(key));

/** Requests of the tool that the page has not fetched yet, and those that wait for its answer. */
const jobs = [];
const open = new Map();
let waitingPage;
let lastId = 0;

function giveWork() {
  if (!waitingPage || !jobs.length) return;
  waitingPage.setHeader('Content-Type', 'application/json');
  waitingPage.end(JSON.stringify(jobs.shift()));
  waitingPage = undefined;
}

const fromTool = ['/InvokeChannel', '/PublishEvent', '/SetHandler'];

const server = createServer(async (request, response) => {
  const { method, url, headers } = request;
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Allow-Headers', 'key, channel, ip, port');
  if (method === 'OPTIONS') return response.writeHead(204).end();
  if (!isKey(headers.key)) return response.writeHead(403).end();
  const body = Buffer.concat(await request.toArray());

  if (fromTool.includes(url)) {
    const { channel, ip, port, isadd } = headers;
    const numbers = [port, isadd].every(text => /^\d+$/.test(text ?? ''));
    if (!channel || (url === '/SetHandler' && !numbers)) return response.writeHead(400).end();
    const id = ++lastId;
    open.set(id, response);
    jobs.push({ id, path: url, channel, ip, port, isAdd: isadd, body: body.toString('base64') });
    return giveWork();
  }
  if (url === '/next') {
    waitingPage?.end();
    waitingPage = response;
    response.on('close', () => {
      if (waitingPage === response) waitingPage = undefined;
    });
    return giveWork();
  }
  if (url?.startsWith('/answer/')) {
    const id = Number(url.slice('/answer/'.length));
    open.get(id)?.end(body);
    open.delete(id);
    return response.end();
  }
  if (url === '/forward') return forward(headers, body, response);
  response.writeHead(404).end();
});

/** Passes a message of the host on to the tool that asked for its channel. Only tools on this machine get any. */
function forward({ ip, port, channel }, body, response) {
  if (!['127.0.0.1', 'localhost', '::1'].includes(ip)) return response.writeHead(403).end();
  httpRequest({ host: ip, port, path: '/PublishEvent', method: 'POST', headers: { channel } })
    .on('response', answer => answer.pipe(response))
    .on('error', () => response.writeHead(502).end())
    .end(body);
}

server.listen(Number(process.argv[2] ?? 0), '127.0.0.1', () => {
  const relay = `127.0.0.1:${server.address().port}`;
  console.log('Start debug.html with this text as its initial route:');
  console.log(JSON.stringify({ relay, key }));
});
