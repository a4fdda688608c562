/*
 * Shows the parts that stand within a page, a section for each group: buttons, banners, a tip and
 * whole views. The banners come from the preview host's own records, read once when this module
 * loads. Only the sending button and the tip change state here; the rest is drawn with fixed
 * properties.
 */
import { signal } from '@preact/signals';
import { useState } from 'preact/hooks';
import { Banner } from '../../src/ui/banner.tsx';
import { Button } from '../../src/ui/button.tsx';
import { EmptyView } from '../../src/ui/empty-view.tsx';
import { LoadingView } from '../../src/ui/loading-view.tsx';
import { OverlayTip } from '../../src/ui/overlay-tip.tsx';
import { Pager } from '../../src/ui/pager.tsx';
import { ServerHtml } from '../../src/ui/server-html.tsx';
import { Spinner } from '../../src/ui/spinner.tsx';
import { materials } from '../host/banners.ts';
import { Section } from './section.tsx';

/**
 * Taken from the properties of Banner, so it follows them when they change.
 */
type Material = Parameters<typeof Banner>[0]['material'];
/**
 * Holds the list as it was at loading: deleteMaterial puts a new array into materials and leaves
 * this one as it is.
 */
const banners = materials.corvanCoins as Material[];
const [membershipBanner] = materials.membershipBanner as Material[];
/**
 * Has a script, an error handler and a javascript: link among ordinary markup, to show what
 * ServerHtml makes of each.
 */
const html =
  '<p>A server wrote <b>this</b>, <a href="https://example.com">a link</a> and <a href="javascript:alert(1)">a trap</a>.</p>' +
  '<img src="x" onerror="alert(2)"><script>alert(3)</script>';
/**
 * Stands outside the component, so its value outlasts a single drawing of Tips; focus and blur of
 * the input below set it.
 */
const tipVisible = signal(false);

export function Buttons() {
  const [loading, setLoading] = useState(false);
  return (
    <Section title="Buttons" wide>
      <Button onTap={() => {}}>Continue</Button>
      <Button>Continue, when all is filled in</Button>
      <Button
        loading={loading}
        onTap={() => {
          setLoading(true);
          // Nothing is sent: the busy state simply ends after two seconds, so that both changes
          // can be seen.
          setTimeout(() => setLoading(false), 2000);
        }}
      >
        Send
      </Button>
      <Button loading onTap={() => {}}>
        Always busy
      </Button>
      <Button kind="outline" onTap={() => {}}>
        Back
      </Button>
      <div>
        <Button kind="pill" onTap={() => {}}>
          Go
        </Button>
      </div>
      <Button kind="text" onTap={() => {}}>
        Later
      </Button>
      <Spinner />
    </Section>
  );
}

/**
 * The pager and its banners are given the same height, 83, which is also that of the drawn
 * pictures. The indicator at 68 thus lies 15 above the lower edge.
 */
export function Banners() {
  return (
    <Section title="Banners" wide>
      <Pager height={83} indicatorTop={68}>
        {banners.map(material => (
          <Banner
            key={material.materialInfo?.materialId}
            material={material}
            group="corvanCoins"
            height={83}
          />
        ))}
      </Pager>
      <Banner material={membershipBanner!} group="membershipBanner" />
    </Section>
  );
}

export function Tips() {
  return (
    <Section title="Tips" wide>
      <OverlayTip visible={tipVisible} tip="Write it as it stands on your document.">
        <input
          aria-label="First name"
          placeholder="First name"
          onFocus={() => {
            tipVisible.value = true;
          }}
          onBlur={() => {
            tipVisible.value = false;
          }}
        />
      </OverlayTip>
    </Section>
  );
}

export function Views() {
  return (
    <Section title="Whole views" wide>
      <ServerHtml html={html} />
      <div style={{ position: 'relative', height: '200px' }}>
        <LoadingView />
      </div>
      <EmptyView />
    </Section>
  );
}
