import styles from './picture.module.css';

interface PictureProps {
  /** The text of a file of `pictures/`: `import add from './pictures/ic_oa_add.svg?raw'`. */
  svg: string;
  /** In pixels. Without a width it fills its place, without a height it keeps its proportions. */
  width?: number;
  height?: number;
  /** For screen readers; without one the picture is only decoration. */
  label?: string | undefined;
  class?: string | undefined;
}

/**
 * A picture of our own. Its lines take the colour of the text around it. Sizes are attributes: a strict content
 * security policy ignores the styles of what comes as HTML.
 */
export function Picture({ svg, width, height, label, class: own = '' }: PictureProps) {
  const size = `${width ? ` width="${width}"` : ''}${height ? ` height="${height}"` : ''}`;
  return (
    <span
      {...(label ? { role: 'img', 'aria-label': label } : { 'aria-hidden': true })}
      class={`${styles.picture} ${own}`}
      dangerouslySetInnerHTML={{ __html: svg.replace('<svg', `<svg${size}`) }}
    />
  );
}
