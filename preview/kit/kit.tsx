import { Page } from '../../src/ui/page.tsx';
import { Floats } from './floats.tsx';

export function Kit() {
  return (
    <Page title="Kit">
      <Floats />
    </Page>
  );
}
