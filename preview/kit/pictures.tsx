/*
 * Shows every SVG of the picture folder with its name and size. The files are loaded as text with
 * the module, so a new one appears without being listed here.
 */
import { Picture } from '../../src/ui/picture.tsx';
import styles from './pictures.module.css';
import { Section } from './section.tsx';

const files = import.meta.glob<string>('../../src/ui/pictures/*.svg', {
  query: '?raw',
  import: 'default',
  eager: true,
});

const pictures = Object.entries(files).map(([path, svg]) => {
  // Needs a viewBox that starts at "0 0"; without one, width and height become 0. For "0 0 24 30"
  // they are 24 and 30.
  const [, width = '', height = ''] = /viewBox="0 0 (\S+) (\S+)"/.exec(svg) ?? [];
  return { name: path.slice(path.lastIndexOf('/') + 1, -4), svg, width: +width, height: +height };
});

export function Pictures() {
  return (
    <Section title="Pictures">
      {pictures.map(({ name, svg, width, height }) => (
        <figure key={name} class={width > 60 ? styles.large : styles.small}>
          <Picture svg={svg} width={Math.min(width, 320)} label={name} />
          <figcaption>
            {name} {width}×{height}
          </figcaption>
        </figure>
      ))}
    </Section>
  );
}
