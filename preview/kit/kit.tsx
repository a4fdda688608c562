import { Page } from '../../src/ui/page.tsx';
import { Floats } from './floats.tsx';
import { Pictures } from './pictures.tsx';

export function Kit() {
  return (
    <Page title="Kit">
      <Floats />
      <Pictures />
    </Page>
  );
}
