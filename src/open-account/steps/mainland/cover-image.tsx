import { Picture } from '../../../ui/picture.tsx';
import styles from './cover-image.module.css';

interface CoverImageProps {
  /** The SVG text of a file in `ui/pictures/`. */
  image: string;
  /** Height by width. */
  ratio: number;
}

/** A picture as wide as the screen. */
export const CoverImage = ({ image, ratio }: CoverImageProps) => (
  <div style={{ aspectRatio: `${1 / ratio}` }}>
    <Picture svg={image} class={styles.image} />
  </div>
);
