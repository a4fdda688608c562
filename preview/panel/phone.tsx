import { signal } from '@preact/signals';
import { useLayoutEffect, useRef } from 'preact/hooks';
import type { HostCall } from '../../src/platform/simulated-host.ts';
import type { Change, Changes } from '../host/changes.ts';
import type { PreviewHost } from '../host/start.ts';

/** The host app in the phone; every opening of the module has a new one. */
let host: PreviewHost | undefined;
export const calls = signal<readonly HostCall[]>([]);
export const changes = signal<Changes>({});
/** Every call that the host knows. */
export const methods = signal<readonly string[]>([]);

function meet(next: PreviewHost) {
  host = next;
  const follow = () => {
    if (host === next) calls.value = [...next.calls];
  };
  next.listen(follow);
  follow();
  changes.value = next.changes();
  methods.value = Object.keys(next.answers).sort();
}

export function change(method: string, to?: Change) {
  host?.change(method, to);
  changes.value = host?.changes() ?? {};
}

export function Phone({ address }: { address: string }) {
  const frame = useRef<HTMLIFrameElement>(null);
  useLayoutEffect(() => {
    const { current } = frame;
    current?.addEventListener('hostready', () => meet(current.contentWindow!.previewHost!));
  }, []);
  return (
    <div class="phone">
      <iframe ref={frame} title="Phone" src={address} />
      <button type="button" onClick={() => host?.goBack()}>
        <span aria-hidden="true">◁</span> Phone’s back
      </button>
    </div>
  );
}
